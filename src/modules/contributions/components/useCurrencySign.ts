import {listKey} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';

/**
 * Returns the currency sign for amounts that the app formats itself, taken from the site's total. It is empty if there
 * is no total, or one for each of several currencies.
 */
export const useCurrencySign = (): string =>
  useAppSelector(({contributions}) => {
    const totals = contributions.statisticsByContactId[listKey()]?.all_time?.total?.amount ?? [];
    return totals.length === 1 ? totals[0].replace(/[\d.,\s'’-]/g, '') : '';
  });
