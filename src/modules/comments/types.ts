import type {Id} from '#/core/utils/values';

/** The record that a thread belongs to: an activity, a case or, for replies, another comment. */
export type Thread = {forEntityType: 'activity' | 'case' | 'note'; forEntityId: Id};

/** A comment, with the server's field names. */
export type Comment = {
  id: Id;
  entity?: Thread['forEntityType'];
  entity_id?: Id;
  'contact_id.display_name'?: string;
  'contact_id.image_URL'?: string;
  subject?: string;
  note?: string;
  /** On the site's clock. */
  modified_date?: string;
  /** Replies, oldest first. */
  comments?: Comment[];
};

export type NewComment = Thread & {
  text: string;
  title: string;
  /** For a reply: the thread that contains the answered comment. The site returns replies as part of that thread. */
  parentEntityType?: Thread['forEntityType'];
  parentEntityId?: Id;
};
