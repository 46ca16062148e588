import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useStateChange} from '#/core/utils/useStateChange';
import {keyboard} from '#/platform/keyboard';
import {Button} from '#/ui-kit/buttons/Button';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {FormPage} from '#/ui-kit/form/FormPage';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {Text} from '#/ui-kit/Text';

import {Actions} from '../actions';
import {AccountFields, isUpperField} from '../components/AccountFields';
import {ConnectedSite} from '../components/ConnectedSite';
import {errorMessages} from '../errorMessages';
import {cleanAccount, findAccountErrors, type AccountErrors, type AccountField, type NewAccount} from '../newAccount';
import {Selectors} from '../slice';

const getRefusal = errorMessages(
  {
    USERNAME_HAS_NOT_ENOUGH_CHARACTERS: 'auth.registration.error.usernameNotEnoughCharacters',
    USERNAME_HAS_TO_MATCH_CHARACTERS: 'auth.registration.error.usernameMatchCharacters',
    PASSWORD_HAS_NOT_ENOUGH_CHARACTERS: 'auth.registration.error.passwordNotEnoughCharacters',
    PASSWORD_HAS_TO_MATCH_CHARACTERS: 'auth.registration.error.passwordMatchCharacters',
    PASSWORD_HAS_NOT_ENOUGH_CHARACTERS_IN_UPPER_CASE: 'auth.registration.error.passwordNotEnoughCharactersUpper',
    PASSWORD_HAS_NOT_ENOUGH_INTEGERS: 'auth.registration.error.passwordNotEnoughIntegers',
    PASSWORD_HAS_NOT_ENOUGH_CHARACTERS_IN_LOWER_CASE: 'auth.registration.error.passwordNotEnoughCharactersLower',
    PASSWORD_HAS_NOT_ENOUGH_SYMBOLS: 'auth.registration.error.passwordNotEnoughSymbols',
    PASSWORD_HAS_TOO_MUCH_CHARACTERS: 'auth.registration.error.passwordTooMuchCharacters',
    USERNAME_ALREADY_EXISTS: 'auth.registration.error.usernameExists',
    EMAIL_ALREADY_EXISTS: 'auth.registration.error.emailExists',
    CREATING_CONTACT_ERROR: 'auth.registration.error.contactError',
    EMAIL_IS_NOT_VALID: 'auth.registration.error.emailNotValid',
    NO_PERMISSION_TO_CREATE_USER: 'auth.registration.error.noPermission',
    UNKNOWN_EMAIL_ERROR: 'auth.registration.error.unknownEmailError',
  },
  'auth.error.unknown',
);

/** For sites that don't send how many of them are required. */
const uncounted = errorMessages({
  PASSWORD_HAS_NOT_ENOUGH_CHARACTERS_IN_UPPER_CASE: 'auth.registration.error.passwordFewUpper',
  PASSWORD_HAS_NOT_ENOUGH_CHARACTERS_IN_LOWER_CASE: 'auth.registration.error.passwordFewLower',
});

const nobody: NewAccount = {username: '', password: '', passwordConf: '', firstName: '', lastName: '', email: ''};

/** The form in which visitors register as users of the site. */
export default function CreateAccount({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const auth = useAppSelector(({auth}) => auth);
  const [account, setAccount] = useState(nobody);
  /** What the site's response is about: the form may have changed since. */
  const [sent, setSent] = useState<NewAccount>();
  const [errors, setErrors] = useState<AccountErrors>({});
  const [refusal, setRefusal] = useState('');
  const {scrollProps, scrollTo, scrollToTop} = useFormScroll();
  const isEmpty = Object.values(account).every((value) => !value);
  const isBusy = auth.inProgressRegistration || auth.inProgress;

  const change = (name: AccountField, value: string) => {
    setAccount((current) => ({...current, [name]: value}));
    setRefusal('');
  };

  const showField = (name: AccountField) => scrollTo(isUpperField(name) ? 0 : 'end')();

  const register = () => {
    if (isEmpty || isBusy) return;
    keyboard.dismiss();
    const cleaned = cleanAccount(account);
    const found = findAccountErrors(cleaned, auth.cms_registration_requirements);
    setAccount(cleaned);
    setErrors(found);
    setRefusal('');
    if (Object.keys(found).length) {
      // The button is at the other end of the form.
      if (Object.keys(found).some((name) => isUpperField(name as AccountField))) scrollToTop();
      return;
    }
    setSent(cleaned);
    const {email, password, username, firstName: firstname, lastName: lastname} = cleaned;
    dispatch(Actions.registrationRequest({email, password, username, firstname, lastname}));
  };

  useStateChange(Selectors.state, (now, before) => {
    if (!sent || !before.inProgressRegistration || now.inProgressRegistration) return;
    const {username, email, password} = sent;
    if (now.registrationError) {
      const {min_password_upper_case: minPasswordUpperCase, min_password_lower_case: minPasswordLowerCase} =
        now.cms_registration_requirements;
      const isCounted = now.registrationError.includes('UPPER') ? minPasswordUpperCase : minPasswordLowerCase;
      setRefusal(
        (!isCounted && uncounted(now.registrationError)) ||
          getRefusal(now.registrationError, {minPasswordUpperCase, minPasswordLowerCase, username, email}),
      );
      scrollToTop();
    } else if (now.registrationSuccessInfo) {
      const {siteName: title, domain, registrationSuccessInfo: registrationSuccess} = now;
      const passProps = {title, email, password, domain, registrationSuccess};
      void NavigationService.pushScreen(componentId, 'auth.SuccessfulRegistration', {passProps});
    } else {
      // The response had no result code.
      setRefusal(t('auth.error.unknown'));
      scrollToTop();
    }
  });

  return (
    <FormPage scrollProps={scrollProps} isBusy={isBusy} style={styles.form}>
      <ConnectedSite domain={auth.domain} />
      <ErrorLine message={refusal} testID="auth.error.registrationMessage" />
      {/* The role makes browsers offer to save the password. */}
      <View role="form">
        <AccountFields
          account={account}
          errors={errors}
          onChange={(name, value) => {
            change(name, value);
            setErrors((before) => ({...before, [name]: undefined}));
          }}
          onClear={(name) => change(name, '')}
          onFocus={showField}
          onSubmit={register}
        />
      </View>
      <Button
        primary
        title={t('auth.registration.buttonTitle')}
        disabled={isEmpty}
        onPress={register}
        style={styles.button}
        testID="auth.CreateAccount.buttonRegistration"
      />
      <View style={styles.login}>
        <Text style={styles.question}>{t('auth.registration.fields.haveAccText')}</Text>
        <TextLink
          title={t('auth.registration.fields.loginBack')}
          onPress={() => void NavigationService.popScreen(componentId)}
          testID="auth.registration.loginBack"
        />
      </View>
    </FormPage>
  );
}

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  form: {paddingHorizontal: 24},
  button: {marginTop: 24},
  login: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    marginVertical: 8,
  },
  question: {fontSize: fonts.regular, color: colors.primaryText},
});
