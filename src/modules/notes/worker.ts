import {call, put, select, spawn} from 'typed-redux-saga/macro';

import {QuilApiError} from '#/core/api/RestApi';
import {createFormMemory} from '#/core/store/createOnce';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {createModuleSaga, on, onWrite, untilReset} from '#/core/store/moduleSaga';
import {createPagedList} from '#/core/store/pagedList';
import {reading} from '#/core/store/reading';
import type {Id} from '#/core/utils/values';
import {SharedSagas as ContactsSagas} from '#/modules/contacts';

import {Actions} from './actions';
import {NotesApi} from './api';
import {notesList, Selectors} from './slice';
import type {NoteSaveParams} from './types';

type ListRequest = {contactId: Id; reset?: boolean};
const keyOf = ({contactId}: ListRequest) => String(contactId);

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new NotesApi(dependencies.restApi);
  const {createOnce, forget} = createFormMemory();

  const list = createPagedList({
    name: 'NOTES LIST',
    list: notesList,
    keyOf,
    *read(range, {contactId}: ListRequest) {
      const notes = yield* call(() => api.getNotesList(contactId, range));
      const ids = notes.flatMap(({contact_id: author}) => author ?? []);
      // A note's page leads to its author. The list needn't wait for that.
      yield* spawn(untilReset, () => ContactsSagas.checkDownloadContacts({ids}));
      return notes;
    },
    pageRead: (rows, {contactId, reset}) => Actions.fetchDataSuccess(contactId, rows, Boolean(reset)),
    pageFailed: ({contactId}) => Actions.fetchDataFailure(contactId),
    rereading: {
      started: () => Actions.fetchNotesSnapshotStarted(),
      read: (rows, count, {contactId}) => Actions.fetchNotesSnapshotSuccess(contactId, rows, count),
      failed: () => Actions.fetchNotesSnapshotError(),
    },
  });

  /** A new note that was written before the choices came waits for them: without one everybody could read it. */
  function* getPrivacy({noteId, privacyType}: NoteSaveParams) {
    if (noteId || privacyType !== undefined) return privacyType;
    try {
      const [first] = yield* call(() => api.getNotePrivacyTypes());
      return first?.value ?? 0;
    } catch (error) {
      // Who isn't told the choices has none.
      if (error instanceof QuilApiError && error.kind === 'API_ERROR' && !/fatal error/.test(error.message)) return 0;
      throw error;
    }
  }

  function* save({params}: ReturnType<typeof Actions.updateNoteRequest>) {
    const privacy = yield* getPrivacy(params);
    const write = (id?: Id) =>
      api.updateNote({
        ...(id && {id}),
        entity_id: params.entityId,
        note: params.noteText,
        subject: params.subjectText,
        privacy,
        contact_id: params.contactId,
        sequential: 1,
      });
    const find = (since: number) => api.findNewNotes(params, since);
    const known = Object.keys((yield* select()).notes.notesDataByContactIds[params.entityId] ?? {});
    const id = yield* createOnce({formId: params.formId, id: params.noteId, write, find, held: known});
    // Its page shows it at once, and so does a form that is opened before the site has told it anew.
    const held = yield* select(Selectors.note(params.noteId, params.entityId));
    if (held) {
      const {noteText: note = held.note, subjectText: subject = held.subject} = params;
      yield* put(Actions.fetchOneSuccess(params.entityId, {...held, note, subject}));
    }
    if (id) yield* put(Actions.fetchOne(id, params.entityId));
    else yield* put(Actions.fetchUserNotesSnapshot(params.entityId));
  }

  return createModuleSaga({
    storageKey: 'notes-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    *onReset() {
      forget();
    },
    watch: () => [
      on(Actions.fetchNotesRequest, list.readPage),
      on(Actions.fetchUserNotesSnapshot, list.rereadHeld),
      on(
        Actions.fetchOne,
        reading(
          ({noteId}) => api.getNote(noteId),
          (note, {contactId}) => Actions.fetchOneSuccess(contactId, note),
        ),
      ),
      on(
        Actions.fetchNotePrivacyTypes,
        reading(() => api.getNotePrivacyTypes(), Actions.fetchNotePrivacyTypesSuccess),
      ),
      onWrite(Actions.updateNoteRequest, save),
      onWrite(Actions.deleteNoteRequest, function* ({noteId, contactId}) {
        yield* call(() => api.deleteNote(noteId));
        yield* put(Actions.deleteNoteSuccess(noteId, contactId));
        yield* put(Actions.fetchUserNotesSnapshot(contactId));
      }),
    ],
  })(dependencies);
};
