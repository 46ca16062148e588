import type {notes as english} from '../en/notes';

export const notes: typeof english = {
  'notes.notesScreen.screenTitle': 'Notizen',
  'notes.notesScreen.byText': 'Erstellt von ',
  'notes.createNoteScreen.screenTitleCreate': 'Notiz hinzufügen',
  'notes.createNoteScreen.screenTitleEdit': 'Notiz bearbeiten',
  'notes.createNoteScreen.subjectInputText': 'Betreff',
  'notes.createNoteScreen.privacy': 'Datenschutz',
  'notes.createNoteScreen.note': 'Notiz',
  'notes.createNoteScreen.validation.enterNote': 'Geben Sie die Notiztext ein',
  'notes.emptyScreen.noNotes': 'Sie haben keine Notizen',
  'notes.emptyScreen.noNotesOfContact': 'Dieser Kontakt hat keine Notizen',
  'notes.detailsScreen.screenTitle': 'Notizdetails',
  'notes.detailsScreen.alert.archiveTitle': 'Wollen Sie eine Notiz archivieren?',
  'notes.detailsScreen.alert.archiveSubtitle': 'Nach der Archivierung kann diese Notiz nicht wiederhergestellt werden.',
  'notes.detailsScreen.alert.submit': 'Archivieren',
  'notes.detailsScreen.errors.deleteError': 'Fehler beim Löschen. Bitte versuche es erneut.',
  'notes.detailsScreen.errors.submitError': 'OK',
};
