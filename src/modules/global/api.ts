import type {OptionValue} from '#/core/api/choicesOf';
import type {ListOptions} from '#/core/api/requests';
import {ALL_CHOICES, ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import type {SiteRecord} from '#/core/api/siteRows';
import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {Country, LocationType, StateProvince, TabOption} from './types';

export class GlobalApi {
  constructor(private api: RestApi) {}

  getLocationTypes() {
    return this.getFacts<LocationType>('LocationType', {...AppConfig.global.apiLocationTypes, limit: ALL_ROWS});
  }

  getWebsiteTypes() {
    return this.getFacts<OptionValue>('OptionValue', {...AppConfig.global.apiWebsiteTypes, limit: ALL_ROWS});
  }

  getPhoneTypes() {
    return this.getFacts<OptionValue>('OptionValue', {...AppConfig.global.apiPhoneTypes, limit: ALL_ROWS});
  }

  getCountries() {
    return this.getFacts<Country>('Country', {...AppConfig.global.apiCountries, limit: ALL_ROWS});
  }

  getStateProvince(countryId: Id) {
    const {fields} = AppConfig.global.apiCountries;
    return this.api.getList<StateProvince>('StateProvince', {
      filters: {country_id: countryId},
      fields,
      ...ALL_CHOICES,
    });
  }

  getPermission() {
    return this.getFacts('FernhopPermission', {unnormalized: true});
  }

  getBackendEnabledComponents() {
    return this.getFacts('Setting', {fields: ['enable_components']});
  }

  getOrderedTabs() {
    return this.getFacts<TabOption>('OptionValue', {
      filters: {option_group_id: 'fernhop_tabs', is_active: 1},
      fields: ['label', 'name', 'weight'],
    });
  }

  getSystemInfo() {
    return this.getFacts('FernhopSystem', {...AppConfig.global.apiSystemInfo, limit: ALL_ROWS});
  }

  sendPushToken(token: string, contactId: Id, isActive: boolean) {
    const platform = DeviceMetrics.isIOS ? 'iOS' : 'Android';
    return this.api.post('PushNotification', {
      fields: {contact_id: contactId, token, platform, is_active: isActive},
      changesNothing: true,
    });
  }

  /** For lists that are never empty: an error doesn't count as an empty one, so the stored data is kept. */
  private getFacts<T extends SiteRecord<T> = AnyRecord>(entity: string, options: ListOptions = {}) {
    return this.api.getList<T>(entity, {...options, emptyListErrors: []});
  }
}
