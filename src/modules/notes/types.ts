import type {Id} from '#/core/utils/values';

/** What somebody wrote down about a contact, under the server's own field names. */
export type Note = {
  id: Id;
  subject?: string;
  /** Plain text. */
  note?: string;
  'privacy.label'?: string;
  'privacy.value'?: Id;
  /** On the site's clock. */
  modified_date?: string;
  /** Who wrote it … */
  contact_id?: Id;
  'contact_id.display_name'?: string;
  /** … and about whom. */
  entity_id?: Id;
};

/** Who may read a note. Notes hold the `value`. */
export type NotePrivacy = {id: Id; name: string; label: string; value: Id};

/** What the note form saves. */
export type NoteSaveParams = {
  /** Missing for a new note. */
  noteId?: Id;
  /** Names the open form: saved again after a lost answer, it changes what is there instead of adding it twice. */
  formId?: string;
  /** The contact that the note is about. */
  entityId: Id;
  /** What isn't told stays as the site has it. */
  noteText?: string;
  subjectText?: string;
  /** A new note without it gets the site's first choice. */
  privacyType?: Id;
  /** Who stands as its author. */
  contactId: Id;
};
