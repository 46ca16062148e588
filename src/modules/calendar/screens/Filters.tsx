import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {compareTexts} from '#/core/i18n/catalogue';
import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';
import {ConfiguredRows} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';

import {Actions} from '../actions';
import {Selectors} from '../slice';
import type {CalendarFilter} from '../types';

/** Chooses which kinds of entries the calendar shows. */
export default function Filters({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const stored = useAppSelector(Selectors.filter);
  const isApplied = useAppSelector(({calendar}) => calendar.useFilter);
  const [filter, setFilter] = useState(stored);

  const kinds = (Object.keys(filter) as (keyof CalendarFilter)[])
    .map((kind) => ({kind, title: t(`calendar.filter.${kind}`)}))
    .sort((a, b) => compareTexts(a.title, b.title));

  return (
    <View style={styles.page} testID="calendar.Filter.Container">
      <FilterPage
        componentId={componentId}
        hasCriteria={countCriteria(filter) > 0}
        isApplied={isApplied}
        onApply={() => dispatch(Actions.applyFilter(filter))}
        onClear={() => dispatch(Actions.clearFilter())}
        testID="CalendarFilter"
      >
        <ConfiguredRows
          rows={AppConfig.calendar.filterUI}
          table={{
            header: ({title}) => <ListSectionHeader title={t(title as MessageKey)} />,
            types: () =>
              kinds.map(({kind, title}) => (
                <CheckboxRow
                  key={kind}
                  id={kind}
                  title={title}
                  checked={filter[kind]}
                  onPress={() => setFilter({...filter, [kind]: !filter[kind]})}
                />
              )),
          }}
        />
      </FilterPage>
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
