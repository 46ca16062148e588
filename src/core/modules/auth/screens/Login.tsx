import {lazy, Suspense, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {names} from '#/core/i18n/names';
import {t} from '#/core/i18n/t';
import globalModule from '#/core/modules/global';
import {Actions as PinCodeActions} from '#/core/modules/pinCode';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {useTransition} from '#/core/utils/useTransition';
import {keyboard} from '#/platform/keyboard';

import {Actions} from '../actions';
import {FormPage} from '../components/FormPage';
import {LoginForm} from '../components/LoginForm';
import {LoginHeader} from '../components/LoginHeader';
import {SiteStep} from '../components/SiteStep';
import {SiteStepWithTips} from '../components/SiteStepWithTips';
import {useFormScroll} from '../components/useFormScroll';
import {useLoginFields} from '../components/useLoginFields';
import {useSecondFactor} from '../components/useSecondFactor';
import {useTips} from '../components/useTips';
import {errorMessages} from '../errorMessages';
import {getSetupErrorScreen} from '../setupErrors';
import {Selectors} from '../slice';
import type {QrLoginPayload} from '../types';

// Only an app for one site shows it.
const Splash = lazy(() => globalModule.screens!.splashScreen.load());

const getLoginMessage = errorMessages({
  WRONG_EMAIL_OR_PASSWORD: 'auth.error.wrongEmailPassword',
  MIN_EXTENSION_VERSION: 'auth.error.minExtensionVersion',
  SECOND_AUTH_NEEDED: 'auth.error.secondAuth',
  USER_IS_BLOCKED: 'auth.error.userIsBlocked',
  APP_BLOCKED: 'auth.error.appIsBlocked',
});

type LoginProps = ScreenProps & {
  /** Open on the form, for the known site. */
  toMainLogin?: boolean;
  /** The site, when the state no longer knows it. */
  domainAlternative?: string;
  /** Stay on the form although the site has something to show without a login. */
  withoutRedirectToPublic?: boolean;
};

/** Leads to a site and, with a login, into it. It goes on listening while other screens of its stack cover it. */
const Login = ({componentId, toMainLogin = false, domainAlternative, withoutRedirectToPublic}: LoginProps) => {
  const dispatch = useDispatch();
  const {inProgress, checkInstallInProgress, publicAccess, isAllowCMSRegistration} = useSelector(Selectors.state);
  const {showDomain, server, demoDomain} = AppConfig.auth;
  const [isFormShown, setFormShown] = useState(toMainLogin);
  const [hasSplash, setHasSplash] = useState(!showDomain && !toMainLogin);
  const {values, fault, site, ...fields} = useLoginFields({toMainLogin, domainAlternative});
  const {tip, showNextTip, endTips} = useTips();
  const {scrollProps, scrollTo} = useFormScroll();

  const connect = (address = values.domain) => {
    keyboard.dismiss();
    const domain = fields.checkDomain(address);
    if (domain !== null) dispatch(Actions.isSiteAlive(domain));
  };

  const startWithOnlySite = useEffectEvent(() => {
    if (!showDomain && !toMainLogin) connect(values.domain || server);
  });
  useEffect(() => startWithOnlySite(), []);

  const tryDemo = () => {
    fields.setValues((held) => ({...held, domain: demoDomain}));
    fields.clearFault();
    endTips();
  };

  const scan = () => {
    fields.clearFault();
    const onSetDataFromQr = ({domain, login = '', password = ''}: QrLoginPayload) => {
      setFormShown(false);
      fields.setValues({domain, login, password});
      connect(domain);
    };
    void NavigationService.pushScreen(componentId, 'auth.QrScanner', {passProps: {onSetDataFromQr}});
  };

  const attempt = {email: values.login, password: values.password, domain: site};
  const logIn = () => {
    keyboard.dismiss();
    if (fields.checkLogin()) dispatch(Actions.loginRequest(attempt));
  };

  const createAccount = () => {
    keyboard.dismiss();
    if (fields.checkDomain(values.domain) !== null)
      void NavigationService.pushScreen(componentId, 'auth.CreateAccount');
  };

  const goBack = () => {
    dispatch(Actions.clearLoginErrors());
    if (toMainLogin && publicAccess) return void NavigationService.switchToTabs('public');
    fields.clearFault();
    setFormShown(false);
  };

  const showForm = () => {
    setFormShown(true);
    setHasSplash(false);
    fields.fillDemoLogin();
  };

  const showProblem = (kind: string) => {
    if (kind !== 'WRONG_SITE_URL') {
      void NavigationService.pushScreen(componentId, getSetupErrorScreen(kind));
    } else if (showDomain) {
      fields.showFault(t('auth.connectionErrors.wrongSite', names), 'domain');
    } else {
      void NavigationService.switchToScreen('auth.NoInternet');
    }
  };

  const enterApp = async () => {
    await NavigationService.switchToTabs('main');
    dispatch(PinCodeActions.askUsePinCode());
  };

  useTransition(
    ({auth}) => auth.apiKey,
    (now, before) => {
      if (now && !before) void enterApp();
    },
  );
  useSecondFactor(componentId, attempt);
  useTransition(Selectors.state, (now, before) => {
    const hasCheckEnded = before.checkInstallInProgress && !now.checkInstallInProgress;
    const hasRequestEnded = before.inProgress && !now.inProgress;
    const hasNewProblem = now.checkInstallErrorMessage !== before.checkInstallErrorMessage;

    if (hasCheckEnded && now.checkInstallSuccess) {
      dispatch(Actions.publicAccessRequest({domain: values.domain}));
    } else if (hasRequestEnded && now.publicAccess && !withoutRedirectToPublic) {
      void NavigationService.switchToTabs('public');
    } else if ((hasCheckEnded || hasRequestEnded) && hasNewProblem) {
      showProblem(now.checkInstallErrorMessage || now.error);
    } else if (hasRequestEnded) {
      showForm();
    }
  });
  useTransition(
    ({auth}) => auth.error,
    (error) => {
      // The site is asked about itself after a failed login; what it says of its CMS must not wipe that login's message.
      if (!error.includes('cms')) fields.showFault(getLoginMessage(error));
    },
  );

  const isBusy = inProgress || checkInstallInProgress;
  const siteStep = {
    domain: values.domain,
    errorMessage: fault.message,
    isFaulty: fault.field === 'domain',
    onChangeText: fields.typeDomain,
    onFocus: scrollTo('end'),
    onConnect: () => connect(),
    onScan: scan,
    onDemo: tryDemo,
  };
  return (
    <>
      <FormPage scrollProps={scrollProps} isBusy={isBusy}>
        <View style={styles.content}>
          <LoginHeader />
          <View style={styles.face}>
            {isFormShown ? (
              <LoginForm
                {...values}
                errorMessage={fault.message}
                faultyField={fault.field}
                onChangeLogin={fields.type('login')}
                onChangePassword={fields.type('password')}
                onFocusLogin={scrollTo(DeviceMetrics.height / 10)}
                onFocusPassword={scrollTo('end')}
                onSubmit={logIn}
                onCreateAccount={isAllowCMSRegistration ? createAccount : undefined}
                onBack={showDomain || publicAccess ? goBack : undefined}
              />
            ) : tip ? (
              <SiteStepWithTips {...siteStep} tip={tip} showNextTip={showNextTip} endTips={endTips} />
            ) : (
              <SiteStep {...siteStep} />
            )}
          </View>
        </View>
      </FormPage>
      {hasSplash ? (
        <Suspense fallback={<View style={styles.splash} />}>
          <Splash active={isBusy} />
        </Suspense>
      ) : null}
    </>
  );
};

export default Login;

const styles = StyleSheet.create({
  // A height of its own: with the keyboard up the form scrolls instead of being squeezed.
  content: {minHeight: DeviceMetrics.height - (DeviceMetrics.isAndroid ? 20 : 0)},
  face: {flexGrow: 1, flexBasis: 0, alignItems: 'center', paddingHorizontal: 16},
  splash: {...StyleSheet.absoluteFill, backgroundColor: AppConfig.colors.splashBg},
});
