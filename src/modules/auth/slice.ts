import {GlobalActionTypes} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {siteHost} from '#/core/utils/siteHost';
import {isSet} from '#/core/utils/values';

import {Actions} from './actions';
import type {AuthState, SiteData, StoredAuthData} from './types';

export const INITIAL_STATE: AuthState = {
  inProgress: false,
  secondAuthStatus: '',
  userId: 0,
  apiKey: '',
  siteKey: '',
  restAddress: '',
  error: '',
  domain: '',
  cookies: [],
  cms: '',
  publicAccess: false,
  publicComponents: [],
  siteName: '',
  registrationError: '',
  registrationSuccessInfo: '',
  cms_registration_requirements: {},
  inProgressRegistration: false,
  isAllowCMSRegistration: 0,
  extensionHasRightName: 0,
  showTips: true,
  checkInstallInProgress: false,
  checkInstallSuccess: false,
  checkInstallErrorMessage: '',
};

/** Older extensions have no public petitions. */
const PUBLIC_PETITIONS_VERSION = '5.4';

/** Returns the public tabs that a site allows, in the order of the tabs. */
const publicComponentsOf = (settings: SiteData): string[] => {
  const permissions = settings.permissions ?? {};
  const showsEvents = settings.is_showed_events_in_public_area ?? true;
  const hasPetitions = QuilleryUtils.isExtensionVersion(PUBLIC_PETITIONS_VERSION, settings);
  // News comes from a feed. Everything else needs the public API, which a site can switch off.
  const isOpen = isSet(settings.publicAccess);
  const components = {
    publicNews: isSet(settings.is_showed_news_in_public_area),
    publicEvents: isOpen && isSet(showsEvents) && isSet(permissions.view_public_event),
    publicDonations: isOpen && isSet(permissions.view_public_donation),
    publicPetitions: isOpen && hasPetitions && (isSet(permissions.view_petition) || isSet(permissions.sign_petition)),
  };
  return Object.entries(components).flatMap(([name, isAllowed]) => (isAllowed ? [name] : []));
};

const siteFields = ({
  domain,
  siteName = '',
  cms_registration_requirements,
  isAllowCMSRegistration,
  extensionHasRightName,
}: SiteData) => ({
  domain,
  siteName,
  cms_registration_requirements: cms_registration_requirements ?? {},
  isAllowCMSRegistration,
  extensionHasRightName,
});

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (state, {data}) => ({...state, ...data}))
    .addCase(Actions.loginRequestStarted, (state) => ({
      ...state,
      inProgress: true,
      error: '',
      checkInstallErrorMessage: '',
    }))
    .addCase(Actions.loginSuccess, (state, {data}) => ({
      ...state,
      inProgress: false,
      error: '',
      apiKey: data.apiKey,
      siteKey: data.siteKey,
      restAddress: data.restAddress ?? '',
      userId: data.userId,
      domain: data.domain,
      cookies: data.cookies ?? [],
      cms: data.cms ?? '',
      siteName: data.siteName ?? '',
    }))
    // Keeps the site's address and public area.
    .addCase(Actions.loginFailure, (state, {message}) => ({...state, inProgress: false, error: message}))
    .addCase(Actions.registrationRequestStarted, (state) => ({
      ...state,
      inProgressRegistration: true,
      registrationError: '',
    }))
    .addCase(Actions.registrationSuccess, (state, {success_code = ''}) => ({
      ...state,
      inProgressRegistration: false,
      registrationError: '',
      registrationSuccessInfo: success_code,
    }))
    .addCase(Actions.registrationClearSuccessInfo, (state) => ({...state, registrationSuccessInfo: ''}))
    .addCase(Actions.registrationFailure, (state, {message}) => ({
      ...state,
      inProgressRegistration: false,
      registrationError: message,
    }))
    .addCase(Actions.clearLoginErrors, (state) => ({...state, error: '', checkInstallErrorMessage: ''}))
    .addCase(Actions.hideTips, (state) => ({...state, showTips: false}))
    .addCase(Actions.phoneVerificationRequest, (state) => ({...state, secondAuthStatus: 'inprogress'}))
    .addCase(Actions.phoneVerificationSuccess, (state) => ({...state, secondAuthStatus: 'success', error: ''}))
    .addCase(Actions.phoneVerificationFailure, (state, {message}) => ({
      ...state,
      secondAuthStatus: 'error',
      error: message,
    }))
    .addCase(Actions.resetSecondAuth, (state) => ({...state, secondAuthStatus: ''}))
    .addCase(Actions.publicAccessRequestStarted, (state, {data}) => ({...state, inProgress: true, domain: data}))
    .addCase(Actions.setPublicComponents, (state, {data}) => ({...state, publicComponents: publicComponentsOf(data)}))
    .addCase(Actions.publicAccessSuccess, (state, {data}) => ({
      ...state,
      ...siteFields(data),
      inProgress: false,
      cms: data.cms ?? '',
      publicAccess: data.publicAccess && state.publicComponents.length > 0,
    }))
    .addCase(Actions.publicAccessFailure, (state, {message}) => ({...state, inProgress: false, error: message}))
    .addCase(Actions.checkInstallStarted, (state) => ({
      ...state,
      checkInstallInProgress: true,
      checkInstallErrorMessage: '',
    }))
    .addCase(Actions.checkInstallSuccess, (state) => ({
      ...state,
      checkInstallInProgress: false,
      checkInstallSuccess: true,
      checkInstallErrorMessage: '',
    }))
    .addCase(Actions.checkInstallFailure, (state, {message}) => ({
      ...state,
      inProgress: false,
      checkInstallInProgress: false,
      checkInstallSuccess: false,
      checkInstallErrorMessage: message,
    }))
    .addCase(GlobalActionTypes.RESET, ({showTips, publicComponents}) => ({
      ...INITIAL_STATE,
      showTips,
      publicComponents,
    })),
);

export const Selectors = {
  rehydration: ({auth}: Pick<RootState, 'auth'>): StoredAuthData => ({
    userId: auth.userId,
    apiKey: auth.apiKey,
    siteKey: auth.siteKey,
    domain: auth.domain,
    cookies: auth.cookies,
    cms: auth.cms,
    siteName: auth.siteName,
    showTips: auth.showTips,
    publicComponents: auth.publicComponents,
  }),
  state: ({auth}: RootState) => auth,
  /** The server may send the id as text, so "0" counts as logged out, too. */
  isLoggedIn: ({auth}: RootState) => isSet(auth.userId),
  userId: ({auth}: RootState) => auth.userId,
  domain: ({auth}: RootState) => auth.domain,
  /** Identifies the site and user, or visitor, that the app's data belongs to. */
  owner: ({auth}: Pick<RootState, 'auth'>) =>
    auth.domain && `${siteHost(auth.domain)} ${isSet(auth.userId) ? auth.userId : ''}`,
};
