import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useStateChange} from '#/core/utils/useStateChange';
import {CheckedImage} from '#/icons/pictures/CheckedImage';
import {Button} from '#/ui-kit/buttons/Button';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {Container} from '#/ui-kit/Container';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';
import {Text} from '#/ui-kit/Text';

import {Actions} from '../actions';
import {useSecondFactor} from '../components/useSecondFactor';
import {getLoginMessage} from '../errorMessages';

/** What a new user has to wait for, by the site's result code. */
const waits: Record<string, {title: MessageKey; info: MessageKey} | undefined> = {
  registration_success_email_verification_administrator_confirmation: {
    title: 'auth.registration.successRegistration.emailAdminTitle',
    info: 'auth.registration.successRegistration.emailAdminInfo',
  },
  registration_success_email_verification: {
    title: 'auth.registration.successRegistration.emailTitle',
    info: 'auth.registration.successRegistration.emailInfo',
  },
  registration_success_administrator_confirmation: {
    title: 'auth.registration.successRegistration.adminTitle',
    info: 'auth.registration.successRegistration.adminInfo',
  },
};

type SuccessfulRegistrationProps = ScreenProps & {
  email: string;
  password: string;
  domain: string;
  /** The site's result code. */
  registrationSuccess: string;
};

/** Shows what follows a registration: the first login, or a confirmation to wait for. */
export default function SuccessfulRegistration(props: SuccessfulRegistrationProps) {
  const {componentId, email, password, domain, registrationSuccess} = props;
  const dispatch = useDispatch();
  const {inProgress} = useAppSelector(({auth}) => auth);
  const [message, setMessage] = useState('');
  const login = {email, password, domain};
  useSecondFactor(componentId, login);
  useStateChange(
    ({auth}) => auth.error,
    (error) => setMessage(error && (getLoginMessage(error) || t('auth.error.unknown'))),
  );

  useEffect(() => () => void dispatch(Actions.registrationClearSuccessInfo()), [dispatch]);

  return (
    <Container>
      {registrationSuccess === 'registration_success' ? (
        <Welcome message={message} onPress={() => dispatch(Actions.loginRequest(login))} />
      ) : (
        <Wait {...waits[registrationSuccess]} />
      )}
      <SubmitOverlay active={inProgress} />
    </Container>
  );
}

const Welcome = ({message, onPress}: {message: string; onPress: () => void}) => (
  <Container safeArea style={styles.welcome}>
    <View style={styles.success}>
      <CheckedImage />
      <Text style={[styles.title, styles.below]} accessibilityRole="header">
        {t('auth.registration.successRegistration.successTitle')}
      </Text>
    </View>
    <ErrorLine message={message} testID="auth.error.message" />
    <Button
      primary
      title={t('auth.registration.successRegistration.buttonTitle')}
      onPress={onPress}
      testID="auth.CreateAccount.buttonSuccess"
    />
  </Container>
);

/** For an unknown result code there is no text, only the link back. */
const Wait = ({title, info}: {title?: MessageKey; info?: MessageKey}) => (
  <View style={styles.wait}>
    {title ? (
      <Text style={styles.title} accessibilityRole="header">
        {t(title)}
      </Text>
    ) : null}
    {info ? <Text style={styles.info}>{t(info)}</Text> : null}
    <TextLink
      title={t('auth.registration.successRegistration.goBack')}
      onPress={() => void NavigationService.switchToScreen('auth.Login', {toMainLogin: true})}
    />
  </View>
);

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  welcome: {paddingHorizontal: 24, paddingBottom: 24, gap: 12},
  success: {flex: 1, alignItems: 'center', paddingTop: '25%'},
  below: {marginTop: 24},
  wait: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40, gap: 12},
  title: {textAlign: 'center', fontFamily: fonts.semiBold, fontSize: 20, lineHeight: 26, color: colors.title},
  info: {textAlign: 'center', fontSize: 13, lineHeight: 19, color: colors.subtitle},
});
