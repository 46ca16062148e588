import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {usePermissionFor} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {RecordPage} from '#/ui-kit/record/RecordPage';
import {useRecord} from '#/ui-kit/record/useRecord';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {noteRows} from '../components/noteRows';
import {Selectors} from '../slice';

type NoteDetailsProps = ScreenProps & {
  noteId: Id;
  /** The contact that the note is about. */
  contactId: Id;
};

export default function NoteDetails(props: NoteDetailsProps) {
  const {componentId, noteId, contactId} = props;
  const mayEdit = usePermissionFor('note.edit', contactId);
  const mayDelete = usePermissionFor('note.delete', contactId);
  const page = useRecord({
    ...props,
    stored: useAppSelector(Selectors.note(noteId, contactId)),
    read: () => Actions.fetchOne(noteId, contactId),
    remove: () => Actions.deleteNoteRequest(noteId, contactId),
    removeFailure: () => t('notes.detailsScreen.errors.deleteError'),
  });

  const editButton = iconButton(
    'EditActivityNavBarButton',
    'notes.nav-bar-edit-button',
    () => void NavigationService.showModal('notes.CreateNote', {passProps: {notesOfUserId: contactId, noteId}}),
  );
  const deleteButton = iconButton('DeleteActivityNavBarButton', 'notes.nav-bar-delete-button', () =>
    page.askToRemove(
      t('notes.detailsScreen.alert.archiveTitle'),
      t('notes.detailsScreen.alert.archiveSubtitle'),
      t('notes.detailsScreen.alert.submit'),
    ),
  );
  useTopBar(componentId, {
    rightButtons: page.record ? [...(mayEdit ? [editButton] : []), ...(mayDelete ? [deleteButton] : [])] : [],
  });

  return (
    <RecordPage
      page={page}
      rows={AppConfig.notes.detailsList}
      table={(note) => noteRows(note, componentId)}
      failureSvg="noNotes"
      testID="NoteDetailsScreen"
    />
  );
}
