import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {filterButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {Selectors, surveysList} from '../slice';

const openFilter = () => void NavigationService.showModal('surveys.SurveysFilter');

/** The list of active surveys. */
export default function Surveys(props: ScreenProps) {
  const {componentId} = props;
  const dispatch = useDispatch();
  const filter = useAppSelector(({surveys}) => surveys.surveysFilter);
  const countFilters = countCriteria(filter);

  useFeatureBar(props, {
    title: t('surveys.surveysScreen.screenTitle'),
    name: 'surveys',
    rightButtons: [filterButton('surveys.filterButton', openFilter, countFilters)],
  });

  const read = () => {
    dispatch(Actions.fetchSurveysTypes());
    dispatch(Actions.fetchSurveysList());
  };
  useFirstAppear(read);

  return (
    <ListScreen
      testID="surveys.Surveys"
      {...useList(surveysList)}
      isLastPage
      renderRow={(id) => (
        <SurveyRow
          id={id}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'surveys.SurveyDetails', {passProps: {surveyId: id}})
          }
        />
      )}
      fetchPage={read}
      refetch={read}
      onChangeCriteria={countFilters ? openFilter : undefined}
      empty={<EmptyScreenState svg="searchEmpty" title={t('surveys.noData.message')} onRetryPress={read} />}
    />
  );
}

const SurveyRow = ({id, onPress}: {id: string; onPress: () => void}) => {
  const survey = useAppSelector(({surveys}) => surveys.surveys[id]);
  const type = useAppSelector(Selectors.typeLabel(survey?.activity_type_id));
  return <ArrowRow title={survey?.title} subtitle={type} onPress={onPress} testID={`SurveyRow.${id}`} />;
};
