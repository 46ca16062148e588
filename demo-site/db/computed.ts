/*
 * Works out fields that no table stores, by following links between rows, turning stored values
 * into labels, counting or formatting. COMPUTED maps an entity and a field name to a function of
 * the row and the view. Nothing is cached here, so each read looks at the tables as they are at
 * that time. Small factories build the common lookups from table and column names, and the other
 * fields are written in place. The flags about rights come from isAllowed and so depend on the
 * view as well as on the row.
 */
import {isAllowed} from '../api/access';
import {SITE_ADDRESS} from '../site/address';
import type {View} from './fields';
import {optionByValue} from './options';
import type {Row, Value} from './tables';

type Computed = (row: Row, view: View) => Value | undefined;

/** Returns a contact's primary row in another table. Its columns are also fields of the contact. */
const primary = (entity: string, row: Row, {tables}: View): Row | undefined => {
  // The row marked as primary wins. If none is marked, the first one stands in, so a contact with
  // a single unmarked phone still shows it. Without rows the result is undefined.
  const rows = tables.where(entity, 'contact_id', row.id);
  return rows.find((item) => item.is_primary === '1') ?? rows[0];
};

/**
 * Returns a function, so the lookup happens when the field is read, not when COMPUTED is built.
 */
const ofPrimary =
  (entity: string, column: string): Computed =>
  (row, view) =>
    primary(entity, row, view)?.[column];

/**
 * Takes two steps: the primary address gives the id in the column ref, and that id gives the
 * record. For country, ref is 'country_id' and the result is the name in Country.
 */
const ofAddress =
  (ref: string, entity: string, column: string): Computed =>
  (row, view) =>
    view.tables.find(entity, primary('Address', row, view)?.[ref])?.[column];

/**
 * Group and column are passed separately because their names differ: activity_status is looked up
 * with status_id. A gender_id of '2' gives 'Male'.
 */
const optionLabel =
  (group: string, column: string): Computed =>
  (row, {tables}) =>
    optionByValue(tables, group, row[column])?.label;

const ofGroup =
  (column: string): Computed =>
  (row, {tables}) =>
    tables.find('Group', row.group_id)?.[column];

const ofContact =
  (column: string): Computed =>
  (row, {tables}) =>
    tables.find('Contact', row.contact_id)?.[column];

/** The contact's data, which lists of cases and contributions show. */
const NAMED_CONTACT = {
  contact_type: ofContact('contact_type'),
  contact_first_name: ofContact('first_name'),
  contact_last_name: ofContact('last_name'),
  contact_display_name: ofContact('display_name'),
  contact_image_URL: ofContact('image_URL'),
};

const flag = (set: boolean): string => (set ? '1' : '0');

/** Computed fields, which aren't in any table, by entity and name. */
export const COMPUTED: Record<string, Record<string, Computed>> = {
  Contact: {
    contact_id: (row) => row.id,
    contact_is_deleted: (row) => row.is_deleted,
    gender: optionLabel('gender', 'gender_id'),
    individual_prefix: optionLabel('individual_prefix', 'prefix_id'),
    individual_suffix: optionLabel('individual_suffix', 'suffix_id'),
    // An employer is itself a contact, so the name comes from another row of the same table.
    current_employer: (row, {tables}) => tables.find('Contact', row.employer_id)?.display_name,
    current_employer_id: (row) => row.employer_id,
    email: ofPrimary('Email', 'email'),
    phone: ofPrimary('Phone', 'phone'),
    street_address: ofPrimary('Address', 'street_address'),
    city: ofPrimary('Address', 'city'),
    postal_code: ofPrimary('Address', 'postal_code'),
    geo_code_1: ofPrimary('Address', 'geo_code_1'),
    geo_code_2: ofPrimary('Address', 'geo_code_2'),
    state_province_id: ofPrimary('Address', 'state_province_id'),
    state_province: ofAddress('state_province_id', 'StateProvince', 'abbreviation'),
    state_province_name: ofAddress('state_province_id', 'StateProvince', 'name'),
    country_id: ofPrimary('Address', 'country_id'),
    country: ofAddress('country_id', 'Country', 'name'),
    // Without the filter, groups that a contact has left would be listed too, as their rows stay
    // with the status 'Removed'.
    group: (row, {tables}) =>
      tables
        .where('GroupContact', 'contact_id', row.id)
        .filter((member) => member.status === 'Added')
        .map((member) => String(member.group_id)),
    tag: (row, {tables}) => tables.where('EntityTag', 'entity_id', row.id).map((tagged) => String(tagged.tag_id)),
    can_view: (row, view) => flag(isAllowed(view, 'Contact', 'view', row)),
    can_edit: (row, view) => flag(isAllowed(view, 'Contact', 'edit', row)),
    can_delete: (row, view) => flag(isAllowed(view, 'Contact', 'delete', row)),
  },
  OptionValue: {
    is_visible_in_ui: () => '1',
    option_group: (row, {tables}) => tables.find('OptionGroup', row.option_group_id)?.name,
  },
  Activity: {
    /** Everybody involved in the activity. */
    contact_id: (row) => [
      ...new Set([row.source_contact_id ?? [], row.assignee_contact_id ?? [], row.target_contact_id ?? []].flat()),
    ],
    // The case comes first here and in the type and title below, so that the three agree: with a
    // case_id of '5' they give '5', 'case' and the subject of that case. Without a case, a
    // source_record_id counts as an event, and the title is the activity's own subject.
    source_record_id: (row) => row.case_id ?? row.source_record_id,
    source_record_type: (row) => (row.case_id ? 'case' : row.source_record_id ? 'event' : undefined),
    source_record_title: (row, {tables}) => tables.find('Case', row.case_id)?.subject ?? row.subject,
    status: optionLabel('activity_status', 'status_id'),
    activity_name: optionLabel('activity_type', 'activity_type_id'),
    short_description: (row) => shorten(row.details),
    case_type_is_active: () => '1',
    can_edit: (row, view) => flag(isAllowed(view, 'Activity', 'edit', row)),
    can_edit_status: (row, view) => flag(isAllowed(view, 'Activity', 'edit', row)),
    can_delete: (row, view) => flag(isAllowed(view, 'Activity', 'delete', row)),
    source_contact_name: (row, {tables}) => tables.find('Contact', row.source_contact_id)?.display_name,
  },
  Case: {
    is_active: () => '1',
    ...NAMED_CONTACT,
    activities: (row, {tables}) => tables.where('Activity', 'case_id', row.id).map(({id}) => id),
    short_description: (row) => shorten(row.details),
    // This flag and the next both ask for the right to edit the case, so they always agree.
    can_create_activity: (row, view) => flag(isAllowed(view, 'Case', 'edit', row)),
    can_add_all_roles: (row, view) => flag(isAllowed(view, 'Case', 'edit', row)),
  },
  Event: {
    event_type: optionLabel('event_type', 'event_type_id'),
    event_title: (row) => row.title,
    event_description: (row) => row.description,
    event_start_date: (row) => row.start_date,
    event_end_date: (row) => row.end_date,
    url: (row) => `${SITE_ADDRESS}/#event-${row.id}`,
    currency_symbol: (row) => (row.currency === 'GBP' ? '£' : row.currency),
    // Registrations whose status isn't counted are left out: of three participants, one of them
    // with a status where is_counted is '0', the result is '2'.
    registered_participants_count: (row, {tables}) =>
      String(
        tables
          .where('Participant', 'event_id', row.id)
          .filter(({status_id}) => tables.find('ParticipantStatusType', status_id)?.is_counted === '1').length,
      ),
  },
  Participant: {
    participant_id: (row) => row.id,
    event_title: (row, {tables}) => tables.find('Event', row.event_id)?.title,
    event_start_date: (row, {tables}) => tables.find('Event', row.event_id)?.start_date,
    display_name: ofContact('display_name'),
    first_name: ofContact('first_name'),
    last_name: ofContact('last_name'),
    image_URL: ofContact('image_URL'),
    contact_type: ofContact('contact_type'),
    participant_status_id: (row) => row.status_id,
    participant_status: (row, {tables}) => tables.find('ParticipantStatusType', row.status_id)?.label,
    participant_register_date: (row) => row.register_date,
    participant_role: optionLabel('participant_role', 'role_id'),
    // Derived from the id alone, so it stays the same at each read: id 3 gives token23757.
    qr_token: (row) => `token${Number(row.id) * 7919}`,
  },
  ContributionPage: {
    // A stored address wins, and only without one is it built from the id.
    page_URL: (row) => row.page_URL ?? `${SITE_ADDRESS}/pay/donation?reset=1&id=${row.id}`,
  },
  Contribution: {
    format_total_amount: (row) => formatMoney(Number(row.total_amount), String(row.currency)),
    financial_type_name: (row, {tables}) => tables.find('FinancialType', row.financial_type_id)?.name,
    contribution_status: optionLabel('contribution_status', 'contribution_status_id'),
    display_name: ofContact('display_name'),
    ...NAMED_CONTACT,
  },
  GroupContact: {
    title: ofGroup('title'),
    description: ofGroup('description'),
    is_hidden: ofGroup('is_hidden'),
    group_contact_status: (row) => row.status,
    smart_group: () => '0',
  },
  Membership: {
    membership_name: (row, {tables}) => tables.find('MembershipType', row.membership_type_id)?.name,
    // Except for memberships that are cancelled, for life, or paid for by another contact.
    can_renewal: (row) => flag(row.status_id !== '6' && !!row.end_date && !row.by_relationship_contact_id),
    format_renewal_amount: (row, {tables}) =>
      formatMoney(Number(tables.find('MembershipType', row.membership_type_id)?.minimum_fee), 'GBP'),
    // Each year is paid for on its first day.
    last_payment_receive_date: (row) => `${String(row.start_date)} 09:30:00`,
    payment_instrument: () => 'Credit Card',
    // Goes from the membership to its type, and from there to the contact in member_of_contact_id.
    organization_name: (row, {tables}) =>
      tables.find('Contact', tables.find('MembershipType', row.membership_type_id)?.member_of_contact_id)?.display_name,
    // Gives an empty text rather than undefined when there is no end date.
    expiration_date: (row) => row.end_date ?? '',
    // Different dates mark the membership as renewed. While start and join date are equal, the
    // field has no value.
    activity_type_id: (row) => (row.join_date === row.start_date ? undefined : 'renew'),
    qrCode: (row) => `${SITE_ADDRESS}/files/membership-${row.id}.png`,
  },
};

/** Formats an amount as the site does: "£ 1,234.50". */
export const formatMoney = (amount: number, currency: string): string => {
  // A currency that has no sign in this list is shown by its code, as in 'CHF 12.00'.
  const sign = {GBP: '£', EUR: '€', USD: '$'}[currency] ?? currency;
  // Both limits are 2, so a whole amount such as 40 still ends in '.00'.
  return `${sign} ${amount.toLocaleString('en-GB', {minimumFractionDigits: 2, maximumFractionDigits: 2})}`;
};

/**
 * Each tag becomes a space rather than nothing, so that words parted only by a line break tag
 * don't run together. The surplus spaces are merged afterwards, and missing details give an empty
 * text.
 */
const shorten = (html: Value | undefined): string => {
  const text = String(html ?? '')
    .replace(/<[^>]*>/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
  // 137 characters and three dots make 140 again: a text of 140 stays whole, and one of 141 loses
  // its last four characters to the dots.
  return text.length > 140 ? `${text.slice(0, 137)}...` : text;
};
