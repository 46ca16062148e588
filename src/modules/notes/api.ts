import {deleteOnce, getNewest, isGone, isLaterThan, MAX_MATCHES} from '#/core/api/lostResponses';
import {ALL_CHOICES, BREAKDOWN_ERROR, QuilApiError, type RestApi} from '#/core/api/RestApi';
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

  /** Whether a request for the note has failed because it was deleted. */
  isNoteGone(error: unknown, noteId: Id) {
    return isGone(error, this.api, 'Note', noteId);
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

  /** Returns the options for who may read a note; empty if the site refuses to list them. */
  async getNotePrivacyTypes(): Promise<NotePrivacy[]> {
    try {
      return await this.api.getList('OptionValue', {
        filters: {option_group_id: 'note_privacy'},
        ...ALL_CHOICES,
        handledErrorCodes: 'all',
      });
    } catch (error) {
      // A breakdown of the site is no refusal: with an empty list, the next note would be open to everybody.
      if (error instanceof QuilApiError && error.kind === 'API_ERROR' && error.message !== BREAKDOWN_ERROR) return [];
      throw error;
    }
  }

  /** Creates a note if `fields` has no id. */
  updateNote(fields: AnyRecord) {
    return this.api.post('Note', {fields});
  }

  deleteNote(noteId: Id) {
    return deleteOnce(this.api, 'Note', noteId);
  }

  /** Returns the ids of notes with exactly this text that were written after `since`. */
  async findNewNotes({entityId, contactId, noteText}: NoteSaveParams, since: number) {
    const newest = await getNewest<Note>(this.api, 'Note', {
      fields: ['id', 'note', 'modified_date'],
      filters: {entity_table: 'quillery_contact', entity_id: entityId, contact_id: contactId},
      limit: MAX_MATCHES,
    });
    return newest
      .filter(({note, modified_date}) => note === noteText && isLaterThan(modified_date, since))
      .map(({id}) => id);
  }
}
