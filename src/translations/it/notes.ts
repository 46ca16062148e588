/*
 * Provides the Italian texts for listing, writing, editing and archiving notes, typed after the
 * English table so that both keep the same keys.
 */
import type {notes as english} from '../en/notes';

/**
 * Keep the space at the end of byText: it separates "Creato da" from the text placed after it.
 * noNotes addresses the user's own list, while noNotesOfContact is about one contact. The archive
 * subtitle states that archiving is final.
 */
export const notes: typeof english = {
  'notes.notesScreen.screenTitle': 'Note',
  'notes.notesScreen.byText': 'Creato da ',
  'notes.createNoteScreen.screenTitleCreate': 'Crea una nota',
  'notes.createNoteScreen.screenTitleEdit': 'Modifica nota',
  'notes.createNoteScreen.subjectInputText': 'Soggetto',
  'notes.createNoteScreen.privacy': 'Privacy',
  'notes.createNoteScreen.note': 'Nota',
  'notes.createNoteScreen.validation.enterNote': 'Inserisci il testo della nota',
  'notes.emptyScreen.noNotes': 'Non hai note',
  'notes.emptyScreen.noNotesOfContact': 'Questo contatto non ha note',
  'notes.detailsScreen.screenTitle': 'Dettagli della nota',
  'notes.detailsScreen.alert.archiveTitle': 'Archiviare nota?',
  'notes.detailsScreen.alert.archiveSubtitle': 'Una volta archiviata, questa nota non può essere ripristinata.',
  'notes.detailsScreen.alert.submit': 'Archivia',
  'notes.detailsScreen.errors.deleteError': "Errore durante l'eliminazione della nota. Per favore, riprova.",
  'notes.detailsScreen.errors.submitError': 'Ok',
};
