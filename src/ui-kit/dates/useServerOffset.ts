import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';

/** Returns the site's offset from UTC in hours, or the phone's as long as it is unknown. 0 is a valid offset. */
export const useServerOffset = (): number => {
  const offset = parseFloat(String(useAppSelector(({global}) => global.serverTimeZoneUTCOffset)));
  return Number.isNaN(offset) ? DateUtils.getDeviceTimezoneOffset() : offset;
};
