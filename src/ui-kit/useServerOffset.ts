import {useSelector} from 'react-redux';

import {DateUtils} from '#/core/utils/DateUtils';

/** The slice belongs to a module, which the kit doesn't know. */
type State = {global?: {serverTimeZoneUTCOffset?: number | string | null}};

/** The site's offset from UTC in hours; the phone's while the site hasn't told its own. 0 is a site on UTC. */
export const useServerOffset = (): number => {
  const offset = parseFloat(String(useSelector(({global}: State) => global?.serverTimeZoneUTCOffset)));
  return Number.isNaN(offset) ? DateUtils.getDeviceTimezoneOffset() : offset;
};
