import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {toPlainText} from '#/core/utils/htmlText';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {RingChart} from '#/ui-kit/charts/RingChart';
import {MoreParticipantsRow} from '#/ui-kit/contact/MoreParticipantsRow';
import {Container} from '#/ui-kit/Container';
import type {ConfiguredRow, RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {useRecord} from '#/ui-kit/record/useRecord';
import {DescRow} from '#/ui-kit/rows/DescRow';
import {RetryRow} from '#/ui-kit/rows/RetryRow';
import {TitleRow} from '#/ui-kit/rows/TitleRow';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {Text} from '#/ui-kit/Text';

import {Actions} from '../actions';
import {InterviewerField} from '../components/InterviewerField';
import {useHasPartInCampaigns} from '../permissions';
import {respondentStatistics} from '../respondentStatistics';
import {respondentsList, Selectors} from '../slice';
import type {OpenSurvey} from '../types';

/** Whether the survey has questions, fields for personal data and results to choose from. Interviews need all three. */
const isConfigured = ({survey, profileData, surveyResultStatuses}: OpenSurvey) =>
  survey.length > 0 && profileData.length > 0 && surveyResultStatuses.length > 0;

/** A survey's instructions and statistics. */
export default function SurveyDetails(props: ScreenProps & {surveyId: Id}) {
  const {componentId, surveyId} = props;
  const dispatch = useDispatch();
  const userId = useAppSelector(AuthSelectors.userId);
  const isAdmin = usePermission(AppConfig.surveys.permissions.ADMIN);
  const hasPart = useHasPartInCampaigns();
  const interviewerId = useAppSelector(({surveys}) => surveys.interviewerId);

  // Each survey opens with all of the user's own respondents. Reset before the requests below, which depend on it.
  const begin = useEffectEvent(() => {
    dispatch(Actions.clearFilter());
    dispatch(Actions.setInterviewer(userId));
  });
  useEffect(() => begin(), []);

  const readRespondents = () => dispatch(Actions.fetchSurveyRespondents(surveyId));
  const page = useRecord({
    ...props,
    stored: useAppSelector(Selectors.survey(surveyId)),
    read: () => Actions.fetchSurvey(surveyId),
    readMore: () => {
      if (hasPart) readRespondents();
      if (isAdmin) dispatch(Actions.fetchSurveyInterviewers(surveyId));
    },
  });

  if (page.record && !isConfigured(page.record)) {
    return (
      <Container safeArea centerVertical>
        <EmptyScreenState svg="noNotes" title={t('surveys.surveyDetails.notConfiguredSurvey')} />
      </Container>
    );
  }

  const table = ({surveyDetails, surveyResultStatuses}: OpenSurvey): RowTable => {
    const {title, activity_type_id, instructions, short_instructions: summary} = surveyDetails;
    return {
      title: () => (
        <>
          <TitleRow title={title} />
          <SurveyType typeId={activity_type_id} />
        </>
      ),
      instructions: () =>
        !!summary && (
          <>
            <ListSectionHeader title={t('surveys.surveyDetails.instruction')} />
            <DescRow
              summary={toPlainText(summary)}
              description={instructions}
              onPress={() =>
                void NavigationService.pushScreen(componentId, 'global.DescriptionScreen', {
                  passProps: {
                    mainTitle: t('surveys.surveyDetails.instructionsTitle'),
                    description: instructions,
                    title,
                  },
                })
              }
            />
          </>
        ),
      statistic: () => <ListSectionHeader title={t('surveys.surveyDetails.statistic')} />,
      interviewer: () => (
        <InterviewerField
          title={t('surveys.surveyDetails.interviewer')}
          selectedId={interviewerId}
          selectOnlyInterviewersWithRespondents
          onEditInterviewer={(id) => dispatch(Actions.setInterviewer(id, surveyId))}
        />
      ),
      respondents: () => (
        <Respondents
          resultStatuses={surveyResultStatuses}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'surveys.SurveyRespondents', {passProps: {surveyId}})
          }
          onRetryPress={readRespondents}
        />
      ),
    };
  };
  return (
    <RecordPage
      page={page}
      rows={hasPart ? [...ROWS, ...STATISTIC_ROWS] : ROWS}
      table={table}
      testID="surveys.SurveyDetails"
    />
  );
}

const ROWS: ConfiguredRow[] = [{type: 'title'}, {type: 'instructions'}];
const STATISTIC_ROWS: ConfiguredRow[] = [
  {type: 'statistic'},
  {type: 'interviewer'},
  {type: 'separator'},
  {type: 'respondents'},
];

const SurveyType = ({typeId}: {typeId?: Id}) => {
  const type = useAppSelector(Selectors.typeLabel(typeId));
  return type ? <Text style={styles.type}>{type}</Text> : null;
};

type RespondentsProps = {
  resultStatuses: OpenSurvey['surveyResultStatuses'];
  onPress: () => void;
  onRetryPress: () => void;
};

/** The interviewer's respondents, with the number of interviews and a chart of their results. */
const Respondents = ({resultStatuses, onPress, onRetryPress}: RespondentsProps) => {
  const {ids, isFetching, hasFailed} = useList(respondentsList);
  const respondents = useAppSelector(({surveys}) => surveys.respondents);
  if (!ids.length && isFetching) return <ActivityIndicator style={styles.waiting} />;
  const {slices, interviewed} = respondentStatistics(
    ids.map((id) => respondents[id]),
    resultStatuses,
  );
  const retry = hasFailed && <RetryRow onPress={onRetryPress} />;
  // After a failure, an empty list doesn't mean that there are no respondents.
  if (!ids.length && retry) return retry;
  return (
    <View>
      {retry}
      <MoreParticipantsRow
        rowWithImage
        ids={ids}
        participants={respondents}
        customCounter={
          ids.length
            ? t('surveys.surveyDetails.interviewed', {interviewed, count: ids.length})
            : t('surveys.surveyDetails.empty')
        }
        onRowPress={onPress}
        testID="SurveyDetails.respondents"
      />
      {slices.length > 0 && (
        <>
          <ListItemSeparator />
          <RingChart slices={slices} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  type: {marginTop: -8, paddingHorizontal: 16, paddingBottom: 12, fontSize: 14, color: AppConfig.colors.subtitle},
  waiting: {alignSelf: 'center', marginVertical: 24},
});
