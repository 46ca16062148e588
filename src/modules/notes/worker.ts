import {createFormMemory} from '#/core/store/createOnce';
import {call, put, select, spawn} from '#/core/store/effects';
import type {RootWorker, WorkerDependencies} from '#/core/store/FeatureModule';
import {fetchAndStore} from '#/core/store/fetchAndStore';
import {createModuleSaga, on, onWrite, untilReset} from '#/core/store/moduleSaga';
import {createPagedList} from '#/core/store/pagedList';
import {readRecord} from '#/core/store/readRecord';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';
import {sameId, type Id} from '#/core/utils/values';
import {Selectors as ContactsSelectors, SharedSagas as ContactsSagas} from '#/modules/contacts';

import {Actions} from './actions';
import {NotesApi} from './api';
import {notesList, Selectors} from './slice';
import type {Note, NoteSaveParams} from './types';

type ListRequest = {contactId: Id; reset?: boolean};
const keyOf = ({contactId}: ListRequest) => String(contactId);

export const createSaga = (dependencies: WorkerDependencies): RootWorker => {
  const api = new NotesApi(dependencies.restApi);
  const createOnce = createFormMemory();

  const list = createPagedList({
    name: 'NOTES LIST',
    list: notesList,
    keyOf,
    *fetchRows(range, {contactId}: ListRequest) {
      const notes = yield* call(() => api.getNotesList(contactId, range));
      const ids = notes.flatMap(({contact_id: author}) => author ?? []);
      // Fetches the authors in the background, as a note's page links to them.
      yield* spawn(untilReset, () => ContactsSagas.checkDownloadContacts({ids}));
      return notes;
    },
    pageFetched: (rows, {contactId, reset}) => Actions.fetchDataSuccess(contactId, rows, Boolean(reset)),
    pageFailed: ({contactId}) => Actions.fetchDataFailure(contactId),
    refetching: {
      started: () => Actions.fetchNotesSnapshotStarted(),
      fetched: (rows, count, {contactId}) => Actions.fetchNotesSnapshotSuccess(contactId, rows, count),
      failed: () => Actions.fetchNotesSnapshotError(),
    },
  });

  /** Fetches the default for a new note saved before it was known: without one, everybody could read the note. */
  function* getPrivacy({noteId, privacyType}: NoteSaveParams) {
    if (noteId || privacyType !== undefined) return privacyType;
    const [first] = yield* call(() => api.getNotePrivacyTypes());
    return first?.value ?? 0;
  }

  /** Stores the saved values at once, since fetching the note again may take long or fail. */
  function* storeSent(id: Id, {entityId, contactId, noteText, subjectText}: NoteSaveParams, privacy?: Id) {
    const state: RootState = yield* select();
    const sent: Note = {
      id,
      entity_id: entityId,
      contact_id: contactId,
      'contact_id.display_name': ContactsSelectors.contact(contactId)(state)?.display_name,
      modified_date: DateUtils.serverDateFromTimestamp(Date.now()),
      ...(noteText !== undefined && {note: noteText}),
      ...(subjectText !== undefined && {subject: subjectText}),
      ...(privacy !== undefined && {
        'privacy.value': privacy,
        'privacy.label': state.notes.notePrivacyTypes.find(({value}) => sameId(value, privacy))?.label,
      }),
    };
    yield* put(Actions.fetchOneSuccess(entityId, {...Selectors.note(id, entityId)(state), ...sent}));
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
    const knownIds = Object.keys((yield* select()).notes.notesDataByContactIds[params.entityId] ?? {});
    const id = yield* createOnce({formId: params.formId, id: params.noteId, write, find, knownIds});
    if (id) yield* storeSent(id, params, privacy);
  }

  function* fetchOne({noteId, contactId}: ReturnType<typeof Actions.fetchOne>) {
    const note = yield* readRecord({
      read: () => api.getNote(noteId),
      isGone: (error) => api.isNoteGone(error, noteId),
      gone: () => Actions.deleteNoteSuccess(noteId, contactId),
    });
    yield* put(Actions.fetchOneSuccess(contactId, note));
  }

  return createModuleSaga({
    storageKey: 'notes-data',
    loadSuccess: Actions.loadSuccess,
    rehydration: Selectors.rehydration,
    watch: () => [
      on(Actions.fetchNotesRequest, list.fetchPage),
      on(Actions.fetchUserNotesSnapshot, list.refetchRows),
      on(Actions.fetchOne, fetchOne),
      on(
        Actions.fetchNotePrivacyTypes,
        fetchAndStore(() => api.getNotePrivacyTypes(), Actions.fetchNotePrivacyTypesSuccess),
      ),
      onWrite(Actions.updateNoteRequest, save, ({params, requestKey}) => params.noteId ?? params.formId ?? requestKey),
      onWrite(
        Actions.deleteNoteRequest,
        function* ({noteId, contactId}) {
          yield* call(() => api.deleteNote(noteId));
          yield* put(Actions.deleteNoteSuccess(noteId, contactId));
        },
        ({noteId}) => noteId,
      ),
    ],
  })(dependencies);
};
