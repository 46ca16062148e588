import type {Id} from '#/core/utils/values';

/** A note about a contact, with the server's field names. */
export type Note = {
  id: Id;
  subject?: string;
  /** Plain text. */
  note?: string;
  'privacy.label'?: string;
  'privacy.value'?: Id;
  /** On the site's clock. */
  modified_date?: string;
  /** The author. */
  contact_id?: Id;
  'contact_id.display_name'?: string;
  /** The contact that the note is about. */
  entity_id?: Id;
};

/** An option for who may read a note. Notes refer to it by `value`. */
export type NotePrivacy = {id: Id; name: string; label: string; value: Id};

/** The data that the note form saves. */
export type NoteSaveParams = {
  /** Missing for a new note. */
  noteId?: Id;
  /** Identifies the open form, so that saving again after a lost response doesn't create a second note. */
  formId?: string;
  /** The contact that the note is about. */
  entityId: Id;
  /** Text and subject stay unchanged if missing. */
  noteText?: string;
  subjectText?: string;
  /** If missing, a new note gets the site's first option. */
  privacyType?: Id;
  /** The contact to store as the author. */
  contactId: Id;
};
