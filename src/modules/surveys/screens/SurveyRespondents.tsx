import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear, usePageClosed} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Button} from '#/ui-kit/buttons/Button';
import {Container} from '#/ui-kit/Container';
import {toggled} from '#/ui-kit/filter/Checklist';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';
import {filterButton, iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {RESPONDENT_ROW_HEIGHT, RespondentRow, type RespondentRowProps} from '../components/RespondentRow';
import {useInterviewersRefetch} from '../components/useInterviewersRefetch';
import {useRespondentsBar} from '../components/useRespondentsBar';
import {useStatusChange} from '../components/useStatusChange';
import {useRespondentPermissions} from '../permissions';
import {respondentsList, Selectors} from '../slice';
import type {Respondent} from '../types';

/** Whether a respondent can be released or marked for the vote, which is only possible before the interview. */
const isOpen = (respondent?: Respondent) => respondent?.survey_status === 'Reserved';

/** An interviewer's respondents. A long press starts a selection. */
export default function SurveyRespondents({componentId, surveyId}: ScreenProps & {surveyId: Id}) {
  const dispatch = useDispatch();
  const list = useList(respondentsList);
  const {respondents, filter, interviewerId} = useAppSelector(Selectors.state);
  const countFilters = countCriteria(filter);
  const {canReserve, canRelease, canGoTV} = useRespondentPermissions();
  const canChange = canRelease || canGoTV;
  const {isChanging, change} = useStatusChange(surveyId);
  const openRespondent = useOpenRespondent(componentId, surveyId);
  const [ticked, setChosen] = useState<string[]>();
  // Some may have been interviewed by others since they were selected.
  const chosen = ticked?.filter((id) => isOpen(respondents[id]));

  const read = () => void dispatch(Actions.fetchSurveyRespondents(surveyId));
  // For the filter.
  useFirstAppear(() => dispatch(ContactsActions.fetchContactTypesForFilters()));
  useInterviewersRefetch(componentId, surveyId);
  // The survey's page below counts everybody in this list.
  usePageClosed(() => {
    if (!countFilters) return;
    dispatch(Actions.clearFilter());
    read();
  });

  const openFilter = () => void NavigationService.showModal('surveys.RespondentsFilter', {passProps: {surveyId}});
  const reserve = () =>
    void NavigationService.showModal('surveys.AddRespondent', {passProps: {surveyId, interviewerId}});
  useRespondentsBar(componentId, {
    chosen,
    setChosen,
    selectable: list.ids.filter((id) => isOpen(respondents[id])),
    rightButtons: [
      filterButton('SurveyRespondents.filterButton', openFilter, countFilters),
      ...(canReserve ? [iconButton('AddItemNavBarButton', 'SurveyRespondents.addButton', reserve)] : []),
    ],
  });

  const renderRow = (id: string) => {
    const isSelectable = isOpen(respondents[id]);
    const beginChoice = () => setChosen([...new Set([...(chosen ?? []), ...(isSelectable ? [id] : [])])]);
    return (
      <RowOfRespondent
        id={id}
        surveyId={surveyId}
        choice={chosen && {isChosen: !isSelectable || chosen.includes(id), isOpen: isSelectable}}
        onPress={() => (chosen ? setChosen(toggled(chosen, id)) : openRespondent(respondents[id]))}
        onLongPress={canChange ? beginChoice : undefined}
      />
    );
  };
  const changeButton = (status: 'release' | 'gotv') => (
    <Button
      title={t(`surveys.respondent.${status}`)}
      titleStyle={styles.link}
      onPress={() => chosen && change(status, chosen, {onDone: () => setChosen(undefined)})}
      testID={`SurveyRespondents.${status}`}
    />
  );

  return (
    <Container safeArea>
      <View style={styles.list}>
        <ListScreen
          testID="surveys.SurveyRespondents"
          {...list}
          isLastPage
          renderRow={renderRow}
          rowHeight={RESPONDENT_ROW_HEIGHT}
          fetchPage={read}
          refetch={read}
          refetchesAfterWrites
          choice={interviewerId + JSON.stringify(filter)}
          onChangeCriteria={countFilters ? openFilter : undefined}
          empty={
            <EmptyScreenState svg="searchEmpty" title={t('surveys.reservedRespondents.empty')} onRetryPress={read} />
          }
        />
      </View>
      {!!chosen?.length && (
        <>
          <ListItemSeparator kind="long" />
          <View style={styles.bar}>
            {canRelease && changeButton('release')}
            {canGoTV && changeButton('gotv')}
          </View>
        </>
      )}
      <SubmitOverlay active={isChanging} />
    </Container>
  );
}

/** Opens the respondent's page or, for users who may not view profiles, the interview itself. */
const useOpenRespondent = (componentId: PageId, surveyId: Id) => {
  const survey = useAppSelector(Selectors.survey(surveyId));
  const {canViewProfile} = useRespondentPermissions();
  return (respondent: Respondent) => {
    const {contact_id: contactId, display_name, survey_status} = respondent;
    if (canViewProfile) {
      void NavigationService.pushScreen(componentId, 'surveys.SurveyRespondent', {passProps: {surveyId, contactId}});
      return;
    }
    void NavigationService.pushScreen(componentId, 'surveys.Survey', {
      passProps: {
        surveyId,
        contactId,
        display_name,
        title: survey?.surveyDetails.title,
        completed: survey_status === 'Interviewed',
      },
    });
  };
};

type RowOfRespondentProps = Omit<RespondentRowProps, 'respondent' | 'result'> & {id: string; surveyId: Id};

const RowOfRespondent = ({id, surveyId, ...row}: RowOfRespondentProps) => {
  const respondent = useAppSelector(Selectors.surveyRespondent(id));
  const statuses = useAppSelector(Selectors.survey(surveyId))?.surveyResultStatuses ?? [];
  if (!respondent) return null;
  const result = statuses.find(({name}) => name === respondent.result)?.label ?? respondent.result;
  return <RespondentRow {...row} respondent={respondent} result={result} />;
};

const styles = StyleSheet.create({
  list: {flex: 1},
  bar: {flexDirection: 'row', justifyContent: 'space-around'},
  link: {fontSize: 16, color: AppConfig.colors.link},
});
