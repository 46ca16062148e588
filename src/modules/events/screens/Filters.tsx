import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateTimePicker} from '#/ui-kit/dates/DateTimePicker';
import {DateTimePickerField} from '#/ui-kit/dates/DateTimePickerField';
import {CheckboxRows} from '#/ui-kit/filter/CheckboxRows';
import {FilterButonsRow} from '#/ui-kit/filter/FilterButonsRow';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {SearchField} from '#/ui-kit/inputs/SearchField';
import {ConfiguredRows} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import type {EventFilter} from '../types';

/** Narrows the list of all events by title, date and type. */
export default function Filters({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const stored = useAppSelector(({events}) => events.filter);
  const isApplied = useAppSelector(({events}) => events.useFilter);
  const eventTypes = useAppSelector(({events}) => events.eventTypes);
  const [filter, setFilter] = useState(stored);
  const {term, types, dateType} = filter;
  const change = (part: Partial<EventFilter>) => setFilter((before) => ({...before, ...part}));
  const hasCriteria = Boolean(term || types.length || !dateType || filter.startDate || filter.endDate);

  const choices = useChoices(Actions.fetchEventsDependencies());

  const refetch = () => dispatch(Actions.fetchEventsPageRequest(['all'], true));
  const apply = () => {
    dispatch(Actions.applyFilter(filter));
    refetch();
  };
  const clear = () => {
    dispatch(Actions.clearFilter());
    refetch();
  };

  const rows = {
    search: () => (
      <SearchField
        value={term}
        onChangeText={(text) => change({term: text})}
        placeholder={t('events.filter.searchPlaceholder')}
        testID="EventsFilter.term"
      />
    ),
    dateHeader: () => <ListSectionHeader title={t('events.filter.dateHeader')} />,
    date: () => (
      <View style={styles.dates}>
        <FilterButonsRow
          firstButtonTitle={t('events.filter.dateButtonActual')}
          secondButtonTitle={t('events.filter.dateButtonFiltered')}
          trigger={dateType}
          onPress={() => change(dateType ? {dateType: false} : {dateType: true, startDate: 0, endDate: 0})}
        />
        {!dateType && <DateAndTimeRange filter={filter} onChange={change} />}
      </View>
    ),
    typesHeader: () => <ListSectionHeader title={t('events.filter.typesHeader')} />,
    types: () => (
      <CheckboxRows
        options={Object.values(eventTypes)
          .sort((a, b) => Number(a.value) - Number(b.value))
          .map(({name, label}) => ({id: name, title: label}))}
        chosen={types}
        onChange={(chosen) => change({types: chosen})}
      />
    ),
  };

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria={hasCriteria}
      isApplied={isApplied}
      onApply={apply}
      onClear={clear}
      requests={[choices]}
      testID="EventsFilter"
    >
      <ConfiguredRows rows={AppConfig.events.filterList} table={rows} />
    </FilterPage>
  );
}

const DAY = 86_400_000;
/** The time that a day gets when it is chosen, so that all of its events are found. It can be changed afterwards. */
const wholeDay = {
  startDate: (day: Date) => new Date(day).setHours(0, 0, 0, 0),
  endDate: (day: Date) => new Date(day).setHours(23, 59, 59, 0),
};

type Side = 'startDate' | 'endDate';
type DateAndTimeRangeProps = {filter: EventFilter; onChange: (dates: Partial<EventFilter>) => void};

/** The period in which events take place, at least a day long. */
const DateAndTimeRange = ({filter, onChange}: DateAndTimeRangeProps) => {
  const [openPicker, setOpenPicker] = useState<{side: Side; mode: 'date' | 'time'} | null>(null);
  const {startDate, endDate} = filter;
  const titles = {
    startDate: {date: t('events.filter.startDate'), time: t('events.filter.startTime')},
    endDate: {date: t('events.filter.endDate'), time: t('events.filter.endTime')},
  };
  const isDay = (side: Side) => openPicker?.mode === 'date' && openPicker.side === side;

  return (
    <>
      {(['startDate', 'endDate'] as const).map((side) => (
        <DateTimePickerField
          key={side}
          dateTitle={titles[side].date}
          timeTitle={titles[side].time}
          date={filter[side]}
          dateFormat="L"
          timeFormat
          clearButtonFlag={filter[side]}
          onDateFieldPress={() => setOpenPicker({side, mode: 'date'})}
          onTimeFieldPress={() => setOpenPicker({side, mode: 'time'})}
          onTimeFieldClearPress={() => onChange({[side]: 0})}
          testID={`EventsFilter.${side}`}
        />
      ))}
      <DateTimePicker
        isVisible={openPicker !== null}
        title={openPicker ? titles[openPicker.side][openPicker.mode] : ''}
        mode={openPicker?.mode}
        date={openPicker && filter[openPicker.side]}
        minimumDate={isDay('endDate') && startDate ? new Date(startDate + DAY) : undefined}
        maximumDate={isDay('startDate') && endDate ? new Date(endDate - DAY) : undefined}
        onConfirm={(date) => {
          if (!openPicker) return;
          const {side, mode} = openPicker;
          const isNewDay = mode === 'date' && !filter[side];
          onChange({[side]: isNewDay ? wholeDay[side](date) : date.getTime()});
          setOpenPicker(null);
        }}
        onCancel={() => setOpenPicker(null)}
      />
    </>
  );
};

const styles = StyleSheet.create({dates: {paddingHorizontal: 16, paddingBottom: 16}});
