import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {useWindowSize} from '#/platform/device';

const MIN_TIPS_HEIGHT = 500;

export const useLoginHeights = () => {
  /** The page is as high as the screen. */
  const page = useWindowSize().height - (DeviceMetrics.isAndroid ? 20 : 0);
  /** 0.35 times the height of the part below it. */
  const header = (page * 0.35) / 1.35;
  /** On small screens the header is lower, to leave room for the tips of the first visit. */
  const headerWithTips = page < 680 ? 96 : header;
  return {page, header, headerWithTips, tips: Math.max(MIN_TIPS_HEIGHT, page - headerWithTips)};
};
