/*
 * Provides the French texts for the list of notes, the form that creates or edits one, and the
 * detail screen with its archive confirmation. The English type keeps the keys aligned, so adding
 * or renaming one means changing both maps.
 */
import type {notes as english} from '../en/notes';

/**
 * The trailing space in byText separates it from the name that follows, as in "Créé par Ana"; do
 * not trim it. archiveSubtitle tells the user that archiving cannot be undone, so it has to stay
 * in step with what the action really does. noNotes addresses the user, whereas noNotesOfContact
 * speaks about one contact.
 */
export const notes: typeof english = {
  'notes.notesScreen.screenTitle': 'Remarques',
  'notes.notesScreen.byText': 'Créé par ',
  'notes.createNoteScreen.screenTitleCreate': 'Ajouter une note',
  'notes.createNoteScreen.screenTitleEdit': 'Éditer la remarque',
  'notes.createNoteScreen.subjectInputText': 'Sujet',
  'notes.createNoteScreen.privacy': 'Confidentialité',
  'notes.createNoteScreen.note': 'Remarque',
  'notes.createNoteScreen.validation.enterNote': 'Entrer le texte de la remarque',
  'notes.emptyScreen.noNotes': "Vous n'avez pas de remarques",
  'notes.emptyScreen.noNotesOfContact': "Ce contact n'a pas des remarques",
  'notes.detailsScreen.screenTitle': 'Détails de la remarque',
  'notes.detailsScreen.alert.archiveTitle': "Voulez-vous d'archiver cette remarque?",
  'notes.detailsScreen.alert.archiveSubtitle': 'Une fois archivée, cette remarque ne peut plus être restaurée.',
  'notes.detailsScreen.alert.submit': 'Archiver',
  'notes.detailsScreen.errors.deleteError': 'Erreur lors de la suppression de la remarque. Veuillez réessayer.',
  'notes.detailsScreen.errors.submitError': 'Ok',
};
