import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {Button} from '#/ui-kit/buttons/Button';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {TextInput, type InputHandle} from '#/ui-kit/inputs/TextInput';
import {Text} from '#/ui-kit/Text';

import {ConnectedSite} from './ConnectedSite';
import {PasswordField} from './PasswordField';
import {TermsLine} from './TermsLine';

type LoginFormProps = {
  domain: string;
  login: string;
  password: string;
  errorMessage: string;
  errorField?: string;
  onChangeLogin: (login: string) => void;
  onChangePassword: (password: string) => void;
  onFocusLogin: () => void;
  onFocusPassword: () => void;
  onSubmit: () => void;
  /** Missing if the site doesn't allow registration. */
  onCreateAccount?: () => void;
  /** Missing if there is nothing to go back to. */
  onBack?: () => void;
};

/** The second step of the login screen: login name and password. */
export const LoginForm = ({
  domain,
  login,
  password,
  errorMessage,
  errorField,
  onChangeLogin,
  onChangePassword,
  onFocusLogin,
  onFocusPassword,
  onSubmit,
  onCreateAccount,
  onBack,
}: LoginFormProps) => {
  const passwordInput = useRef<InputHandle>(null);
  const {showDomain} = AppConfig.auth;
  return (
    // The role makes browsers offer to save the password.
    <View style={styles.form} role="form">
      <ConnectedSite domain={domain} />
      <ErrorLine message={errorMessage} testID="auth.error.message" />
      <TextInput
        label={t('auth.fieldLabels.login')}
        value={login}
        onChangeText={onChangeLogin}
        onFocus={onFocusLogin}
        error={errorField === 'login'}
        errorColor={colors.error}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        autoComplete="username"
        textContentType="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
        style={styles.field}
        testID="auth.fieldLabels.login"
      />
      <PasswordField
        inputRef={passwordInput}
        label={t('auth.fieldLabels.password')}
        value={password}
        onChangeText={onChangePassword}
        onFocus={onFocusPassword}
        error={errorField === 'password'}
        errorColor={colors.error}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
        style={styles.field}
        testID="auth.fieldLabels.password"
        toggleTestID="auth.removeButtonPassView"
      />
      <Button
        primary
        title={t('auth.fieldLabels.login')}
        onPress={onSubmit}
        style={styles.submit}
        testID="auth.buttonTitle"
      />
      {onCreateAccount ? (
        <View style={styles.create}>
          <Text style={styles.createText}>{t('auth.labelBeforeCreateAccount')}</Text>
          <TextLink
            title={t('auth.buttonTitleCreateAccount')}
            onPress={onCreateAccount}
            testID="auth.createAccountButton"
          />
        </View>
      ) : null}
      {onBack ? (
        <View style={styles.back}>
          <TextLink title={t('auth.fieldLabels.back')} onPress={onBack} testID="auth.fieldLabels.backButton" />
        </View>
      ) : null}
      <View style={styles.space} />
      {showDomain ? null : <TermsLine info={t('auth.personalData.infoForCustomApp')} />}
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  form: {width: '90%', flex: 1, alignItems: 'center', paddingTop: 8},
  field: {width: '100%', marginTop: 8},
  submit: {width: '100%', marginTop: 24},
  create: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    marginTop: 8,
  },
  back: {marginTop: 8},
  createText: {fontSize: fonts.regular, color: colors.primaryText},
  space: {flex: 1},
});
