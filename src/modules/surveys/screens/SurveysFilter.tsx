import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t, type MessageKey} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {CheckboxRows} from '#/ui-kit/filter/CheckboxRows';
import {FilterPage} from '#/ui-kit/filter/FilterPage';
import {SearchField} from '#/ui-kit/inputs/SearchField';
import {ConfiguredRows, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {PETITION_ACTIVITY_TYPE_NAME} from '../types';

/** Filters the surveys by title and type. */
export default function SurveysFilter({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const {surveysFilter, surveysTypes} = useAppSelector(({surveys}) => surveys);
  const choices = useChoices(Actions.fetchSurveysTypes());
  const [filter, setFilter] = useState(surveysFilter);
  const kinds = surveysTypes.filter(({name}) => name !== PETITION_ACTIVITY_TYPE_NAME);

  const rows: RowTable = {
    search: () => (
      <SearchField
        value={filter.title}
        onChangeText={(title) => setFilter({...filter, title})}
        placeholder={`${t('surveys.filter.searchPlaceholder')}...`}
        testID="surveys.SurveysFilter.title"
      />
    ),
    header: ({title}) => <ListSectionHeader title={t(title as MessageKey)} />,
    types: () => (
      <CheckboxRows
        options={kinds.map(({value, label}) => ({id: value, title: label}))}
        chosen={filter.activity_type_id}
        onChange={(activity_type_id) => setFilter({...filter, activity_type_id})}
      />
    ),
  };

  return (
    <FilterPage
      componentId={componentId}
      hasCriteria
      onApply={() => {
        dispatch(Actions.applySurveyFilter({...filter, title: filter.title.trim()}));
        dispatch(Actions.fetchSurveysList());
      }}
      onClear={() => {
        dispatch(Actions.clearSurveyFilter());
        dispatch(Actions.fetchSurveysList());
      }}
      requests={[choices]}
      testID="surveys.SurveysFilter"
    >
      <ConfiguredRows rows={AppConfig.surveys.filterList} table={rows} />
    </FilterPage>
  );
}
