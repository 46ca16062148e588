import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps, TopBarButton} from '#/core/navigation/types';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useOwnRequest} from '#/core/store/useOwnRequest';
import {isSet, sameId, type Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {SelectItemModal} from '#/ui-kit/inputs/SelectItemModal';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {SortingRow} from '#/ui-kit/lists/SortingRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {SubmitOverlay} from '#/ui-kit/status/SubmitOverlay';
import {filterButton, iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {PARTICIPANT_ROW_HEIGHT, ParticipantRow} from '../components/ParticipantRow';
import {useParticipants} from '../components/useParticipants';
import {Selectors} from '../slice';
import {participantOrder} from '../slice/participants';
import type {Participant} from '../types';

/** An event's participants with their statuses. */
export default function ParticipantList({componentId, eventId}: ScreenProps & {eventId: Id}) {
  const dispatch = useDispatch();
  const sortBy = useAppSelector(({events}) => participantOrder(events));
  const filter = useAppSelector(({events}) => events.participantFilter);
  const statuses = useAppSelector(({events}) => events.participantStatuses);
  const [changed, setChanged] = useState<Participant>();
  const [isChoosing, setIsChoosing] = useState(false);
  const {isRunning, run} = useOwnRequest();
  const {refetch, ...list} = useParticipants(eventId, 'participant');

  useTopBar(componentId, {rightButtons: useButtons(componentId, eventId)});
  useFirstAppear(refetch);

  const changeStatus = (statusId: string) => {
    // The participant's current status may be one that is no longer in use.
    if (!changed || !statuses.some(({id}) => sameId(id, statusId))) return;
    const participantId = changed.participant_id ?? changed.id ?? '';
    run(Actions.updateParticipantStatus(eventId, participantId, statusId));
  };

  return (
    <>
      <ListScreen
        testID="ParticipantList"
        {...list}
        renderRow={(id) => (
          <ParticipantRow
            id={id}
            eventId={eventId}
            componentId={componentId}
            onStatusPress={(participant) => {
              setChanged(participant);
              setIsChoosing(true);
            }}
          />
        )}
        rowHeight={PARTICIPANT_ROW_HEIGHT}
        fetchPage={() => {
          refetch();
          dispatch(Actions.fetchEventsDependencies());
        }}
        refetch={refetch}
        top={
          <SortingRow
            modalTitle={t('events.details.sortingParticipants')}
            items={AppConfig.events.sortOptions.participants}
            selectedValue={sortBy}
            onApply={(value) => {
              dispatch(Actions.setSortBy(value));
              refetch();
            }}
          />
        }
        // The filter applies to all events, so this one may have participants that it hides.
        onChangeCriteria={countCriteria(filter) ? () => openFilter(eventId) : undefined}
        empty={
          <EmptyScreenState svg="searchEmpty" title={t('events.checkIn.emptyScreenTitle')} onRetryPress={refetch} />
        }
      />
      <SelectItemModal
        title={t('events.participants.title')}
        items={statuses.map(({id, label}) => ({value: String(id), label}))}
        // The event's page fetches them in the background, which may have failed.
        request={Actions.fetchEventsDependencies()}
        selectedValue={String(changed?.participant_status_id ?? '')}
        applyButtonTitle={t('events.details.saveStatus')}
        isVisible={isChoosing}
        onApplyPress={changeStatus}
        onClose={() => setIsChoosing(false)}
        testID="ParticipantStatusModal"
      />
      <SubmitOverlay active={isRunning} />
    </>
  );
}

const openFilter = (eventId: Id) =>
  void NavigationService.showModal('events.ParticipantsFilter', {passProps: {eventId}});

const useButtons = (componentId: string, eventId: Id): TopBarButton[] => {
  const event = useAppSelector(Selectors.event(eventId));
  const filter = useAppSelector(({events}) => events.participantFilter);
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  const mayCheckIn = usePermission('event.is_enough_permission_for_changing_participant_statuses') && isLoggedIn;
  const mayRegister = usePermission('participant.register_for_events') && isLoggedIn;
  const isOpen = useAppSelector(Selectors.placesLeft(eventId)) > 0 && isSet(event?.is_allow_mobile_registration);
  const passProps = {eventId};

  const checkIn = () => void NavigationService.pushScreen(componentId, 'events.CheckInList', {passProps});
  const register = () => void NavigationService.pushScreen(componentId, 'events.RegisterContact', {passProps});
  return [
    filterButton('ParticipantList.participants-filter', () => openFilter(eventId), countCriteria(filter)),
    ...(mayCheckIn
      ? [
          iconButton('ScanQrCodeButton', 'ParticipantList.check-in', checkIn, {
            accessibilityLabel: t('events.checkIn.title'),
          }),
        ]
      : []),
    ...(mayRegister && isOpen ? [iconButton('AddItemNavBarButton', 'ParticipantList.participant-add', register)] : []),
  ];
};
