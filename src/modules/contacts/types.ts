import type {Id} from '#/core/utils/values';

type ContactEmail = {id: Id; email: string; location_type_id?: Id; is_primary?: Id};

type ContactPhone = {
  id: Id;
  phone: string;
  phone_type_id?: Id;
  'phone_type_id.label'?: string;
  phone_ext?: string;
  is_primary?: Id;
};

export type ContactAddress = {
  id: Id;
  street_address?: string;
  supplemental_address_1?: string;
  supplemental_address_2?: string;
  supplemental_address_3?: string;
  city?: string;
  postal_code?: string;
  country_id?: Id;
  'country_id.name'?: string;
  state_province_id?: Id;
  'state_province_id.name'?: string;
  geo_code_1?: string;
  geo_code_2?: string;
  location_type_id?: Id;
  is_primary?: Id;
};

export type ContactWebsite = {
  id: Id;
  url: string;
  'website_type_id.value'?: Id;
  'website_type_id.label'?: string;
  'website_type_id.id'?: Id;
};

/** The response to a chained request. */
type Chained<Row> = {values?: Row[]};

/**
 * A contact, with the server's field names. Rows of lists only have names, picture and type; profiles have all fields.
 */
export type Contact = {
  /** Both hold the same id; list rows have the second only. */
  id?: Id;
  contact_id?: Id;
  /** `Individual`, `Organization` or `Household`. */
  contact_type?: string;
  contact_sub_type?: string[] | string;
  display_name?: string;
  sort_name?: string;
  first_name?: string;
  middle_name?: string;
  last_name?: string;
  prefix_id?: Id;
  suffix_id?: Id;
  organization_name?: string;
  legal_name?: string;
  household_name?: string;
  job_title?: string;
  current_employer?: string;
  current_employer_id?: Id;
  gender?: string;
  gender_id?: Id;
  birth_date?: string;
  image_URL?: string;
  /** The primary e-mail, phone and address. */
  email?: string;
  phone?: string;
  street_address?: string;
  city?: string;
  postal_code?: string;
  state_province?: string;
  state_province_name?: string;
  country?: string;
  geo_code_1?: string;
  geo_code_2?: string;
  /** Whether the user may view, edit or delete the contact. If missing, the user's permissions decide. */
  can_view?: Id | boolean;
  can_edit?: Id | boolean;
  can_delete?: Id | boolean;
  /** All addresses, phones and e-mails, the primary one first. Only in profiles. */
  'api.Address.get'?: Chained<ContactAddress>;
  'api.Phone.get'?: Chained<ContactPhone>;
  'api.Email.get'?: Chained<ContactEmail>;
  /** Added by the app: the primary address in one line, and the contact's websites. */
  address?: string;
  websites?: ContactWebsite[];
  [field: string]: unknown;
};

/** A contact with all fields. */
export type Profile = Contact & {contact_id: Id};

/** Empty values don't filter; the server gets them as they are. */
export type ContactsFilter = {
  display_name: string;
  /** Name of a top-level contact type, such as `Individual`. */
  contact_type: string;
  tag: Id[];
  group: Id[];
};

/** A relationship through which a contact belongs to an organisation or household. */
export type Member = {
  id: Id;
  contact_id_a: Id;
  'contact_id_a.display_name'?: string;
  'contact_id_a.image_URL'?: string;
  'contact_id_a.contact_type'?: string;
  'relationship_type_id.label_a_b'?: string;
};

/** The server's whole response for a page of members. */
export type MembersResponse = {values?: Member[] | Record<string, Member>; total_count?: number | string};

export type ContactTypeRow = {id: Id; name: string; label: string; [field: string]: unknown};

/** What can be deleted: a contact, or one of its e-mails, phones, websites and addresses. */
export type ContactEntity = 'Contact' | RowEntity;
export type RowEntity = 'Email' | 'Phone' | 'Website' | 'Address';

/** A picture that the user has picked on the phone. */
export type NewPicture = {uri: string; fileName?: string};
