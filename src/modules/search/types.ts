import type {AnyRecord, Id} from '#/core/utils/values';

/**
 * Narrows a search for contacts: fields of the CRM's contacts, which win over the search's own. The recent contacts
 * heed `contact_type` and the ids under `NOT IN`.
 */
export type SearchFilter = AnyRecord & {contact_type?: string; contact_id?: {'NOT IN'?: Id[]}};

/** Properties that `search.SearchModal` is opened with. */
export type SearchModalProps = {
  /** Makes the modal pick one contact: called once with its id, then the modal closes. */
  onContactChoose?: (contactId: string) => void;
  filter?: SearchFilter;
};
