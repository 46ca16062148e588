import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useShownContact, type AboutContact} from '#/core/navigation/shownContact';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useList} from '#/core/store/listIn';
import {usePermissionFor} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {NoteRow} from '../components/NoteRow';
import {notesList} from '../slice';

/** The notes about a contact, by default the user. */
export default function Notes(props: ScreenProps & AboutContact) {
  const {componentId} = props;
  const dispatch = useDispatch();
  const contactId = useShownContact(props);
  const list = useList(notesList, String(contactId));
  const isOwn = useAppSelector(({auth}) => sameId(contactId, auth.userId));
  const mayCreate = usePermissionFor('note.create', contactId);

  const add = iconButton(
    'AddItemNavBarButton',
    'NotesScreen.addNote',
    () => void NavigationService.showModal('notes.CreateNote', {passProps: {notesOfUserId: contactId}}),
  );
  useFeatureBar(props, {
    title: t('notes.notesScreen.screenTitle'),
    rightButtons: mayCreate ? [add] : [],
    backTestID: 'notes.BackButton',
  });

  const fetchPage = (reset: boolean) => dispatch(Actions.fetchNotesRequest(contactId, reset));
  useFirstAppear(() => {
    fetchPage(true);
    // Fetched in advance, so that the form has them even on a slow connection.
    dispatch(Actions.fetchNotePrivacyTypes());
  });

  return (
    <ListScreen
      testID="NotesScreen"
      {...list}
      renderRow={(noteId) => (
        <NoteRow
          noteId={noteId}
          contactId={contactId}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'notes.NoteDetails', {passProps: {noteId, contactId}})
          }
        />
      )}
      fetchPage={fetchPage}
      refetch={() => dispatch(Actions.fetchUserNotesSnapshot(contactId))}
      refetchesAfterWrites
      empty={
        <Container centerVertical testID="NotesScreen.EmptyScreenState">
          <EmptyScreenState
            svg="noNotes"
            title={t(isOwn ? 'notes.emptyScreen.noNotes' : 'notes.emptyScreen.noNotesOfContact')}
            onRetryPress={() => fetchPage(true)}
          />
        </Container>
      }
    />
  );
}
