import {listKey} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';

/**
 * What stands before an amount that the app writes itself: the sign with which the site writes the total. While there is
 * none, or one for each of several currencies, a bare number is right.
 */
export const useCurrencySign = (): string =>
  useAppSelector(({contributions}) => {
    const totals = contributions.statisticsByContactId[listKey()]?.all_time?.total?.amount ?? [];
    return totals.length === 1 ? totals[0].replace(/[\d.,\s'’-]/g, '') : '';
  });
