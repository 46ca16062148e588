import type {Id} from '#/core/utils/values';

/** What a thread hangs on: an activity, a case or, for replies, another comment. */
export type Thread = {forEntityType: 'activity' | 'case' | 'note'; forEntityId: Id};

/** A comment under the server's own field names. */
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
  /** For a reply, the thread of the comment that it answers: the site tells replies with that. */
  parentEntityType?: Thread['forEntityType'];
  parentEntityId?: Id;
};
