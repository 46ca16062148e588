/*
 * Loads the option lists of contact forms through the API and hands each result to a store action.
 * The fetchers in `lists` are returned as they are, next to three generators that decide first:
 * they compare the type ids used in the given records with the ids in the store, and fetch if the
 * store has none or lacks one.
 */
import {select} from '#/core/store/effects';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {guarded} from '#/core/store/moduleSaga';
import type {AnyRecord, Id} from '#/core/utils/values';

import {Actions} from '../actions';
import type {GlobalApi} from '../api';
import {Selectors} from '../slice';

const hasUnknown = (values: unknown[], known: unknown[]) => {
  // Compared as text, since `Object.keys` yields strings while a record may hold a number: with
  // '1' and '2' known, 2 is found and 3 is unknown. Without values the result is false.
  const names = new Set(known.map(String));
  return values.some((value) => !names.has(String(value)));
};

/** Fetches the options of contact forms, and again when a record refers to an unknown one. */
export const createReferenceLists = (api: GlobalApi) => {
  const lists = {
    fetchAddressTypes: fetchAndStore(() => api.getLocationTypes(), Actions.fetchAddressTypesSuccess),
    fetchWebsiteTypes: fetchAndStore(() => api.getWebsiteTypes(), Actions.fetchWebsiteTypesSuccess),
    fetchPhoneTypes: fetchAndStore(() => api.getPhoneTypes(), Actions.fetchPhoneTypesSuccess),
    fetchCountriesRequest: fetchAndStore(() => api.getCountries(), Actions.fetchCountriesSuccess),
    fetchStateProvinceRequest: fetchAndStore(
      ({countryId}: {countryId: Id}) => api.getStateProvince(countryId),
      (provinces, {countryId}) => Actions.fetchStateProvinceSuccess(countryId, provinces),
    ),
  };

  return {
    ...lists,

    *fetchAddressTypesRequest(addresses: AnyRecord[] = [], isForced = false) {
      const known = yield* select(Selectors.addressTypesIds);
      // A null or missing id drops out here, so a record without a type causes no request.
      const used = addresses.flatMap(({location_type_id}) => location_type_id ?? []);
      if (!isForced && known.length && !hasUnknown(used, known)) return;
      yield* guarded('FETCH ADDRESS TYPES ERROR', () => lists.fetchAddressTypes({}));
    },

    *checkFetchWebsiteTypes(websites: AnyRecord[] = []) {
      const known = Object.keys(yield* select(Selectors.websiteTypes));
      // The dot is part of the property's name, not a path into a nested object.
      const used = websites.flatMap((website) => website['website_type_id.value'] ?? []);
      if (!known.length || hasUnknown(used, known)) yield* lists.fetchWebsiteTypes({});
    },

    *checkFetchPhoneTypes(phones: AnyRecord[] = []) {
      const known = Object.keys(yield* select(Selectors.phoneTypes));
      const used = phones.flatMap(({phone_type_id}) => phone_type_id ?? []);
      if (!known.length || hasUnknown(used, known)) yield* lists.fetchPhoneTypes({});
    },
  };
};
