import {deleteOnce, getNewest, isFrom, MOST_FOUND} from '#/core/api/lostAnswers';
import {ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {Note, NotePrivacy, NoteSaveParams} from './types';

/** The notes module's requests. */
export class NotesApi {
  constructor(private api: RestApi) {}

  getNote(noteId: Id) {
    return this.api.get<Note>('Note', noteId, {fields: AppConfig.notes.userNotes.apiFields});
  }

  getNotesList(contactId: Id, range: PageRange) {
    const {apiFields, filters, sort} = AppConfig.notes.userNotes;
    return this.api.getList<Note>('Note', {
      fields: apiFields,
      filters: {...filters, entity_table: 'quillery_contact', entity_id: contactId},
      sortBy: sort,
      ...range,
    });
  }

  getNotePrivacyTypes() {
    return this.api.getList<NotePrivacy>('OptionValue', {
      filters: {option_group_id: 'note_privacy'},
      limit: ALL_ROWS,
      // A breakdown doesn't say that there are none: the next note would be open to everybody.
      emptyListErrors: [],
    });
  }

  /** Without an id a note is created. */
  updateNote(fields: AnyRecord) {
    return this.api.post('Note', {fields});
  }

  deleteNote(noteId: Id) {
    return deleteOnce(this.api, 'Note', noteId);
  }

  /** Ids of notes with just this text that were written after `since`. */
  async findNewNotes({entityId, contactId, noteText}: NoteSaveParams, since: number) {
    const newest = await getNewest<Note>(this.api, 'Note', {
      fields: ['id', 'note', 'modified_date'],
      filters: {entity_table: 'quillery_contact', entity_id: entityId, contact_id: contactId},
      limit: MOST_FOUND,
    });
    return newest
      .filter(({note, modified_date}) => note === noteText && isFrom(modified_date, since))
      .map(({id}) => id);
  }
}
