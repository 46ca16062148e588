import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RequestStatus} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';
import {keyedBy, withNewer} from '#/core/utils/keyedBy';
import {QuilleryUtils, type PermissionMap} from '#/core/utils/QuilleryUtils';
import {isRecord, sameId} from '#/core/utils/values';

import {Actions} from './actions';
import type {GlobalState, PushTokenRemoval, TabOption} from './types';

export const INITIAL_STATE: GlobalState = {
  addressTypes: [],
  websiteTypes: {},
  phoneTypes: {},
  countries: {},
  lastExtVersionCheck: 0,
  connectionType: '',
  pushToken: '',
  pushTokenSent: false,
  pushTokenDisable: [],
  requestStatus: {},
  requestError: {},
  permission: {},
  system: {},
  sendServerApiFullError: 'ask',
  shouldClearData: false,
  orderedTabs: [],
  orderedDrawerItems: [],
  enabledBackendComponents: [],
  publicNewsRssLink: '',
  alertOpen: false,
  serverTimeZoneUTCOffset: 0,
};

const TABS_BEFORE_MORE = 3;

/** The tabs that the user may see, in ascending order of weight. */
const sortedPermittedTabs = (tabs: TabOption[], permission: PermissionMap) => {
  // The label may be renamed or translated, so the key counts too.
  const isPermitted = ({label, name}: TabOption) =>
    [label, String(name).replace('fernhop_tab_', '')].every((feature) =>
      QuilleryUtils.checkPermissions(String(feature).toLowerCase(), permission),
    );
  return tabs
    .filter(isRecord)
    .sort((a, b) => Number(a.weight) - Number(b.weight))
    .filter(isPermitted);
};

const isSameRemoval = (a: PushTokenRemoval, b: PushTokenRemoval) =>
  a.token === b.token && a.domain === b.domain && sameId(a.userId, b.userId);

/** 0 is a valid offset. A site that reports none is taken to be in the phone's time zone. */
const offsetOrOwn = (offset?: number | string | null) =>
  offset || offset === 0 ? offset : DateUtils.getDeviceTimezoneOffset();

/** Sets the status of a request. */
const withStatus = (state: GlobalState, key: string, status: RequestStatus, error: unknown = null): GlobalState => ({
  ...state,
  requestStatus: {...state.requestStatus, [key]: status},
  requestError: {...state.requestError, [key]: error},
});

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (state, {data}) => ({
      ...INITIAL_STATE,
      ...data,
      // The stored data is also read at a return to the app, when the current connection and requests are newer.
      connectionType: state.connectionType || (data.connectionType ?? ''),
      requestStatus: state.requestStatus,
      requestError: state.requestError,
    }))
    .addCase(Actions.setLastExtVersionCheck, (state, {payload}) => ({...state, lastExtVersionCheck: payload.timestamp}))
    .addCase(Actions.clearingStorageSuccess, (state) => ({...state, shouldClearData: false}))
    .addCase(Actions.fetchAddressTypesSuccess, (state, {data}) => ({...state, addressTypes: data}))
    .addCase(Actions.fetchWebsiteTypesSuccess, (state, {data}) => ({...state, websiteTypes: keyedBy(data, 'value')}))
    .addCase(Actions.fetchPhoneTypesSuccess, (state, {data}) => ({...state, phoneTypes: keyedBy(data, 'value')}))
    .addCase(Actions.fetchCountriesSuccess, (state, {data}) => ({
      ...state,
      countries: withNewer(state.countries, data),
    }))
    .addCase(Actions.fetchStateProvinceSuccess, (state, {countryId, data}) => ({
      ...state,
      countries: {
        ...state.countries,
        [countryId]: {...state.countries[countryId], stateProvinces: keyedBy(data, 'id')},
      },
    }))
    .addCase(Actions.fetchOrderedTabsSuccess, (state, {tabs}) => {
      const permitted = sortedPermittedTabs(tabs, state.permission);
      return {
        ...state,
        orderedTabs: permitted.slice(0, TABS_BEFORE_MORE),
        orderedDrawerItems: permitted.slice(TABS_BEFORE_MORE),
      };
    })
    .addCase(Actions.fetchBackendEnabledComponentsSuccess, (state, {data}) => ({
      ...state,
      enabledBackendComponents: Array.isArray(data) || isRecord(data) ? Object.values(data) : [],
    }))
    .addCase(Actions.fetchNewsLinkSuccess, (state, {data = ''}) => ({...state, publicNewsRssLink: data}))
    .addCase(Actions.fetchTimezoneUtcOffsetSuccess, (state, {data}) => ({
      ...state,
      serverTimeZoneUTCOffset: offsetOrOwn(data),
    }))
    .addCase(Actions.fetchSystemInfoSuccess, (state, {data}) => ({...state, system: data[0] ?? {}}))
    .addCase(Actions.fetchPermissionSuccess, (state, {data}) => ({...state, permission: data[0] ?? {}}))
    .addCase(Actions.setPushToken, (state, {token}) => ({...state, pushToken: token}))
    .addCase(Actions.setPushTokenSent, (state, {tokenSent}) => ({...state, pushTokenSent: tokenSent}))
    .addCase(Actions.setPushTokenDisable, (state, {token, userId, domain}) => ({
      ...state,
      pushTokenDisable: [...state.pushTokenDisable, {token, userId, domain}],
    }))
    .addCase(Actions.setPushTokenDisableSuccess, (state, {tokenToRemove}) => ({
      ...state,
      // Removals on other sites stay, as the token has to be removed on each.
      pushTokenDisable: state.pushTokenDisable.filter((entry) => entry.userId && !isSameRemoval(entry, tokenToRemove)),
    }))
    .addCase(Actions.setKeyValue, (state, {payload}) => ({...state, [payload.key]: payload.value}))
    .addCase(Actions.alertIsOpen, (state, {value}) => ({...state, alertOpen: value}))
    .addCase(Actions.requestInProgress, (state, {payload}) => withStatus(state, payload.key, 'inprogress'))
    .addCase(Actions.requestSuccess, (state, {payload}) => withStatus(state, payload.key, 'success'))
    .addCase(Actions.requestFailed, (state, {payload}) => withStatus(state, payload.key, 'failed', payload.error))
    .addCase(Actions.requestCanceled, (state, {payload}) => withStatus(state, payload.key, 'none'))
    .addCase(GlobalActionTypes.ON_CONNECTION_TYPE, (state, {connectionType}: GlobalActions['ON_CONNECTION_TYPE']) => ({
      ...state,
      connectionType,
    }))
    .addCase(
      GlobalActionTypes.RESET,
      ({connectionType, pushTokenDisable, shouldClearData, enabledBackendComponents, publicNewsRssLink}) => ({
        ...INITIAL_STATE,
        connectionType,
        pushTokenDisable,
        shouldClearData,
        enabledBackendComponents,
        publicNewsRssLink,
      }),
    ),
);

const NO_OPERATIONS = {requestStatus: {}, requestError: {}};

export const Selectors = {
  /** The data to save. Requests don't outlive the app. */
  rehydration: ({global}: RootState) => ({...global, ...NO_OPERATIONS}),
  state: ({global}: RootState) => global,
  system: ({global}: RootState) => global.system,
  websiteTypes: ({global}: RootState) => global.websiteTypes,
  phoneTypes: ({global}: RootState) => global.phoneTypes,
  addressTypesIds: ({global}: RootState) => global.addressTypes.map(({id}) => id),
  lastExtVersionCheck: ({global}: RootState) => global.lastExtVersionCheck,
  permission: ({global}: RootState) => global.permission,
  pushTokenDisable: ({global}: RootState) => global.pushTokenDisable,
  serverTimeZoneUTCOffset: ({global}: RootState) => global.serverTimeZoneUTCOffset,
};
