import {listKey} from '#/core/store/listsByContact';
import {useAppSelector} from '#/core/store/useAppSelector';

/**
 * What stands before an amount that the app writes itself: the sign with which the site writes the total. With several
 * currencies there are several totals, and a bare number is right for each.
 */
export const useCurrencySign = (): string =>
  useAppSelector(({contributions}) => {
    const totals = contributions.statisticsByContactId[listKey()]?.all_time?.total?.amount ?? [];
    if (totals.length > 1) return '';
    return totals[0]?.replace(/[\d.,\s'’-]/g, '') ?? '$';
  });
