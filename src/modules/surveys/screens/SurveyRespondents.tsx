import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useStore} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {backButton} from '#/core/navigation/buttons';
import {useFirstAppear, useHardwareBack, useScreenAppear, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {leavePage} from '#/core/navigation/leavePage';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps, TopBarButton} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {useMay} from '#/core/store/rights';
import type {RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Button} from '#/ui-kit/Button';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';
import {toggled} from '#/ui-kit/filter/Checklist';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {FullScreenActivityIndicator} from '#/ui-kit/FullScreenActivityIndicator';
import {ListItemSeparator} from '#/ui-kit/ListItemSeparator';
import {ListScreen} from '#/ui-kit/ListScreen';
import {textButton} from '#/ui-kit/topBar/textButton';

import {Actions} from '../actions';
import {RespondentRow, RESPONDENT_ROW_HEIGHT} from '../components/RespondentRow';
import {useRespondentRights} from '../components/useRespondentRights';
import {useStatusChange} from '../components/useStatusChange';
import {personalDataToSend, personalFields} from '../personalData';
import {respondentsList, Selectors} from '../slice';
import type {Respondent} from '../types';

/** Only who hasn't been asked yet can be given back or reminded. */
const isOpen = (respondent?: Respondent) => respondent?.survey_status === 'Reserved';

/** Whom the interviewer asks. A long press begins a choice of several. */
export default function SurveyRespondents(props: ScreenProps & {surveyId: Id}) {
  const {componentId, surveyId} = props;
  const dispatch = useDispatch();
  const list = useList(respondentsList);
  const {respondents, filter, interviewerId} = useAppSelector(Selectors.state);
  const survey = useAppSelector(Selectors.survey(surveyId));
  const {canViewProfile, canReserve, canRelease, canGoTV} = useRespondentRights();
  const {isChanging, change} = useStatusChange(surveyId);
  /** Nothing while no choice is being made. */
  const [ticked, setChosen] = useState<string[]>();
  // Meanwhile somebody else may have asked them.
  const chosen = ticked?.filter((id) => isOpen(respondents[id]));
  const open = list.ids.filter((id) => isOpen(respondents[id]));
  const hasAll = open.length > 0 && chosen?.length === open.length;

  const read = () => void dispatch(Actions.fetchSurveyRespondents(surveyId));
  // The filter offers them.
  useFirstAppear(() => dispatch(ContactsActions.fetchContactTypesForFilters()));
  useInterviewersReading(componentId, surveyId);

  const countFilters = countCriteria(filter);
  const openFilter = () => void NavigationService.showModal('surveys.RespondentsFilter', {passProps: {surveyId}});
  const filterButton: TopBarButton = {
    id: 'respondents-filter',
    testID: 'SurveyRespondents.filterButton',
    component: 'fernhop.FilterButton',
    passProps: {onPress: openFilter, countFilters},
  };
  const addButton: TopBarButton = {
    id: 'respondents-add',
    testID: 'SurveyRespondents.addButton',
    component: 'fernhop.AddItemNavBarButton',
    passProps: {
      onPress: () => void NavigationService.showModal('surveys.AddRespondent', {passProps: {surveyId, interviewerId}}),
    },
  };
  const selectAll = t(`surveys.reservedRespondents.${hasAll ? 'deselectAll' : 'selectAll'}`);
  useTopBar(
    componentId,
    chosen
      ? {
          title: chosen.length ? t('surveys.reservedRespondents.selectedRespondents', {count: chosen.length}) : '',
          leftButtons: [textButton('cancel', t('common.cancel'), 'SurveyRespondents.cancel')],
          rightButtons: [textButton('selectAll', selectAll, 'SurveyRespondents.selectAll')],
        }
      : {
          title: t('surveys.reservedRespondents.title'),
          titleFills: true,
          leftButtons: [backButton(() => leavePage(props))],
          rightButtons: [filterButton, ...(canReserve ? [addButton] : [])],
        },
  );
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === 'cancel') setChosen(undefined);
    if (buttonId === 'selectAll') setChosen(hasAll ? [] : open);
  });
  useHardwareBack(componentId, () => {
    setChosen(undefined);
    return chosen !== undefined;
  });

  const openRespondent = (contactId: string) => {
    const respondent = respondents[contactId];
    const {display_name, survey_status} = respondent;
    if (canViewProfile) {
      void NavigationService.pushScreen(componentId, 'surveys.SurveyRespondent', {passProps: {surveyId, contactId}});
      return;
    }
    // Nobody looks at the name first, so none is made up.
    const fields = personalFields(survey?.profileData ?? [], {...respondent, display_name: ''});
    void NavigationService.pushScreen(componentId, 'surveys.Survey', {
      passProps: {
        surveyId,
        contactId,
        display_name,
        title: survey?.surveyDetails.title,
        checkProfilePass: personalDataToSend(fields),
        completed: survey_status === 'Interviewed',
      },
    });
  };

  const canChange = canRelease || canGoTV;
  const renderRow = (id: string) => {
    const isSelectable = isOpen(respondents[id]);
    return (
      <RowOfRespondent
        id={id}
        surveyId={surveyId}
        choice={chosen && {isChosen: !isSelectable || chosen.includes(id), isOpen: isSelectable}}
        onPress={() => (chosen ? setChosen(toggled(chosen, id)) : openRespondent(id))}
        onLongPress={
          canChange ? () => setChosen([...new Set([...(chosen ?? []), ...(isSelectable ? [id] : [])])]) : undefined
        }
      />
    );
  };
  const send = (status: 'release' | 'gotv') => chosen && change(status, chosen, {onDone: () => setChosen(undefined)});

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
          reread={read}
          choice={interviewerId + JSON.stringify(filter)}
          onChangeCriteria={countFilters ? openFilter : undefined}
          empty={
            <EmptyScreenState svg="searchEmpty" title={t('surveys.reservedRespondents.empty')} onRetryPress={read} />
          }
        />
      </View>
      {!!chosen?.length && canChange && (
        <>
          <ListItemSeparator kind="long" />
          <View style={styles.bar}>
            {canRelease && <BarButton status="release" onPress={send} />}
            {canGoTV && <BarButton status="gotv" onPress={send} />}
          </View>
        </>
      )}
      <FullScreenActivityIndicator active={isChanging} />
    </Container>
  );
}

/**
 * Who asks for a survey changes with each reservation and release. An interviewer who has nobody left is none any more:
 * then the user's own respondents are shown again.
 */
const useInterviewersReading = (componentId: PageId, surveyId: Id) => {
  const isAdmin = useMay(AppConfig.surveys.permissions.ADMIN);
  const {dispatch, getState} = useStore<RootState>();
  useScreenAppear(componentId, () => () => {
    if (!isAdmin) return;
    const {auth, surveys} = getState();
    const {ids, isFetching, hasFailed} = respondentsList.shown()(getState());
    const hasNobody = !ids.length && !isFetching && !hasFailed && !countCriteria(surveys.filter);
    if (hasNobody && !sameId(surveys.interviewerId, auth.userId)) {
      dispatch(Actions.setInterviewer(auth.userId, surveyId));
    }
    dispatch(Actions.fetchSurveyInterviewers(surveyId));
  });
};

type RowOfRespondentProps = {id: string; surveyId: Id} & Pick<
  Parameters<typeof RespondentRow>[0],
  'choice' | 'onPress' | 'onLongPress'
>;

const RowOfRespondent = ({id, surveyId, ...row}: RowOfRespondentProps) => {
  const respondent = useAppSelector(Selectors.surveyRespondent(id));
  const statuses = useAppSelector(Selectors.survey(surveyId))?.surveyResultStatuses ?? [];
  if (!respondent) return null;
  const result = statuses.find(({name}) => name === respondent.result)?.label ?? respondent.result;
  return <RespondentRow {...row} respondent={respondent} result={result} />;
};

type BarButtonProps = {status: 'release' | 'gotv'; onPress: (status: 'release' | 'gotv') => void};

const BarButton = ({status, onPress}: BarButtonProps) => (
  <Button
    title={t(`surveys.respondent.${status}`)}
    titleStyle={styles.link}
    onPress={() => onPress(status)}
    testID={`SurveyRespondents.${status}`}
  />
);

const styles = StyleSheet.create({
  list: {flex: 1},
  bar: {flexDirection: 'row', justifyContent: 'space-around'},
  link: {fontSize: 16, color: AppConfig.colors.link},
});
