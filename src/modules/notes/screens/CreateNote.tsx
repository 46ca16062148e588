import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {ChoiceChips} from '#/ui-kit/form/ChoiceChips';
import {EditForm} from '#/ui-kit/form/EditForm';
import {FormField} from '#/ui-kit/form/FormField';
import {useEditForm} from '#/ui-kit/form/useEditForm';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';
import {useChoices} from '#/ui-kit/status/useChoices';

import {Actions} from '../actions';
import {Selectors} from '../slice';

type CreateNoteProps = ScreenProps & {
  /** The contact that the note is about. */
  notesOfUserId: Id;
  /** Missing for a new note. */
  noteId?: Id;
};

/** Writes a note about a contact, or changes one. */
export default function CreateNote({notesOfUserId, noteId, ...page}: CreateNoteProps) {
  const userId = useAppSelector(({auth}) => auth.userId);
  const types = useAppSelector(({notes}) => notes.notePrivacyTypes);
  const stored = useAppSelector(Selectors.note(noteId, notesOfUserId));
  const choices = useChoices(Actions.fetchNotePrivacyTypes());
  const {fields, change, toSend, ...record} = useFormRecord({
    stored: {
      subject: stored?.subject ?? '',
      text: stored?.note ?? '',
      privacy: stored?.['privacy.value'],
    },
    isNew: !noteId,
    read: () => Actions.fetchOne(noteId!, notesOfUserId),
  });
  const {subject, text} = fields;
  // Only new notes get a default: an old note's privacy, which the site may no longer offer, must stay the same.
  const privacy = fields.privacy ?? (noteId ? undefined : types[0]?.value);

  const form = useEditForm({
    ...page,
    saveTestID: 'saveNoteButton',
    cancelTestID: 'cancelNoteButton',
    findProblem: () =>
      text.trim() ? undefined : {message: 'notes.createNoteScreen.validation.enterNote', field: 'note'},
    save: () =>
      Actions.updateNoteRequest({
        noteId,
        formId: page.componentId,
        entityId: notesOfUserId,
        contactId: userId,
        noteText: toSend('text', text.trim()),
        subjectText: toSend('subject', subject.trim()),
        privacyType: toSend('privacy', privacy),
      }),
  });

  return (
    <EditForm form={form} requests={[record, choices]} testID="CreateNoteScreen" errorTestID="CreateNoteScreen.Error">
      <FormField
        label={t('notes.createNoteScreen.subjectInputText')}
        value={subject}
        onChangeText={(value) => change({subject: value})}
        testID="CreateNoteScreen.noteSubject"
      />
      <ChoiceChips
        title={t('notes.createNoteScreen.privacy')}
        options={types}
        chosen={privacy}
        onChange={(value) => change({privacy: value})}
      />
      <FormField
        label={t('notes.createNoteScreen.note')}
        value={text}
        onChangeText={(value) => change({text: value})}
        error={form.hasError('note')}
        multiline
        returnKeyType="default"
        testID="CreateNoteScreen.note"
      />
    </EditForm>
  );
}
