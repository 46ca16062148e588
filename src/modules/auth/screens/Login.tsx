import {lazy, Suspense, useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {useHardwareBack} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import globalModule from '#/modules/global';
import {keyboard} from '#/platform/keyboard';
import {FormPage} from '#/ui-kit/form/FormPage';
import {useFormScroll} from '#/ui-kit/form/useFormScroll';
import {TipArea} from '#/ui-kit/tips/TipArea';

import {Actions} from '../actions';
import {LoginForm} from '../components/LoginForm';
import {LoginHeader} from '../components/LoginHeader';
import {SiteStep} from '../components/SiteStep';
import {SiteStepWithTips} from '../components/SiteStepWithTips';
import {useLoginFields} from '../components/useLoginFields';
import {useLoginHeights} from '../components/useLoginHeights';
import {useLoginOutcome} from '../components/useLoginOutcome';
import {useSecondFactor} from '../components/useSecondFactor';
import {useTips} from '../components/useTips';
import type {QrLoginPayload} from '../types';

// Only used in an app for a single site.
const Splash = lazy(() => globalModule.screens.splashScreen.load());

type LoginProps = ScreenProps & {
  /** Start with the login form, for the known site. */
  toMainLogin?: boolean;
  /** The site's address, if the state no longer has it. */
  domainAlternative?: string;
  /** Stay on the form even if the site has a public area. */
  withoutRedirectToPublic?: boolean;
};

/** Connects to a site and logs in. Keeps following the state while other screens of its stack cover it. */
export default function Login({
  componentId,
  toMainLogin = false,
  domainAlternative,
  withoutRedirectToPublic,
}: LoginProps) {
  const dispatch = useDispatch();
  const auth = useAppSelector((state) => state.auth);
  const {inProgress, checkInstallInProgress, publicComponents, isAllowCMSRegistration} = auth;
  const {showDomain, demoDomain} = AppConfig.auth;
  const [isFormShown, setIsFormShown] = useState(toMainLogin);
  const [hasSplash, setHasSplash] = useState(!showDomain && !toMainLogin);
  const {values, error, site, ...fields} = useLoginFields({toMainLogin, domainAlternative});
  const {tip, showNextTip, endTips} = useTips();
  const {scrollProps, scrollTo, covered} = useFormScroll();
  const heights = useLoginHeights();

  const connect = (address: string) => {
    keyboard.dismiss();
    const domain = fields.checkDomain(address);
    if (domain !== null) dispatch(Actions.isSiteAlive(domain));
  };

  const startWithOnlySite = useEffectEvent(() => {
    if (!showDomain && !toMainLogin) connect(values.domain);
  });
  useEffect(() => startWithOnlySite(), []);

  const tryDemo = () => {
    fields.setValues((current) => ({...current, domain: demoDomain}));
    fields.clearError();
    endTips();
  };

  const scan = () => {
    fields.clearError();
    const onSetDataFromQr = ({domain, login = '', password = ''}: QrLoginPayload) => {
      setIsFormShown(false);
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

  const isBusy = inProgress || checkInstallInProgress;
  // Known without a connection, too, unlike `publicAccess`.
  const leadsBackToTabs = toMainLogin && publicComponents.length > 0;
  const canGoBack = showDomain || leadsBackToTabs;
  const goBack = () => {
    dispatch(Actions.clearLoginErrors());
    if (leadsBackToTabs) return void NavigationService.switchToTabs('public');
    fields.clearError();
    setIsFormShown(false);
  };

  const showForm = () => {
    setIsFormShown(true);
    setHasSplash(false);
    fields.fillDemoLogin();
  };

  useSecondFactor(componentId, attempt);
  useLoginOutcome({
    componentId,
    domain: values.domain,
    // With a scanned login, the form is shown instead.
    leadsToPublic: !withoutRedirectToPublic && !values.login,
    showForm,
    showError: fields.showError,
  });
  useHardwareBack(componentId, () => {
    if (isFormShown && canGoBack) goBack();
    return isFormShown && canGoBack;
  });

  const siteStep = {
    domain: values.domain,
    errorMessage: error.message,
    hasError: error.field === 'domain',
    onChangeText: fields.typeDomain,
    onFocus: scrollTo('end'),
    onConnect: () => connect(values.domain),
    onScan: scan,
    onDemo: tryDemo,
  };
  return (
    <>
      <FormPage scrollProps={scrollProps} isBusy={isBusy} style={{minHeight: heights.page - covered}}>
        {tip && !isFormShown ? (
          <TipArea onPress={showNextTip}>
            <LoginHeader height={heights.headerWithTips} />
          </TipArea>
        ) : (
          <LoginHeader height={heights.header} />
        )}
        <View style={styles.face}>
          {isFormShown ? (
            <LoginForm
              {...values}
              errorMessage={error.message}
              errorField={error.field}
              onChangeLogin={fields.type('login')}
              onChangePassword={fields.type('password')}
              onFocusLogin={scrollTo(heights.page / 10)}
              onFocusPassword={scrollTo('end')}
              onSubmit={logIn}
              onCreateAccount={isAllowCMSRegistration ? createAccount : undefined}
              onBack={canGoBack ? goBack : undefined}
            />
          ) : tip ? (
            <SiteStepWithTips {...siteStep} tip={tip} showNextTip={showNextTip} endTips={endTips} />
          ) : (
            <SiteStep {...siteStep} />
          )}
        </View>
      </FormPage>
      {hasSplash ? (
        <Suspense fallback={<View style={styles.splash} />}>
          <Splash active={isBusy} />
        </Suspense>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  face: {flexGrow: 1, alignItems: 'center', paddingHorizontal: 16},
  splash: {...StyleSheet.absoluteFill, backgroundColor: AppConfig.colors.splashBg},
});
