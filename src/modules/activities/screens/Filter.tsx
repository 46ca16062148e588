import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {compareTexts} from '#/core/i18n/catalogue';
import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {CheckboxRows} from '#/ui-kit/filter/CheckboxRows';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {DateRange} from '#/ui-kit/filter/DateRange';
import {FilterButonsRow} from '#/ui-kit/filter/FilterButonsRow';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';
import {SearchField} from '#/ui-kit/inputs/SearchField';
import {ConfiguredRows, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {ActivityFilter, ActivityRole} from '../types';

/** Narrows the activities list by title, dates, status, the user's role and type. */
export default function Filter({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const stored = useAppSelector(Selectors.filter);
  const useFilter = useAppSelector(({activities}) => activities.useFilter);
  const {all: types = []} = useAppSelector(Selectors.activityTypes);
  const statuses = Object.values(useAppSelector(Selectors.activityStatuses));
  const choices = useChoices(Actions.fetchActivityDependencies());
  const [draft, setDraft] = useState(stored);
  const change = (part: Partial<ActivityFilter>) => setDraft((before) => ({...before, ...part}));

  const roles = (Object.keys(draft.roles) as ActivityRole[])
    .map((role) => ({role, title: t(`activities.filter.roles.${role}`)}))
    .sort((a, b) => compareTexts(a.title, b.title));

  const rows: RowTable = {
    header: ({title}) => <ListSectionHeader title={t(title as MessageKey)} />,
    search: () => (
      <SearchField
        value={draft.term}
        onChangeText={(term) => change({term})}
        placeholder={t('activities.filter.searchPlaceholder')}
        testID="activities.Filter.term"
      />
    ),
    date: () => (
      <View style={styles.fields}>
        <DateRange
          start={draft.startDate}
          end={draft.endDate}
          onChange={({start, end}) => change({startDate: start, endDate: end})}
          testID="activities.Filter.dates"
        />
      </View>
    ),
    statuses: () => (
      <>
        <View style={styles.fields}>
          <FilterButonsRow
            firstButtonTitle={t('activities.filter.statusButtonActive')}
            secondButtonTitle={t('activities.filter.statusButtonAll')}
            trigger={draft.statusActive}
            onPress={() => change({statusActive: !draft.statusActive, statuses: []})}
          />
        </View>
        {!draft.statusActive && (
          <CheckboxRows
            options={statuses.map(({value, label}) => ({id: value, title: label}))}
            chosen={draft.statuses}
            onChange={(chosen) => change({statuses: chosen})}
          />
        )}
      </>
    ),
    roles: () =>
      roles.map(({role, title}) => (
        <CheckboxRow
          key={role}
          id={role}
          title={title}
          checked={draft.roles[role]}
          onPress={() => change({roles: {...draft.roles, [role]: !draft.roles[role]}})}
        />
      )),
    types: () => (
      <CheckboxRows
        options={types.map(({name, label}) => ({id: name, title: label}))}
        chosen={draft.types}
        onChange={(chosen) => change({types: chosen})}
      />
    ),
  };

  const readList = () => dispatch(Actions.fetchActivitiesPageRequest(true));
  return (
    <FilterPage
      componentId={componentId}
      // Hiding completed and cancelled activities is the default, and so no criterion.
      hasCriteria={countCriteria({...draft, statusActive: false}) > 0}
      requests={[choices]}
      onApply={() => {
        if (!useFilter && draft === stored) return;
        dispatch(Actions.applyFilter({...draft, term: draft.term.trim()}));
        readList();
      }}
      onClear={() => {
        dispatch(Actions.clearFilter());
        readList();
      }}
      testID="activities.Filter"
    >
      <ConfiguredRows rows={AppConfig.activities.filterList} table={rows} />
    </FilterPage>
  );
}

const styles = StyleSheet.create({fields: {paddingHorizontal: 16, paddingBottom: 16}});
