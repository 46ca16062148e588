import {permissionFor} from '#/core/navigation/shownContact';
import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import type {Id} from '#/core/utils/values';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {notesConfig} from './config';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {Selectors} from './slice';

const screens = {
  notes: {
    load: () => import('./screens/Notes'),
    extensionVersion: '3.0',
    extensionPermission: permissionFor('note.view'),
    leadsTo: ['notes.NoteDetails', 'notes.CreateNote'],
  },
  createNote: {
    load: () => import('./screens/CreateNote'),
    options: ({noteId}: {noteId?: Id}) =>
      titled(noteId ? 'notes.createNoteScreen.screenTitleEdit' : 'notes.createNoteScreen.screenTitleCreate')(),
  },
  noteDetails: {
    load: () => import('./screens/NoteDetails'),
    options: titled('notes.detailsScreen.screenTitle'),
    leadsTo: ['notes.NoteScreen', 'notes.CreateNote'],
  },
  noteScreen: {load: () => import('./screens/NoteScreen'), options: titled('notes.detailsScreen.screenTitle')},
} satisfies ScreenTable;

const notes = {key: 'notes', reducer, Actions, createSaga, config: notesConfig, screens} satisfies FeatureModule;

export default notes;
