import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {openAddress} from '#/ui-kit/contact/openAddress';
import {Text} from '#/ui-kit/Text';

/** The text begins with a space and a full stop. A non-breaking space keeps the full stop from starting a line. */
const getEnd = () => t('auth.personalData.info_end').replace(/^ /, '\u00a0');

/** The terms that the user accepts by continuing. `info` is the text before the link and names the button. */
export const TermsLine = ({info}: {info: string}) => (
  <Text style={styles.line}>
    {info}
    <Text
      accessibilityRole="link"
      style={styles.link}
      onPress={() => void openAddress(AppConfig.auth.termsLink)}
      testID="auth.personalData.link"
    >
      {t('auth.personalData.link')}
    </Text>
    {getEnd()}
  </Text>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  line: {
    marginVertical: 16,
    textAlign: 'center',
    fontFamily: fonts.italic,
    fontSize: fonts.subtytle,
    lineHeight: 20,
    color: colors.subtitle,
  },
  link: {fontFamily: fonts.italic, color: colors.link},
});
