import type {Id} from '#/core/utils/values';

/** A contact's four lists. An inactive relationship was disabled or has ended. */
export type RelationsKey = 'contacts' | 'cases' | 'inactive-contacts' | 'inactive-cases';

/** A relationship between two contacts, with the server's field names. */
export type Relationship = {
  id: Id;
  contact_id_a: Id;
  contact_id_b: Id;
  'contact_id_a.display_name'?: string;
  'contact_id_b.display_name'?: string;
  'contact_id_a.contact_type'?: string;
  'contact_id_b.contact_type'?: string;
  'contact_id_a.image_URL'?: string;
  'contact_id_b.image_URL'?: string;
  relationship_type_id: Id;
  /** What side A is to side B, and the other way round. */
  'relationship_type_id.label_a_b'?: string;
  'relationship_type_id.label_b_a'?: string;
  /** Calendar days. */
  start_date?: string;
  end_date?: string;
  case_id?: Id;
  is_active?: Id;
};

/** A type of relationship that a contact can have, as seen from that contact. */
export type RelationshipTypeOption = {
  /** The type's id with the contact's side: `5_a_b` where the contact is side A. */
  value: string;
  label: string;
  relationship_type_id: Id;
  contact_position_in_relations: string;
  /** `Individual` …; empty for any. */
  contact_type_a?: string;
  contact_type_b?: string;
};

export type RelationshipUpdate = {
  /** Identifies the open form, so that saving it again doesn't create the same relationships twice. */
  formId?: string;
  /** The relationship to change. If missing, one is created for each contact. */
  relationId?: Id;
  /** The contact whose relationships are shown. */
  contactId: Id;
  /** The contacts on the other side. */
  assignedContacts: Id[];
  /** The type and the dates stay unchanged if missing. */
  relationTypeId?: Id;
  /** Whether `contactId` is side A of the type. */
  contactPositionA: boolean;
  /** `YYYY-MM-DD`, or empty. */
  startDate?: string;
  endDate?: string;
};

export type RelationshipChange = 'enable' | 'disable' | 'delete';
