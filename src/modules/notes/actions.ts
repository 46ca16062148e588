import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {NotesState} from './slice';
import type {Note, NotePrivacy, NoteSaveParams} from './types';

export const {Actions, ActionTypes} = createModuleActions('NOTES', {
  // For the worker

  /** Fetches the first page of a contact's notes (`reset`), or the next one. */
  fetchNotesRequest: (contactId: Id, reset: boolean) => ({contactId, reset}),
  /** Re-fetches the loaded notes of a contact's list. */
  fetchUserNotesSnapshot: (contactId: Id) => ({contactId}),
  fetchOne: (noteId: Id, contactId: Id) => ({noteId, contactId, requestKey: `fetchNote-${noteId}`}),
  updateNoteRequest: (params: NoteSaveParams) => ({
    params,
    requestKey: params.noteId ? `updateNote-${params.noteId}` : 'createNote',
  }),
  deleteNoteRequest: (noteId: Id, contactId: Id) => ({noteId, contactId, requestKey: `deleteNote-${noteId}`}),
  fetchNotePrivacyTypes: () => ({requestKey: 'fetchNotePrivacyTypes'}),

  // For the slice

  loadSuccess: (data: Partial<NotesState>) => ({data}),
  fetchDataSuccess: (contactId: Id, data: Note[], reset: boolean) => ({contactId, data, reset}),
  fetchDataFailure: (contactId: Id) => ({contactId}),
  fetchNotesSnapshotStarted: () => ({}),
  fetchNotesSnapshotSuccess: (contactId: Id, data: Note[], requestedCount: number) => ({
    contactId,
    data,
    requestedCount,
  }),
  fetchNotesSnapshotError: () => ({}),
  fetchOneSuccess: (contactId: Id, data: Note) => ({contactId, data}),
  deleteNoteSuccess: (noteId: Id, contactId: Id) => ({noteId, contactId}),
  fetchNotePrivacyTypesSuccess: (types: NotePrivacy[]) => ({types}),
});
