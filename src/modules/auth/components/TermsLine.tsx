import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {openAddress} from '#/ui-kit/openAddress';
import {Text} from '#/ui-kit/Text';

/** The end begins with a blank and a full stop, which must not open a line of its own. */
const getEnd = () => t('auth.personalData.info_end').replace(/^ /, '\u00a0');

/** What a user agrees to by going on. `info` names the button that does so. */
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
