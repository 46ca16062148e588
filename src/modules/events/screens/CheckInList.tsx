import {useDeferredValue, useRef, useState, type RefObject} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear, usePageClosed, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps, TopBarButton} from '#/core/navigation/types';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import type {Id} from '#/core/utils/values';
import {InputToolbar, type InputToolbarHandle} from '#/ui-kit/inputs/InputToolbar';
import {KeyboardAvoidingView} from '#/ui-kit/KeyboardAvoidingView';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {CheckInNotices, ROOM_FOR_NOTICES} from '../components/CheckInNotices';
import {CheckInRow} from '../components/CheckInRow';
import {PARTICIPANT_ROW_HEIGHT} from '../components/ParticipantRow';
import {useCheckIns} from '../components/useCheckIns';
import {useParticipants} from '../components/useParticipants';
import {Selectors} from '../slice';

/** The check-in list: a tap on a name checks the person in. */
export default function CheckInList({componentId, eventId}: ScreenProps & {eventId: Id}) {
  const {ids, refetch, ...list} = useParticipants(eventId, 'participantByStatus');
  const dispatch = useDispatch();
  const {notices, checkIn, clear} = useCheckIns(eventId);
  const toolbar = useRef<InputToolbarHandle>(null);
  const search = useSearch(eventId, ids, toolbar);
  const onPress: typeof checkIn = (...guest) => {
    checkIn(...guest);
    // On phones, the search field keeps the focus, so `selectTextOnFocus` isn't enough.
    toolbar.current?.selectText();
  };

  useTopBar(componentId, {rightButtons: useButtons(componentId, eventId, search.toggle)});
  useFirstAppear(refetch);
  // Shows check-ins by other helpers on the pages below, too.
  usePageClosed(() => void dispatch(Actions.fetchParticipantsByEvent(eventId, 'participant')));

  return (
    <KeyboardAvoidingView>
      <View style={styles.fill}>
        <ListScreen
          testID="CheckInList"
          ids={search.found}
          {...list}
          renderRow={(id) => <CheckInRow id={id} eventId={eventId} onPress={onPress} />}
          rowHeight={PARTICIPANT_ROW_HEIGHT}
          fetchPage={() => {
            clear();
            refetch();
          }}
          refetch={refetch}
          choice={search.wanted}
          roomBelow={ROOM_FOR_NOTICES}
          empty={
            ids.length ? (
              <EmptyScreenState
                svg="searchEmpty"
                title={t('search.nothingFound')}
                subtitle={t('search.nothingFoundSubtitle')}
              />
            ) : (
              <EmptyScreenState svg="searchEmpty" title={t('events.checkIn.emptyScreenTitle')} onRetryPress={refetch} />
            )
          }
        />
        <CheckInNotices notices={notices} isAtBottom={!search.isOpen} />
      </View>
      {search.isOpen && (
        <InputToolbar
          ref={toolbar}
          icon="search"
          text={search.term}
          onChangeText={search.setTerm}
          placeholder={t('events.participants.find')}
          textInputProps={{
            autoFocus: true,
            autoCorrect: false,
            // The next name replaces the previous one.
            selectTextOnFocus: true,
            onBlur: search.onBlur,
            testID: 'CheckInList.search',
          }}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const MAX_PRESS_MS = 500;

/** Finds people by part of their name. The search field is hidden until the user opens it. */
const useSearch = (eventId: Id, ids: string[], toolbar: RefObject<InputToolbarHandle | null>) => {
  const [isOpen, setIsOpen] = useState(false);
  const [term, setTerm] = useState('');
  const blurredAt = useRef(-Infinity);
  // Deferred, so that typing doesn't wait for the rows to render.
  const wanted = useDeferredValue(term.trim());
  const participants = useAppSelector((state) => (wanted ? Selectors.participants(eventId)(state) : undefined));
  const found = wanted ? ids.filter((id) => QuilleryUtils.contactMatchesTerm(participants?.[id], wanted)) : ids;

  return {
    term,
    wanted,
    setTerm,
    found,
    isOpen,
    onBlur: () => {
      blurredAt.current = performance.now();
    },
    toggle: () => {
      // In a browser, pressing the button has already taken the focus from the field.
      const isFocused = toolbar.current?.isFocused || performance.now() - blurredAt.current < MAX_PRESS_MS;
      if (isOpen && !isFocused) return toolbar.current?.setFocused(true);
      setIsOpen(!isOpen);
      if (isOpen) setTerm('');
    },
  };
};

const useButtons = (componentId: string, eventId: Id, toggleSearch: () => void): TopBarButton[] => {
  const mayScan = usePermission('event.is_enough_permission_for_changing_participant_statuses');
  const search = iconButton('SearchNavBarButton', 'CheckInList.search-button', toggleSearch);
  const scan = iconButton(
    'ScanQrCodeButton',
    'CheckInList.scan-button',
    () => void NavigationService.pushScreen(componentId, 'events.QrCodeScanner', {passProps: {eventId}}),
  );
  return mayScan ? [search, scan] : [search];
};

const styles = StyleSheet.create({fill: {flex: 1}});
