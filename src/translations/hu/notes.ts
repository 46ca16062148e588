/*
 * Provides the Hungarian texts for listing, creating, editing and archiving notes. Creation and
 * editing share the field labels and differ only in their screen titles.
 */
import type {notes as english} from '../en/notes';

/**
 * The trailing space in byText separates the label from what follows it, so trimming it would run
 * the two together. The archive subtitle warns that the step cannot be undone; submitError holds
 * just "OK", not an error description.
 */
export const notes: typeof english = {
  'notes.notesScreen.screenTitle': 'Jegyzetek',
  'notes.notesScreen.byText': 'Létrehozta ',
  'notes.createNoteScreen.screenTitleCreate': 'Megjegyzés hozzáadása',
  'notes.createNoteScreen.screenTitleEdit': 'Megjegyzés szerkesztése',
  'notes.createNoteScreen.subjectInputText': 'Tárgy',
  'notes.createNoteScreen.privacy': 'Titkosság',
  'notes.createNoteScreen.note': 'Megjegyzés',
  'notes.createNoteScreen.validation.enterNote': 'Adja meg a megjegyzés szövegét',
  'notes.emptyScreen.noNotes': 'Nincsenek megjegyzései',
  'notes.emptyScreen.noNotesOfContact': 'Ennek a kapcsolatnak nincsenek feljegyzései',
  'notes.detailsScreen.screenTitle': 'Megjegyzés részletei',
  'notes.detailsScreen.alert.archiveTitle': 'Megjegyzés archiválása?',
  'notes.detailsScreen.alert.archiveSubtitle': 'Ha archiválta azt a megjegyzést, az nem állítható vissza.',
  'notes.detailsScreen.alert.submit': 'Archiválás',
  'notes.detailsScreen.errors.deleteError': 'Megjegyzés törlési hiba. Kérem, próbálja meg újra.',
  'notes.detailsScreen.errors.submitError': 'OK',
};
