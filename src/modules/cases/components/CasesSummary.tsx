import {t} from '#/core/i18n/t';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {RingChart} from '#/ui-kit/charts/RingChart';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {Summary} from '#/ui-kit/lists/Summary';
import {useFetchState} from '#/ui-kit/status/useFetchState';

import {Actions} from '../actions';
import type {CaseStatistic, CaseType} from '../types';

type CasesSummaryProps = {
  statistics: CaseStatistic[];
  /** The case types that are counted; empty for all. */
  types: CaseType[];
  onTypePress: (typeId: Id) => void;
  /** Called with the status' value. */
  onStatusPress: (status: Id) => void;
};

/** The number of cases with each status, with a chart. */
export const CasesSummary = ({statistics, types, onTypePress, onStatusPress}: CasesSummaryProps) => {
  const counted = QuilleryUtils.prepareDataForCasesDashboard(statistics);
  const typeLinks = types.map(({id, title}) => ({text: title, onPress: () => onTypePress(id)}));
  return (
    <Summary
      testID="CasesSummary"
      request={useFetchState(Actions.fetchCasesStatistics())}
      cells={[
        {caption: 'Type', values: typeLinks.length ? typeLinks : [{text: 'All'}]},
        ...counted.map(({id, label, amount}) => ({
          caption: label,
          values: [{text: amount, onPress: () => onStatusPress(id)}],
        })),
      ]}
    >
      {counted.length > 0 && (
        <>
          <ListSectionHeader title={t('cases.casesDashboard.dashboardChart')} />
          <RingChart slices={counted} />
        </>
      )}
    </Summary>
  );
};
