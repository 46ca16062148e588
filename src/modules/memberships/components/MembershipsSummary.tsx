import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {sameId} from '#/core/utils/values';
import {LineChart} from '#/ui-kit/charts/LineChart';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {Summary} from '#/ui-kit/lists/Summary';
import {useFetchState} from '#/ui-kit/status/useFetchState';

import {Actions} from '../actions';
import type {MembershipFilter} from '../types';

type MembershipsSummaryProps = {
  /** Filters the list below by the type or status that was pressed. */
  onNarrow: (part: Partial<MembershipFilter>) => void;
};

/** The numbers of current, new and renewed memberships, and a chart of each type over time. */
export const MembershipsSummary = ({onNarrow}: MembershipsSummaryProps) => {
  const {statistics, filter, membershipsTypes, membershipsStatuses} = useAppSelector(({memberships}) => memberships);
  const chosen = membershipsTypes.filter(({id}) => filter.memberships_types.some((type) => sameId(type, id)));
  const isPart = chosen.length > 0 && chosen.length < membershipsTypes.length;
  const types = isPart
    ? chosen.map(({id, name}) => ({text: name, onPress: () => onNarrow({memberships_types: [id]})}))
    : [{text: t('surveys.interviewer.selectAll')}];

  /** Returns the cell for one of the numbers. The status that it belongs to is found by the site's label. */
  const count = (number: 'current' | 'new' | 'renew', label: string) => {
    const status = membershipsStatuses.find((stored) => stored.label === label);
    return {
      caption: t(`memberships.membershipStatistics.${number}`),
      values: [
        {text: statistics[number] ?? '', onPress: status && (() => onNarrow({memberships_statuses: [status.id]}))},
      ],
    };
  };

  const series = QuilleryUtils.prepareDataForMembershipChart(statistics.chart_bar ?? {}, membershipsTypes);
  const hasChart = series.some(({data}) => data.some((value) => value !== 0));
  return (
    <Summary
      testID="MembershipsSummary"
      request={useFetchState(Actions.fetchMembershipsStatistics())}
      days={filter.dateFilter}
      cells={[
        {caption: t('memberships.membershipStatistics.type'), values: types},
        count('current', 'Current'),
        count('new', 'New'),
        count('renew', 'Renew'),
      ]}
    >
      {hasChart && (
        <>
          <ListSectionHeader title={t('memberships.membershipsScreen.chartTitle')} />
          <LineChart data={series} dates={series[0].date} period={statistics.period} />
        </>
      )}
    </Summary>
  );
};
