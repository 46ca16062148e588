import {t} from '#/core/i18n/t';
import {listKey} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {BarChart} from '#/ui-kit/charts/BarChart';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {Summary} from '#/ui-kit/lists/Summary';
import {useFetchState} from '#/ui-kit/status/useFetchState';

import {Actions} from '../actions';
import {Selectors} from '../slice';

/** Totals and averages by currency and, for everybody's contributions, a chart by period. */
export const ContributionsSummary = ({contactId}: {contactId?: Id}) => {
  const statistics = useAppSelector(({contributions}) => contributions.statisticsByContactId[listKey(contactId)]);
  const filter = useAppSelector((state) => Selectors.filterOf(contactId)(state).filter);
  const {all_time: allTime, chart_bar, period = ''} = statistics ?? {};
  const {amount, avg, count} = allTime?.total ?? {};
  // Instead of a list, a site may send an object or, without completed contributions, null.
  const periods = Object.values(chart_bar ?? []).map((one) => ({...one, amounts: Object.values(one.amounts ?? [])}));
  const toValues = (texts?: string[] | null) => Object.values(texts ?? []).map((text) => ({text}));
  const hasChart = !contactId && periods.length > 1 && periods.some(({amounts}) => amounts.length > 0);

  return (
    <Summary
      testID="ContributionsSummary"
      request={useFetchState(Actions.fetchContributionsStatistics(contactId))}
      days={filter.dateFilter}
      cells={
        allTime
          ? [
              {caption: t('contributions.contributionsScreen.header.amount'), values: toValues(amount)},
              {caption: t('contributions.contributionsScreen.header.avgAmount'), values: toValues(avg)},
            ]
          : []
      }
      total={allTime && {caption: t('contributions.contributionsScreen.header.completed'), value: count ?? 0}}
    >
      {hasChart && (
        <>
          <ListSectionHeader title={t('contributions.contributionsScreen.contributionsChart')} />
          <BarChart data={periods} period={period} />
        </>
      )}
    </Summary>
  );
};
