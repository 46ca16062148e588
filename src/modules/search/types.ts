import type {AnyRecord, Id} from '#/core/utils/values';

/**
 * Conditions for a search, by the CRM's field names. They override the search's own. Recent contacts only follow
 * `contact_type` and the ids under `NOT IN`.
 */
export type SearchFilter = AnyRecord & {contact_type?: string; contact_id?: {'NOT IN'?: Id[]}};

/** Properties that `search.SearchModal` is opened with. */
export type SearchModalProps = {
  /** Makes the modal pick one contact: called once with its id, then the modal closes. */
  onContactChoose?: (contactId: string) => void;
  filter?: SearchFilter;
};
