import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {Button} from '#/ui-kit/buttons/Button';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {Text} from '#/ui-kit/Text';

import {SiteField, type SiteFieldProps} from './SiteField';
import {TermsLine} from './TermsLine';

export type SiteStepProps = SiteFieldProps & {
  onConnect: () => void;
  onDemo: () => void;
};

export const SiteIntroduction = () => <Text style={styles.text}>{t('auth.qrDemoText', names).trim()}</Text>;

export const DemoLine = ({onDemo}: Pick<SiteStepProps, 'onDemo'>) => (
  <View style={styles.demo}>
    <Text style={styles.demoText}>{t('auth.qrDemoText2')}</Text>
    <TextLink title={t('auth.demoButton')} onPress={onDemo} testID="auth.demoButton" />
  </View>
);

/** The first step of the login screen: the site's address. */
export const SiteStep = ({onConnect, onDemo, ...field}: SiteStepProps) => (
  <>
    <SiteIntroduction />
    <SiteField
      {...field}
      onSubmitEditing={onConnect}
      testID="auth.websiteUrlInputFirst"
      scanTestID="auth.buttonScanQR"
    />
    <Button
      primary
      title={t('auth.fieldLabels.connect')}
      onPress={onConnect}
      style={styles.connect}
      testID="auth.buttonConfirmWebsite"
    />
    <DemoLine onDemo={onDemo} />
    <View style={styles.space} />
    <TermsLine info={t('auth.personalData.info')} />
  </>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  text: {marginTop: 24, textAlign: 'center', fontSize: fonts.regular, lineHeight: 22, color: colors.primaryText},
  connect: {width: '90%', marginTop: 24},
  demo: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', marginTop: 8},
  demoText: {fontSize: fonts.regular, color: colors.primaryText},
  space: {flex: 1},
});
