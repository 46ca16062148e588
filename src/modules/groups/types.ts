import type {Id} from '#/core/utils/values';

export type Group = {id: Id; title: string; name?: string; [field: string]: unknown};

/** Groups that a contact is in, groups that it has left, and smart groups. */
export type GroupListKey = 'actual' | 'past' | 'smart';

/** A contact's membership of a group. */
export type GroupContact = {
  id: Id;
  group_id: Id;
  title: string;
  description?: string;
  in_date?: string;
  /** How the contact was added: by an administrator, a web form … */
  in_method?: string;
  out_date?: string;
  out_method?: string;
};

/** Changes to a contact's membership of a group. A deleted membership isn't listed among the past groups. */
export type GroupChange = 'remove' | 'rejoin' | 'delete';
