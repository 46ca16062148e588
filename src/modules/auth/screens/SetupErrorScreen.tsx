import {ScrollView, StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {Button} from '#/ui-kit/buttons/Button';
import {openAddress} from '#/ui-kit/contact/openAddress';
import {Text} from '#/ui-kit/Text';

import type {SetupError} from '../setupErrors';

const MissingPlugin = () => (
  <Text style={styles.text}>
    {t('auth.setupErrors.notInstalledWpPlugin.text')}
    <Text
      accessibilityRole="link"
      style={styles.link}
      onPress={() => void openAddress(AppConfig.auth.wpPluginLink)}
      testID="auth.setupErrors.pluginLink"
    >
      Quillery WP REST API Wrapper plugin for WordPress
    </Text>
    {t('auth.setupErrors.notInstalledWpPlugin.text2')}
  </Text>
);

/** Creates the screen that explains why the app can't work with a site, with a link to a help page. */
export const createSetupErrorScreen = ({texts, help}: SetupError) =>
  function SetupErrorScreen() {
    return (
      <ScrollView contentContainerStyle={styles.page} alwaysBounceVertical={false}>
        <Text style={styles.caption} accessibilityRole="header">
          {t(`auth.setupErrors.${texts}.caption`, names)}
        </Text>
        {texts === 'notInstalledWpPlugin' ? (
          <MissingPlugin />
        ) : (
          <Text style={styles.text}>{t(`auth.setupErrors.${texts}.text`, names)}</Text>
        )}
        <Text style={styles.text}>{t(`auth.setupErrors.${texts}.recommendation`)}</Text>
        <Button
          primary
          accessibilityRole="link"
          title={t(`auth.setupErrors.${texts}.buttonText`)}
          onPress={() => void openAddress(`${AppConfig.auth.faqLink}#${help}`)}
          style={styles.button}
          testID="auth.setupErrors.helpButton"
        />
      </ScrollView>
    );
  };

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {padding: 24, paddingTop: 32},
  caption: {
    marginBottom: 8,
    textAlign: 'center',
    fontFamily: fonts.semiBold,
    fontSize: fonts.title,
    lineHeight: 26,
    color: colors.title,
  },
  text: {marginTop: 16, fontSize: fonts.regular, lineHeight: 24, color: colors.primaryText},
  link: {color: colors.link},
  button: {marginTop: 32},
});
