import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import {Actions as PinCodeActions} from '#/core/modules/pinCode';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {StringUtils} from '#/core/utils/StringUtils';
import {useTransition} from '#/core/utils/useTransition';
import {keyboard} from '#/platform/keyboard';

import {Actions} from '../actions';
import {LoginForm} from '../components/LoginForm';
import {LoginFrame} from '../components/LoginFrame';
import {SiteStep} from '../components/SiteStep';
import {useFormScroll} from '../components/useFormScroll';
import {errorMessages} from '../errorMessages';
import {getSetupErrorScreen} from '../setupErrors';
import {findAddressFault, normaliseAddress} from '../siteAddress';
import {Selectors} from '../slice';

type LoginProps = ScreenProps & {
  /** Open on the login form of the known site. */
  toMainLogin?: boolean;
  /** The site, when nothing else remembers it. */
  domainAlternative?: string;
  /** Stay on the form although the site has something to show without a login. */
  withoutRedirectToPublic?: boolean;
};

type Field = 'domain' | 'login' | 'password';
type Fault = {message: string; field?: Field};

const noFault: Fault = {message: ''};

const getLoginMessage = errorMessages({
  WRONG_EMAIL_OR_PASSWORD: 'auth.error.wrongEmailPassword',
  MIN_EXTENSION_VERSION: 'auth.error.minExtensionVersion',
  SECOND_AUTH_NEEDED: 'auth.error.secondAuth',
  USER_IS_BLOCKED: 'auth.error.userIsBlocked',
  APP_BLOCKED: 'auth.error.appIsBlocked',
});

/** Leads to a site and, with a login, into it. */
const Login = ({componentId, toMainLogin = false, domainAlternative, withoutRedirectToPublic}: LoginProps) => {
  const dispatch = useDispatch();
  const auth = useSelector(Selectors.state);
  const {showDomain, demoDomain, demoLogin, demoPassword} = AppConfig.auth;
  const {server} = AppConfig.quilleryApi;

  const withDemoLogin = (values: Record<Field, string>) =>
    values.domain === demoDomain ? {...values, login: demoLogin, password: demoPassword} : values;

  const [values, setValues] = useState(() => {
    const known = showDomain ? auth.domain || domainAlternative : server;
    const first = {domain: known || (toMainLogin ? server : ''), login: '', password: ''};
    return toMainLogin ? withDemoLogin(first) : first;
  });
  const [fault, setFault] = useState(noFault);
  const [isFormShown, setFormShown] = useState(toMainLogin);
  const {scrollProps, scrollTo} = useFormScroll();

  const type = (field: Field) => (value: string) => {
    setValues((held) => (field === 'domain' ? {domain: value, login: '', password: ''} : {...held, [field]: value}));
    setFault((held) => (held.field === field || field === 'domain' ? noFault : {...held, message: ''}));
  };

  const connect = () => {
    const domain = normaliseAddress(values.domain);
    setValues((held) => ({...held, domain}));
    keyboard.dismiss();
    const reason = showDomain ? findAddressFault(domain) : null;
    if (reason) return setFault({field: 'domain', message: t(reason, names).trim()});
    setFault(noFault);
    dispatch(Actions.isSiteAlive(domain));
  };

  const findFault = (): Fault | null => {
    const {domain, login, password} = values;
    if (showDomain && !domain) return {field: 'domain', message: t('auth.error.enterDomain', names).trim()};
    if (showDomain && !StringUtils.isValidURL(domain))
      return {field: 'domain', message: t('auth.error.notValidDomain', names).trim()};
    if (!login) return {field: 'login', message: t('auth.error.enterLogin')};
    if (!password) return {field: 'password', message: t('auth.error.enterPassword')};
    return null;
  };

  const site = showDomain ? values.domain.trim() : server;

  const logIn = () => {
    keyboard.dismiss();
    const found = findFault();
    setFault(found ?? noFault);
    if (!found) dispatch(Actions.loginRequest({email: values.login, password: values.password, domain: site}));
  };

  const goBack = () => {
    dispatch(Actions.clearLoginErrors());
    if (toMainLogin && auth.publicAccess) return void NavigationService.switchToTabs('public');
    setFault(noFault);
    setFormShown(false);
  };

  const showForm = () => {
    setFormShown(true);
    setValues(withDemoLogin);
  };

  const showProblem = (kind: string) => {
    if (kind !== 'WRONG_SITE_URL') {
      void NavigationService.pushScreen(componentId, getSetupErrorScreen(kind));
    } else if (showDomain) {
      setFault({field: 'domain', message: t('auth.connectionErrors.wrongSite', names)});
    } else {
      void NavigationService.switchToScreen('auth.NoInternet');
    }
  };

  const enterApp = async () => {
    await NavigationService.switchToTabs('main');
    dispatch(PinCodeActions.askUsePinCode());
  };

  useTransition(Selectors.state, (now, before) => {
    const hasCheckEnded = before.checkInstallInProgress && !now.checkInstallInProgress;
    const hasRequestEnded = before.inProgress && !now.inProgress;
    const hasNewProblem = now.checkInstallErrorMessage !== before.checkInstallErrorMessage;

    if (!before.apiKey && now.apiKey) void enterApp();
    if (hasCheckEnded && now.checkInstallSuccess) dispatch(Actions.publicAccessRequest({domain: values.domain}));
    if (hasRequestEnded && now.error === 'SECOND_AUTH_NEEDED') {
      const passProps = {loginValue: values.login, passwordValue: values.password, domainValue: site};
      void NavigationService.pushScreen(componentId, 'auth.SecondaryAuth', {passProps});
    }
    if (hasRequestEnded && now.publicAccess && !withoutRedirectToPublic) void NavigationService.switchToTabs('public');
    else if ((hasRequestEnded || hasCheckEnded) && hasNewProblem)
      showProblem(now.checkInstallErrorMessage || now.error);
    else if (hasRequestEnded) showForm();

    if (now.error !== before.error && !now.inProgress && !now.error.includes('cms'))
      setFault({message: getLoginMessage(now.error)});
  });

  return (
    <LoginFrame scrollProps={scrollProps} isBusy={auth.inProgress || auth.checkInstallInProgress}>
      {isFormShown ? (
        <LoginForm
          {...values}
          errorMessage={fault.message}
          faultyField={fault.field ?? ''}
          onChangeLogin={type('login')}
          onChangePassword={type('password')}
          onFocusLogin={scrollTo(DeviceMetrics.height / 10)}
          onFocusPassword={scrollTo('end')}
          onSubmit={logIn}
          onBack={showDomain || auth.publicAccess ? goBack : undefined}
        />
      ) : (
        <SiteStep
          domain={values.domain}
          errorMessage={fault.message}
          isFaulty={fault.field === 'domain'}
          onChangeDomain={type('domain')}
          onFocus={scrollTo('end')}
          onConnect={connect}
          onScan={() => {}}
          onDemo={() => {}}
        />
      )}
    </LoginFrame>
  );
};

export default Login;
