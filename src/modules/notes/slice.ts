import {AppConfig} from '#/core/config/AppConfig';
import {listIn} from '#/core/store/listIn';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {keyedBy, withoutKey} from '#/core/utils/keyedBy';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import type {Note, NotePrivacy} from './types';

/** Notes, keyed by the id of the contact that they are about. */
export type NotesState = {
  notesIdsByContactIds: Record<string, string[]>;
  /** The notes of the list, and others that were opened. */
  notesDataByContactIds: Record<string, Record<string, Note>>;
  notesListLastPageLoaded: Record<string, boolean>;
  requestsInProgress: Record<string, boolean>;
  notesFailed: Record<string, boolean>;
  /** The options of the form, in the site's order. */
  notePrivacyTypes: NotePrivacy[];
};

declare module '#/core/store/RootState' {
  interface RootState {
    notes: NotesState;
  }
}

export const INITIAL_STATE: NotesState = {
  notesIdsByContactIds: {},
  notesDataByContactIds: {},
  notesListLastPageLoaded: {},
  requestsInProgress: {},
  notesFailed: {},
  notePrivacyTypes: [],
};

export const notesList = listIn(
  'notes',
  INITIAL_STATE,
  {
    ids: 'notesIdsByContactIds',
    isLastPage: 'notesListLastPageLoaded',
    isFetching: 'requestsInProgress',
    hasFailed: 'notesFailed',
  },
  {limit: () => AppConfig.notes.userNotes.pageLimit},
);

/** Keeps all stored notes: the page of one may be open while the list starts again from its first page. */
const withNotes = (state: NotesState, contactId: Id, rows: Note[]): NotesState => {
  const notes = {...state.notesDataByContactIds[contactId], ...keyedBy(rows, 'id')};
  return {...state, notesDataByContactIds: {...state.notesDataByContactIds, [contactId]: notes}};
};

const withIds = (state: NotesState, contactId: Id, ids: string[]): NotesState => ({
  ...state,
  notesIdsByContactIds: {...state.notesIdsByContactIds, [contactId]: ids},
});

/** Whether `a` comes before `b` in the site's order: latest change first, then by id. */
const comesBefore = (a: Note, b: Note) => {
  const [dateA, dateB] = [a, b].map(({modified_date}) => modified_date ?? '');
  return dateA === dateB ? Number(a.id) < Number(b.id) : dateA > dateB;
};

/**
 * Inserts a note that isn't in the list yet, in the site's order. A note that belongs on a later page is left out,
 * since the length of the list is the offset of the next page.
 */
const listed = (state: NotesState, contactId: Id, note: Note): NotesState => {
  const {notesIdsByContactIds, notesDataByContactIds, notesListLastPageLoaded} = state;
  const ids = notesIdsByContactIds[contactId] ?? [];
  if (ids.includes(String(note.id))) return state;
  const follower = ids.findIndex((id) => comesBefore(note, notesDataByContactIds[contactId][id]));
  if (follower < 0 && !notesListLastPageLoaded[contactId]) return state;
  return withIds(state, contactId, ids.toSpliced(follower < 0 ? ids.length : follower, 0, String(note.id)));
};

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchNotesRequest, (state, {contactId}) => notesList.started(state, String(contactId)))
    .addCase(Actions.fetchDataSuccess, (state, {contactId, data, reset}) =>
      notesList.pageFetched(withNotes(state, contactId, data), data, reset, String(contactId)),
    )
    .addCase(Actions.fetchDataFailure, (state, {contactId}) => notesList.failed(state, String(contactId)))
    .addCase(Actions.fetchNotesSnapshotSuccess, (state, {contactId, data, requestedCount}) =>
      notesList.refetched(withNotes(state, contactId, data), data, requestedCount, String(contactId)),
    )
    .addCase(Actions.fetchOneSuccess, (state, {contactId, data}) =>
      withNotes(listed(state, contactId, data), contactId, [data]),
    )
    .addCase(Actions.deleteNoteSuccess, (state, {noteId, contactId}) => ({
      ...notesList.without(state, noteId),
      notesDataByContactIds: {
        ...state.notesDataByContactIds,
        [contactId]: withoutKey(state.notesDataByContactIds[contactId] ?? {}, noteId),
      },
    }))
    .addCase(Actions.fetchNotePrivacyTypesSuccess, (state, {types}) => ({...state, notePrivacyTypes: types})),
);

export const Selectors = {
  rehydration: ({notes}: RootState) => notesList.forStorage(notes),
  note:
    (noteId: Id | undefined, contactId: Id) =>
    ({notes}: RootState): Note | undefined =>
      notes.notesDataByContactIds[contactId]?.[noteId ?? ''],
};
