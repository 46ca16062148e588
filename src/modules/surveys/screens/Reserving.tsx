import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {backButton} from '#/core/navigation/buttons';
import {useFirstAppear, useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';
import {Button} from '#/ui-kit/buttons/Button';
import {Container} from '#/ui-kit/Container';
import {toggled} from '#/ui-kit/filter/Checklist';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {NothingFound} from '#/ui-kit/lists/NothingFound';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';
import {Text} from '#/ui-kit/Text';
import {textButton} from '#/ui-kit/topBar/textButton';

import {Actions} from '../actions';
import {RESPONDENT_ROW_HEIGHT, RespondentRow} from '../components/RespondentRow';
import {useStatusChange} from '../components/useStatusChange';
import {findLimit, limitsOf} from '../reservingLimits';
import {reservingList, Selectors} from '../slice';
import type {ReservingCriteria} from '../types';

type ReservingProps = ScreenProps & {surveyId: Id; interviewerId: Id; criteria: ReservingCriteria};

/** Reserves contacts for an interviewer, as many as the survey allows. */
export default function Reserving({componentId, surveyId, interviewerId, criteria}: ReservingProps) {
  const dispatch = useDispatch();
  const list = useList(reservingList);
  const state = useAppSelector(Selectors.state);
  const isAdmin = usePermission(AppConfig.surveys.permissions.ADMIN);
  const {isChanging, change} = useStatusChange(surveyId);
  const [ticked, setChosen] = useState<string[]>([]);
  // A refetch may have removed some of them.
  const chosen = ticked.filter((id) => id in state.reservingRespondents);
  const limits = limitsOf(useAppSelector(Selectors.survey(surveyId))?.surveyDetails);
  const isLimited = limits.atOnce !== undefined || limits.total !== undefined;
  const hasAll = list.ids.length > 0 && chosen.length === list.ids.length;

  const close = () => void NavigationService.dismissModal(componentId);
  const selectAll = t(`surveys.reservedRespondents.${hasAll ? 'deselectAll' : 'selectAll'}`);
  useTopBar(componentId, {
    leftButtons: [backButton(close)],
    rightButtons: isLimited ? [] : [textButton('selectAll', selectAll, 'Reserving.selectAll')],
  });
  useTopBarPress(componentId, () => setChosen(hasAll ? [] : list.ids));

  const read = () => void dispatch(Actions.fetchContactsForReserving(surveyId, criteria));
  useFirstAppear(() => {
    // The stored contacts were found with other criteria.
    dispatch(Actions.finishReserving());
    read();
  });

  const toggle = (id: string) => {
    const limit = chosen.includes(id) ? undefined : findLimit(limits, chosen.length, interviewerId, state);
    if (limit) dialogs.alert(t('surveys.reservingRespondents.alertTitle'), limit);
    else setChosen(toggled(chosen, id));
  };

  return (
    <Container safeArea>
      <View style={styles.list}>
        <ListScreen
          testID="surveys.Reserving"
          {...list}
          isLastPage
          renderRow={(id) => <ContactToReserve id={id} isChosen={chosen.includes(id)} onPress={() => toggle(id)} />}
          rowHeight={RESPONDENT_ROW_HEIGHT}
          fetchPage={read}
          refetch={read}
          refetchesAfterWrites
          empty={<NothingFound onChangeCriteria={() => void NavigationService.popScreen(componentId)} />}
        />
      </View>
      <ListItemSeparator kind="long" />
      <Button
        primary
        title={t('surveys.reservedRespondents.reserve')}
        additionalTitle={chosen.length > 0 && <Text style={styles.count}>{chosen.length}</Text>}
        disabled={!chosen.length}
        onPress={() => change('reserve', chosen, {interviewerId, updateInterviewersList: isAdmin, onDone: close})}
        style={styles.reserve}
        testID="Reserving.reserve"
      />
      <SubmitOverlay active={isChanging} />
    </Container>
  );
}

type ContactToReserveProps = {id: string; isChosen: boolean; onPress: () => void};

const ContactToReserve = ({id, isChosen, onPress}: ContactToReserveProps) => {
  const contact = useAppSelector(Selectors.reservingRespondent(id));
  return contact ? <RespondentRow respondent={contact} choice={{isChosen, isOpen: true}} onPress={onPress} /> : null;
};

const {colors} = AppConfig;
const styles = StyleSheet.create({
  list: {flex: 1},
  reserve: {margin: 10},
  count: {
    minWidth: 24,
    marginLeft: 8,
    paddingHorizontal: 6,
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 24,
    color: colors.main,
    backgroundColor: colors.background,
  },
});
