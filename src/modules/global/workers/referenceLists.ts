import {call, put, select} from 'typed-redux-saga/macro';

import {guarded} from '#/core/store/moduleSaga';
import type {AnyRecord, Id} from '#/core/utils/values';

import {Actions} from '../actions';
import type {GlobalApi} from '../api';
import {Selectors} from '../slice';

const hasUnknown = (values: unknown[], known: unknown[]) => {
  const names = new Set(known.map(String));
  return values.some((value) => !names.has(String(value)));
};

/** The lists that contact forms choose from. They are read again when a record refers to an entry they lack. */
export const createReferenceLists = (api: GlobalApi) => ({
  *fetchAddressTypesRequest(addresses: AnyRecord[] = [], isForced = false) {
    const known = yield* select(Selectors.addressTypesIds);
    const used = addresses.flatMap(({location_type_id}) => location_type_id ?? []);
    if (!isForced && known.length && !hasUnknown(used, known)) return;
    yield* guarded('FETCH ADDRESS TYPES ERROR', function* () {
      yield* put(Actions.fetchAddressTypesSuccess(yield* call(() => api.getLocationTypes())));
    });
  },

  *checkFetchWebsiteTypes(websites: AnyRecord[] = []) {
    const known = Object.keys(yield* select(Selectors.websiteTypes));
    const used = websites.flatMap((website) => website['website_type_id.value'] ?? []);
    if (known.length && !hasUnknown(used, known)) return;
    yield* put(Actions.fetchWebsiteTypesSuccess(yield* call(() => api.getWebsiteTypes())));
  },

  *checkFetchPhoneTypes(phones: AnyRecord[] = []) {
    const known = Object.keys(yield* select(Selectors.phoneTypes));
    const used = phones.flatMap(({phone_type_id}) => phone_type_id ?? []);
    if (known.length && !hasUnknown(used, known)) return;
    yield* put(Actions.fetchPhoneTypesSuccess(yield* call(() => api.getPhoneTypes())));
  },

  *fetchCountriesRequest() {
    yield* guarded('FETCH COUNTRIES ERROR', function* () {
      yield* put(Actions.fetchCountriesSuccess(yield* call(() => api.getCountries())));
    });
  },

  *fetchStateProvinceRequest({countryId}: {countryId: Id}) {
    yield* guarded('FETCH STATE_PROVINCE ERROR', function* () {
      const provinces = yield* call(() => api.getStateProvince(countryId));
      yield* put(Actions.fetchStateProvinceSuccess(countryId, provinces));
    });
  },
});
