import type {OptionValue} from '#/core/api/choicesOf';
import type {RequestStatus} from '#/core/store/requestActions';
import type {PermissionMap} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';

/** Facts about the site, which sends more than the app asks for. */
export type SystemInfo = {cms?: string; crm_version?: string; ext_version?: string; [field: string]: any};

export type LocationType = {id: Id; display_name: string; name: string};
export type StateProvince = {id: Id; name: string; [field: string]: any};
export type Country = {id: Id; name: string; stateProvinces?: Record<string, StateProvince>; [field: string]: any};

/** A tab that the server orders; `name` is its key, such as `fernhop_tab_events`. */
export type TabOption = {label: string; name: string; weight: string | number};

/** A push token that is still to be removed on the site where it was registered for the user. */
export type PushTokenRemoval = {token: string; userId: Id; domain: string};

export type GlobalState = {
  addressTypes: LocationType[];
  websiteTypes: Record<string, OptionValue>;
  phoneTypes: Record<string, OptionValue>;
  countries: Record<string, Country>;
  /** When the warning about an old extension was last shown. */
  lastExtVersionCheck: number;
  /** `none` while the phone is offline; empty until it is known. */
  connectionType: string;
  pushToken: string;
  pushTokenSent: boolean;
  pushTokenDisable: PushTokenRemoval[];
  requestStatus: Record<string, RequestStatus>;
  requestError: Record<string, any>;
  permission: PermissionMap;
  system: SystemInfo;
  /** Whether a failed call's data goes into the crash report. */
  sendServerApiFullError: 'ask' | 'yes' | 'no';
  shouldClearData: boolean;
  orderedTabs: TabOption[];
  orderedDrawerItems: TabOption[];
  /** CRM components that the site has enabled, such as `QuilEvent`. */
  enabledBackendComponents: string[];
  publicNewsRssLink: string;
  /** Whether the user was told that the public area is disabled. */
  alertOpen: boolean;
  /** Hours east of UTC, as the site sends them: a text, a fraction or 0. */
  serverTimeZoneUTCOffset: number | string;
  /** The PIN setting of earlier versions of the app, now kept by the PIN module. */
  usePinCode?: string;
};

declare module '#/core/store/RootState' {
  interface RootState {
    global: GlobalState;
  }
}
