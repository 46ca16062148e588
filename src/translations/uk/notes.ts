/*
 * Ukrainian texts for listing, writing and archiving notes, including the warning that an archived
 * note can't be brought back.
 */
import type {notes as english} from '../en/notes';

/**
 * "Створено " ends in a space because it is the start of a longer line. An empty list has two
 * wordings, one for the user's own notes and one for those of a contact. The submitError entry
 * holds a word of assent, not a message.
 */
export const notes: typeof english = {
  'notes.notesScreen.screenTitle': 'Нотатки',
  'notes.notesScreen.byText': 'Створено ',
  'notes.createNoteScreen.screenTitleCreate': 'Додати нотатку',
  'notes.createNoteScreen.screenTitleEdit': 'Редагувати нотатку',
  'notes.createNoteScreen.subjectInputText': 'Тема',
  'notes.createNoteScreen.privacy': 'Конфіденційність',
  'notes.createNoteScreen.note': 'Нотатка',
  'notes.createNoteScreen.validation.enterNote': 'Введіть текст нотатки',
  'notes.emptyScreen.noNotes': 'У Вас поки немає нотаток',
  'notes.emptyScreen.noNotesOfContact': 'У цього контакта поки немає нотаток',
  'notes.detailsScreen.screenTitle': 'Деталі нотатки',
  'notes.detailsScreen.alert.archiveTitle': 'Архівувати нотатку?',
  'notes.detailsScreen.alert.archiveSubtitle': 'Після архівування цю нотатку не можна буде відновити.',
  'notes.detailsScreen.alert.submit': 'Архівувати',
  'notes.detailsScreen.errors.deleteError': 'Помилка видалення нотатки. Будь ласка спробуйте ще раз.',
  'notes.detailsScreen.errors.submitError': 'Добре',
};
