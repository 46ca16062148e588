import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Text} from '#/ui-kit/Text';

/** Which site a form belongs to. An app for one site has no need to say it. */
export const ConnectedSite = ({domain}: {domain: string}) =>
  AppConfig.auth.showDomain ? (
    <View style={styles.block}>
      <Text style={styles.title}>{t('auth.fullFormTitle')}</Text>
      {/* To its end, which tells whose site it is. */}
      <Text style={styles.domain} testID="auth.domainValue">
        {domain}
      </Text>
    </View>
  ) : null;

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  block: {width: '100%', alignItems: 'center', marginTop: 24, gap: 4},
  title: {fontSize: fonts.regular, color: colors.subtitle},
  domain: {
    maxWidth: '100%',
    textAlign: 'center',
    fontFamily: fonts.semiBold,
    fontSize: fonts.regular,
    color: colors.primaryText,
  },
});
