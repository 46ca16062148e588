import type {OptionValue} from '#/core/api/choicesOf';
import {createModuleActions} from '#/core/store/moduleActions';
import {PushActions, PushActionTypes} from '#/core/store/pushActions';
import {RequestActions, RequestActionTypes} from '#/core/store/requestActions';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {Country, GlobalState, LocationType, PushTokenRemoval, StateProvince, TabOption} from './types';

const own = createModuleActions('GLOBAL', {
  loadSuccess: (data: Partial<GlobalState>) => ({data}),
  setLastExtVersionCheck: (payload: {timestamp: number}) => ({payload}),
  clearingStorageSuccess: () => ({}),
  fetchAddressTypes: () => ({requestKey: 'fetchAddressTypes'}),
  fetchAddressTypesSuccess: (data: LocationType[]) => ({data}),
  fetchWebsiteTypes: () => ({requestKey: 'fetchWebsiteTypes'}),
  fetchWebsiteTypesSuccess: (data: OptionValue[]) => ({data}),
  fetchPhoneTypes: () => ({requestKey: 'fetchPhoneTypes'}),
  fetchPhoneTypesSuccess: (data: OptionValue[]) => ({data}),
  fetchCountriesRequest: () => ({requestKey: 'fetchCountries'}),
  fetchCountriesSuccess: (data: Country[]) => ({data}),
  fetchStateProvinceRequest: (countryId: Id) => ({countryId, requestKey: `fetchStateProvince-${countryId}`}),
  fetchStateProvinceSuccess: (countryId: Id, data: StateProvince[]) => ({countryId, data}),
  fetchOrderedTabsSuccess: (tabs: TabOption[]) => ({tabs}),
  /** A site sends its components as a list or as a record. */
  fetchBackendEnabledComponentsSuccess: (data?: string[] | Record<string, string> | null) => ({data}),
  fetchNewsLinkSuccess: (data?: string) => ({data}),
  fetchTimezoneUtcOffsetSuccess: (data?: number | string | null) => ({data}),
  fetchSystemInfoSuccess: (data: AnyRecord[]) => ({data}),
  fetchPermissionSuccess: (data: AnyRecord[]) => ({data}),
  /** The token has been removed on the site that the entry names. */
  setPushTokenDisableSuccess: (tokenToRemove: PushTokenRemoval) => ({tokenToRemove}),
  setKeyValue: <Key extends keyof GlobalState>(payload: {key: Key; value: GlobalState[Key]}) => ({payload}),
  alertIsOpen: (value: boolean) => ({value}),
});

export const Actions = {...own.Actions, ...PushActions, ...RequestActions};
export const ActionTypes = {...own.ActionTypes, ...PushActionTypes, ...RequestActionTypes};
