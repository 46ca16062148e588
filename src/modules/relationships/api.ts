/*
 * Builds the requests that read, create, change and delete relationships. The key of a list
 * decides which entity is asked and how it is filtered, while active and inactive rows have the
 * same fields, order and paging. Rows and single relationships share one set of fields, so both
 * can be stored and shown in the same way.
 */
import {deleteOnce, getNewest, MAX_MATCHES} from '#/core/api/lostResponses';
import {ALL_CHOICES, ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import type {PageRange} from '#/core/store/pagedList';
import {DateUtils} from '#/core/utils/DateUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import {DUPLICATE} from './DuplicateRelationships';
import type {Relationship, RelationshipTypeOption, RelationsKey} from './types';

/**
 * The details of both sides are requested, because the contact whose list is shown can be on
 * either.
 */
const FIELDS = [
  ...['id', 'contact_id_b', 'contact_id_a', 'start_date', 'end_date'],
  ...[
    'contact_id_a.display_name',
    'contact_id_b.display_name',
    'contact_id_a.contact_type',
    'contact_id_b.contact_type',
  ],
  ...['relationship_type_id', 'contact_id_a.image_URL', 'contact_id_b.image_URL'],
  ...['relationship_type_id.label_b_a', 'relationship_type_id.label_a_b', 'case_id', 'is_active'],
];

export class RelationshipsApi {
  constructor(private api: RestApi) {}

  getRelationships(contactId: Id, pageKey: RelationsKey, range: PageRange) {
    // Compared with `end_date` on the site, so it has to be in the server's format.
    const now = DateUtils.serverDateFromTimestamp(Date.now());
    // 'cases' and 'inactive-cases' ask for relationships with a case, 'contacts' and
    // 'inactive-contacts' for those without one.
    const ofCase = {[pageKey.endsWith('cases') ? 'IS NOT NULL' : 'IS NULL']: 1};
    const shared = {'contact_id_a.is_deleted': 0, 'contact_id_b.is_deleted': 0};
    const options = {fields: FIELDS, sortBy: 'id', sortAsc: false, ...range};
    // An inactive relationship has the contact on side A or B, and is either disabled or past its
    // end date. That takes two separate groups of alternatives. The entity for active ones takes
    // the contact as a single `contact_id` instead.
    return pageKey.startsWith('inactive')
      ? this.api.getList<Relationship>('Relationship', {
          ...options,
          filters: {
            ...shared,
            case_id: ofCase,
            is_active: 0,
            end_date: {'<': now},
            contact_id_a: contactId,
            contact_id_b: contactId,
          },
          filtersCombination: {
            or: [
              ['contact_id_a', 'contact_id_b'],
              ['is_active', 'end_date'],
            ],
          },
        })
      : this.api.getList<Relationship>('FernhopActiveRelationship', {
          ...options,
          filters: {...shared, case: ofCase, end_date: {'>=': now}, contact_id: contactId},
          filtersCombination: {or: ['is_active', 'end_date']},
        });
  }

  getRelationship(id: Id) {
    return this.api.get<Relationship>('Relationship', id, {fields: FIELDS});
  }

  /** This entity expects fields and conditions in nested records. */
  getRelationshipsTypes(contactId: Id) {
    // The limit is lifted so that the form can offer all types at once.
    return this.api.getList<RelationshipTypeOption>('FernhopAllowedExtendedRelationshipTypes', {
      filters: {contact_id: contactId, fields: {}, filters: {is_active: '1'}, limit: ALL_ROWS},
      sortBy: 'label',
      emptyListErrors: ALL_CHOICES.emptyListErrors,
    });
  }

  /** Returns the ids of the relationships with these contacts and this type. */
  async findRelationships(sides: AnyRecord) {
    // Relationships that belong to a case are left out, so they don't count as matches for one
    // between contacts.
    const found = await getNewest<Relationship>(this.api, 'Relationship', {
      fields: ['id'],
      filters: {...sides, case_id: {'IS NULL': 1}},
      limit: MAX_MATCHES,
    });
    return found.map(({id}) => id);
  }

  /** Creates a relationship if `fields` has no id. */
  updateRelationship(fields: AnyRecord) {
    // A duplicate is declared as handled, because it is reported to the user as a count of its own
    // and not as a general failure.
    return this.api.post('Relationship', {fields, handledErrorCodes: [DUPLICATE]});
  }

  deleteRelationship(id: Id) {
    return deleteOnce(this.api, 'Relationship', id);
  }
}
