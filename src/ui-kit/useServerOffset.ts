import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';

/** The site's offset from UTC in hours; the phone's while the site hasn't told its own. 0 is a site on UTC. */
export const useServerOffset = (): number => {
  const offset = parseFloat(String(useAppSelector(({global}) => global.serverTimeZoneUTCOffset)));
  return Number.isNaN(offset) ? DateUtils.getDeviceTimezoneOffset() : offset;
};
