import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {useWindowSize} from '#/platform/device';

const LEAST_TIPS = 500;

export const useLoginHeights = () => {
  /** The login fills the screen. */
  const page = useWindowSize().height - (DeviceMetrics.isAndroid ? 20 : 0);
  /** 0.35 for every 1 that stands below. */
  const header = (page * 0.35) / 1.35;
  /** On a low phone the first visit's tips need room that the logo can spare. */
  const headerWithTips = page < 680 ? 96 : header;
  return {page, header, headerWithTips, tips: Math.max(LEAST_TIPS, page - headerWithTips)};
};
