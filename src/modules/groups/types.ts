import type {Id} from '#/core/utils/values';

export type Group = {id: Id; title: string; name?: string; [field: string]: unknown};

/** Groups that a contact is in, was in, and falls into by rule. */
export type GroupListKey = 'actual' | 'past' | 'smart';

/** A contact's place in a group. */
export type GroupContact = {
  id: Id;
  group_id: Id;
  title: string;
  description?: string;
  in_date?: string;
  /** How the contact came in: by an administrator, a web form … */
  in_method?: string;
  out_date?: string;
  out_method?: string;
};

/** What can be done with a contact's place in a group. A deleted one leaves no trace among the past groups. */
export type GroupChange = 'remove' | 'rejoin' | 'delete';
