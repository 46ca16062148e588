/*
 * Provides the Spanish texts for listing, creating, editing and archiving notes. The type taken
 * from the English map forces both to have the same keys, so a new text has to be added on both
 * sides together.
 */
import type {notes as english} from '../en/notes';

/**
 * byText ends with a space on purpose: a name placed after it reads "Creado por Ana", and trimming
 * the string would join the two words. The empty texts distinguish the user's own list from that
 * of a single contact. errors.submitError holds a short button-like label, while
 * errors.deleteError is the full message.
 */
export const notes: typeof english = {
  'notes.notesScreen.screenTitle': 'Notas',
  'notes.notesScreen.byText': 'Creado por ',
  'notes.createNoteScreen.screenTitleCreate': 'Crear nota',
  'notes.createNoteScreen.screenTitleEdit': 'Editar nota',
  'notes.createNoteScreen.subjectInputText': 'Tema',
  'notes.createNoteScreen.privacy': 'Privacidad',
  'notes.createNoteScreen.note': 'Nota',
  'notes.createNoteScreen.validation.enterNote': 'Introduzca el texto de la nota',
  'notes.emptyScreen.noNotes': 'No tiene notas',
  'notes.emptyScreen.noNotesOfContact': 'Este contacto no tiene notas',
  'notes.detailsScreen.screenTitle': 'Detalle de la nota',
  'notes.detailsScreen.alert.archiveTitle': 'Nota de archivo?',
  'notes.detailsScreen.alert.archiveSubtitle': 'Una vez archivada, esta nota no puede ser restaurada.',
  'notes.detailsScreen.alert.submit': 'Archivo',
  'notes.detailsScreen.errors.deleteError': 'Error al eliminar la nota. Inténtelo de nuevo.',
  'notes.detailsScreen.errors.submitError': 'Ok',
};
