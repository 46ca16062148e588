import type {notes as english} from '../en/notes';

export const notes: typeof english = {
  'notes.notesScreen.screenTitle': 'Notities',
  'notes.notesScreen.byText': 'Toegevoegd door ',
  'notes.createNoteScreen.screenTitleCreate': 'Maak notitie',
  'notes.createNoteScreen.screenTitleEdit': 'Bewerk notitie',
  'notes.createNoteScreen.subjectInputText': 'Onderwerp',
  'notes.createNoteScreen.privacy': 'Privacy',
  'notes.createNoteScreen.note': 'Notitie',
  'notes.createNoteScreen.validation.enterNote': 'Typ notitie',
  'notes.emptyScreen.noNotes': 'Je hebt geen notities',
  'notes.emptyScreen.noNotesOfContact': 'Geen notities voor dit contact',
  'notes.detailsScreen.screenTitle': 'Notitie details',
  'notes.detailsScreen.alert.archiveTitle': 'Notitie archiveren?',
  'notes.detailsScreen.alert.archiveSubtitle': 'Eenmaal gearchiveerd kan deze notitie niet teruggezet worden.',
  'notes.detailsScreen.alert.submit': 'Archiveren',
  'notes.detailsScreen.errors.deleteError': 'Fout bij het verwijderen van de notitie. Probeer opnieuw.',
  'notes.detailsScreen.errors.submitError': 'Ok',
};
