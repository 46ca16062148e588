import {StyleSheet, View} from 'react-native';

import {currentAddress} from '#/core/api/redirects';
import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Text} from '#/ui-kit/Text';

/** The site that a form belongs to. Hidden in an app for a single site. */
export const ConnectedSite = ({domain}: {domain: string}) =>
  AppConfig.auth.showDomain ? (
    <View style={styles.block}>
      <Text style={styles.title}>{t('auth.fullFormTitle')}</Text>
      {/* Never truncated, as its end shows whose site it is. */}
      <Text style={styles.domain} testID="auth.domainValue">
        {currentAddress(domain)}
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
