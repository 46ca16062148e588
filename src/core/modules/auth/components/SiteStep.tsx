import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {Icons} from '#/icons/Icons';
import {Button} from '#/ui-kit/Button';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {SiteField} from './SiteField';
import {TermsLine} from './TermsLine';
import {TextLink} from './TextLink';

type SiteStepProps = {
  domain: string;
  errorMessage: string;
  isFaulty: boolean;
  onChangeDomain: (domain: string) => void;
  onFocus: () => void;
  onConnect: () => void;
  onScan: () => void;
  onDemo: () => void;
};

/** The first face of the login: which site? */
export const SiteStep = ({onConnect, onScan, onDemo, onChangeDomain, onFocus, ...field}: SiteStepProps) => (
  <>
    <Text style={styles.text}>{t('auth.qrDemoText', names).trim()}</Text>
    <View style={styles.site}>
      <SiteField
        {...field}
        onChangeText={onChangeDomain}
        onFocus={onFocus}
        onSubmitEditing={onConnect}
        testID="auth.websiteUrlInputFirst"
      />
      <Touchable
        onPress={onScan}
        accessibilityLabel={t('auth.tooltip.second.title')}
        style={styles.scan}
        testID="auth.buttonScanQR"
      >
        <Icons.QrCodeGray />
      </Touchable>
    </View>
    <Button
      primary
      title={t('auth.fieldLabels.connect')}
      onPress={onConnect}
      style={styles.connect}
      testID="auth.buttonConfirmWebsite"
    />
    <View style={styles.demo}>
      <Text style={styles.demoText}>{t('auth.qrDemoText2')}</Text>
      <TextLink title={t('auth.demoButton')} onPress={onDemo} testID="auth.demoButton" />
    </View>
    <View style={styles.space} />
    <TermsLine info={t('auth.personalData.info')} />
  </>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  text: {marginTop: 24, textAlign: 'center', fontSize: fonts.regular, lineHeight: 22, color: colors.primaryText},
  site: {width: '90%', marginTop: 16},
  scan: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  connect: {width: '90%', marginTop: 24},
  demo: {flexDirection: 'row', alignItems: 'center', marginTop: 8},
  demoText: {fontSize: fonts.regular, color: colors.primaryText},
  space: {flex: 1},
});
