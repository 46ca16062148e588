import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useStateChange} from '#/core/utils/useStateChange';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {Container} from '#/ui-kit/Container';
import {Text} from '#/ui-kit/Text';

/** Shown instead of content that only some users of the site may see. */
export default function PermissionDenied({componentId, siteName = ''}: ScreenProps & {siteName?: string}) {
  const [title, setTitle] = useState(siteName);
  useStateChange(({auth}) => auth.siteName, setTitle);
  useTopBar(componentId, {title});
  return (
    <Container centerVertical style={styles.page}>
      <Text style={styles.title} accessibilityRole="header">
        {t('auth.registration.successRegistration.permissionDeniedTitle')}
      </Text>
      <Text style={styles.text}>{t('auth.registration.successRegistration.permissionDeniedInfo')}</Text>
      <TextLink
        title={t('auth.registration.successRegistration.goBack')}
        onPress={() => void NavigationService.switchToScreen('auth.Login', {toMainLogin: true})}
      />
    </Container>
  );
}

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {alignItems: 'center', padding: 24},
  title: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: fonts.title, color: colors.title},
  text: {marginVertical: 16, textAlign: 'center', fontSize: fonts.regular, lineHeight: 24, color: colors.primaryText},
});
