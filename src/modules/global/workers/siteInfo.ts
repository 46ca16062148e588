/*
 * Puts the site's system info, components, permissions and time zone into the store, either handed
 * over together or fetched one by one. Full system info goes through `storeSystemInfo`, which also
 * updates the time zone and the data attached to crash reports and analytics. `DateUtils` holds
 * its own copy of the offset, so it has to be set again whenever the stored one changes.
 */
import {call, put, select} from '#/core/store/effects';
import {guarded} from '#/core/store/moduleSaga';
import {DateUtils} from '#/core/utils/DateUtils';
import type {AnyRecord} from '#/core/utils/values';
import {Actions as CalendarActions} from '#/modules/calendar/actions';
import {SharedSagas as MembershipsSagas} from '#/modules/memberships';
import {analytics} from '#/platform/analytics';
import {crashLog} from '#/platform/crashLog';

import {Actions} from '../actions';
import type {GlobalApi} from '../api';
import {NO_SYSTEM_INFO, type SiteFacts} from '../siteFacts';
import {Selectors} from '../slice';
import type {SystemInfo} from '../types';

/** Makes dates use the site's time zone. */
export function* applySiteOffset() {
  DateUtils.setServerOffset(yield* select(Selectors.serverTimeZoneUTCOffset));
}

/** Fetches facts about the site, its components and the user's permissions. */
export const createSiteInfo = (api: GlobalApi) => {
  function* fetchTimezoneUTCOffset(offset?: number | string) {
    // Read before the put, or the comparison below would find no change.
    const former = yield* select(Selectors.serverTimeZoneUTCOffset);
    yield* put(Actions.fetchTimezoneUtcOffsetSuccess(offset));
    // Comes after the put, because it reads the offset from the store, and before the calendar is
    // fetched, so that new entries meet the new offset.
    yield* applySiteOffset();
    // The calendar keeps its entries in the phone's time: after a change to summer time they would be an hour off.
    if (former !== (yield* select(Selectors.serverTimeZoneUTCOffset))) yield* put(CalendarActions.fetchSnapshot());
  }

  function* storeSystemInfo(system: AnyRecord) {
    yield* put(Actions.fetchSystemInfoSuccess([system]));
    yield* MembershipsSagas.fetchRenewalContributionPageUrl(system.renewal_membership_contribution_page_url);
    yield* fetchTimezoneUTCOffset(Number.parseFloat(system.time_zone_utc_offset));
    // Every field of the row is passed on, so one that the server adds shows up without a change
    // here. `String` turns null into 'null'.
    for (const [name, value] of Object.entries(system)) {
      crashLog.setAttribute(name, String(value));
      analytics.setUserProperty(name, String(value));
    }
  }

  return {
    *storeSiteFacts({components, permission, system, tabs}: SiteFacts) {
      if (components) yield* put(Actions.fetchBackendEnabledComponentsSuccess(components));
      yield* put(Actions.fetchPermissionSuccess([permission]));
      yield* storeSystemInfo(system);
      // After the permissions, which decide which tabs the user may see.
      if (tabs) yield* put(Actions.fetchOrderedTabsSuccess(tabs));
    },

    fetchTimezoneUTCOffset,

    /** Public settings include the components. For a logged-in user they have to be fetched. */
    *fetchBackendEnabledComponents(components?: string[] | Record<string, string> | null) {
      yield* guarded('getEnabledComponents ERROR', function* () {
        // An empty list counts as given and is stored; only null or undefined leads to a request.
        if (components) return yield* put(Actions.fetchBackendEnabledComponentsSuccess(components));
        const [row] = yield* call(() => api.getBackendEnabledComponents());
        // Thrown before the put, so the stored components stay as they were.
        if (!row) throw new Error('The site named no enabled components');
        yield* put(Actions.fetchBackendEnabledComponentsSuccess(row.enable_components));
      });
    },

    *fetchNewsLink(link?: string) {
      if (link) yield* put(Actions.fetchNewsLinkSuccess(link));
      else console.warn('fetchNewsLink ERROR');
    },

    *getSystemInfo() {
      const [system] = yield* call(() => api.getSystemInfo());
      // Without a row, an empty result is stored first. The error then stops the caller, so
      // `checkSystemInfo` doesn't go on to compare versions.
      if (system) return yield* storeSystemInfo(system);
      yield* put(Actions.fetchSystemInfoSuccess([]));
      throw new Error(NO_SYSTEM_INFO);
    },

    *setSystemInfo({cms, crm_version, ext_version}: SystemInfo) {
      // Stores just these three fields, and leaves offset, crash reports and analytics alone.
      yield* put(Actions.fetchSystemInfoSuccess([{cms, crm_version, ext_version}]));
    },

    *getPermission() {
      yield* put(Actions.fetchPermissionSuccess(yield* call(() => api.getPermission())));
    },

    *setPublicPermission({permissions}: {permissions: AnyRecord}) {
      yield* put(Actions.fetchPermissionSuccess([permissions]));
    },
  };
};
