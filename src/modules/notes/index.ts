import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'notes',
  storageKey: 'notes-data',
  screens: {
    notes: 'notes.notesScreen.screenTitle',
    createNote: null,
    noteDetails: 'notes.detailsScreen.screenTitle',
    noteScreen: 'notes.detailsScreen.screenTitle',
  },
});
