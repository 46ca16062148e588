import {select} from 'typed-redux-saga';

import {DateUtils} from '#/core/utils/DateUtils';

import {Selectors} from '../slice';

/** Dates follow the site's own clock as soon as it is known. */
export function* tellSiteOffset() {
  DateUtils.setServerOffset(yield* select(Selectors.serverTimeZoneUTCOffset));
}

export const forgetSiteOffset = () => DateUtils.setServerOffset(undefined);
