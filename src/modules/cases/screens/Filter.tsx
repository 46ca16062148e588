import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {CheckboxRows} from '#/ui-kit/filter/CheckboxRows';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {DateRange} from '#/ui-kit/filter/DateRange';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {SearchField} from '#/ui-kit/inputs/SearchField';
import {ConfiguredRows, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {CaseFilter} from '../types';

/** Filters the user's cases or, for the dashboard, all cases: by title, client, start, status and type. */
export default function Filter({componentId, isDashboard = false}: ScreenProps & {isDashboard?: boolean}) {
  const dispatch = useDispatch();
  const stored = useAppSelector(Selectors.filter(isDashboard));
  const isApplied = useAppSelector(Selectors.isFiltered(isDashboard));
  const {caseTypes, caseStatuses} = useAppSelector(({cases}) => cases);
  const choices = useChoices(Actions.fetchCaseDependencies());
  const [draft, setDraft] = useState(stored);
  const change = (part: Partial<CaseFilter>) => setDraft((before) => ({...before, ...part}));
  const filter = {...draft, term: draft.term.trim(), ...(isDashboard && {display_name: draft.display_name?.trim()})};

  const readList = () => {
    dispatch(Actions.fetchCasesPageRequest(true, isDashboard));
    if (isDashboard) dispatch(Actions.fetchCasesStatistics());
  };

  const rows: RowTable = {
    header: ({title}) => <ListSectionHeader title={t(title as MessageKey)} />,
    search: ({name, placeholder}) => {
      const field = name as 'term' | 'display_name';
      return (
        <SearchField
          value={draft[field]}
          onChangeText={(text) => change({[field]: text})}
          placeholder={t(placeholder as MessageKey)}
          testID={`cases.Filter.${field}`}
        />
      );
    },
    date: () => (
      <View style={styles.dates}>
        <DateRange
          start={draft.dateFilter.startDate}
          end={draft.dateFilter.endDate}
          onChange={({start, end}) => change({dateFilter: {startDate: start, endDate: end}})}
          testID="cases.Filter.dates"
        />
      </View>
    ),
    statuses: () => (
      <CheckboxRows
        options={caseStatuses.map(({value, label}) => ({id: value, title: label}))}
        chosen={draft.status}
        onChange={(status) => change({status})}
      />
    ),
    types: () => <CheckboxRows options={caseTypes} chosen={draft.types} onChange={(types) => change({types})} />,
  };

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={countCriteria(filter) > 0}
      isApplied={isApplied}
      onApply={() => {
        dispatch(Actions.applyFilter(filter, isDashboard));
        readList();
      }}
      onClear={() => {
        dispatch(Actions.clearFilter(isDashboard));
        readList();
      }}
      requests={[choices]}
      testID="cases.Filter"
    >
      <ConfiguredRows
        rows={isDashboard ? AppConfig.cases.filterListForDashboard : AppConfig.cases.filterList}
        table={rows}
      />
    </FilterPage>
  );
}

const styles = StyleSheet.create({dates: {paddingHorizontal: 16, paddingBottom: 16}});
