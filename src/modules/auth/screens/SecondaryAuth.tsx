import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useStateChange} from '#/core/utils/useStateChange';
import {keyboard} from '#/platform/keyboard';
import {Button} from '#/ui-kit/buttons/Button';
import {TextLink} from '#/ui-kit/buttons/TextLink';
import {ErrorLine} from '#/ui-kit/form/ErrorLine';
import {FormPage} from '#/ui-kit/form/FormPage';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {TextInput, type TextInputProps} from '#/ui-kit/inputs/TextInput';
import {Text} from '#/ui-kit/Text';

import {Actions} from '../actions';
import {errorMessages} from '../errorMessages';
import {Selectors} from '../slice';

const getMessage = errorMessages(
  {
    SECOND_AUTH_NEEDED: undefined,
    WRONG_EMAIL: 'auth.error.wrongEmail',
    WRONG_CODE: 'auth.error.wrongCode',
    EXPIRED_CODE: 'auth.error.expiredCode',
    WRONG_NUMBER: 'auth.error.wrongNumber',
  },
  'auth.error.unknown',
);

/** Errors that mark the field as invalid. */
const FIELD_ERRORS = ['WRONG_CODE', 'WRONG_NUMBER'];

type Step = {label: MessageKey; button: MessageKey; missing: MessageKey; field: TextInputProps};

const steps: Record<'phone' | 'code', Step> = {
  phone: {
    label: 'auth.secondaryAuth.fieldLabels.phone',
    button: 'common.ok',
    missing: 'auth.error.enterPhone',
    // The plain number pad of an iPhone lacks the "+" of a country's code.
    field: {keyboardType: 'phone-pad', autoComplete: 'tel', textContentType: 'telephoneNumber'},
  },
  code: {
    label: 'auth.secondaryAuth.fieldLabels.login',
    button: 'auth.secondaryAuth.buttonTitle',
    missing: 'auth.error.enterCode',
    field: {keyboardType: 'number-pad', autoComplete: 'one-time-code', textContentType: 'oneTimeCode'},
  },
};

/** The login attempt that has to be confirmed. */
type SecondaryAuthProps = {loginValue: string; passwordValue: string; domainValue: string};

/** Confirms a login by SMS: asks for the phone number first, then for the code sent to it. */
export default function SecondaryAuth({loginValue, passwordValue, domainValue}: SecondaryAuthProps) {
  const dispatch = useDispatch();
  const {inProgress, secondAuthStatus} = useAppSelector(({auth}) => auth);
  const [stepName, setStepName] = useState<keyof typeof steps>('phone');
  const [value, setValue] = useState('');
  const [isMissing, setIsMissing] = useState(false);
  // The site's last error. Stays visible while the user types and while the next request is running.
  const [error, setError] = useState('');
  const {scrollProps, scrollTo} = useFormScroll();
  const step = steps[stepName];

  const startStep = (name: keyof typeof steps) => {
    setStepName(name);
    setValue('');
    setIsMissing(false);
    setError('');
  };

  const submit = () => {
    keyboard.dismiss();
    setIsMissing(!value);
    if (!value) return;
    if (stepName === 'phone') {
      dispatch(Actions.phoneVerificationRequest(loginValue, value));
    } else {
      dispatch(Actions.loginRequest({email: loginValue, password: passwordValue, code: value, domain: domainValue}));
    }
  };

  const sendAgain = () => {
    dispatch(Actions.resetSecondAuth());
    // After the dispatch: the state change that it causes would show the error of the code again.
    startStep('phone');
  };

  useStateChange(Selectors.state, (now, before) => {
    if (now.secondAuthStatus === 'success' && before.secondAuthStatus === 'inprogress') startStep('code');
    else if (now.error && now.secondAuthStatus !== 'inprogress') setError(now.error);
  });

  return (
    <FormPage scrollProps={scrollProps} isBusy={inProgress || secondAuthStatus === 'inprogress'} style={styles.page}>
      <ErrorLine message={isMissing ? t(step.missing) : getMessage(error)} testID="auth.secondaryAuth.error" />
      <TextInput
        key={stepName}
        autoFocus
        label={t(step.label)}
        value={value}
        onChangeText={(typed) => {
          setValue(typed);
          setIsMissing(false);
        }}
        onFocus={scrollTo('end')}
        onSubmitEditing={submit}
        error={isMissing || FIELD_ERRORS.includes(error)}
        errorColor={colors.error}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        {...step.field}
        style={styles.field}
        testID="auth.secondaryAuth.input"
      />
      <Button
        primary
        title={t(step.button)}
        onPress={submit}
        style={styles.button}
        testID="auth.secondaryAuth.button"
      />
      {stepName === 'code' ? (
        <View style={styles.again}>
          <Text style={styles.question}>{t('auth.secondaryAuth.subtitle')}</Text>
          <TextLink title={t('auth.secondaryAuth.getCode')} onPress={sendAgain} testID="auth.secondaryAuth.getCode" />
        </View>
      ) : null}
    </FormPage>
  );
}

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  page: {paddingHorizontal: 16},
  field: {marginTop: 16, marginBottom: 8},
  button: {marginVertical: 8},
  again: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center'},
  question: {marginRight: 8, fontSize: fonts.regular, color: colors.primaryText},
});
