/*
 * Fills the tables with the lookup lists that other records point to: option groups, contact and
 * location types, countries with their states, and relationship types. addReferenceLists runs the
 * steps in a fixed order, and addOptions writes one group with its values. Much depends on order,
 * because an option without a value of its own is stored under its position, and some links rely
 * on ids given in the order of adding.
 */
import type {Tables} from '../db/tables';
import {OTHER_COUNTRIES, PLACES} from './places';

/** An option's label, or its label and the name that the site's code uses for it. */
type Option = string | {label: string; name: string; value?: string};

const named = (label: string, name: string): Option => ({label, name});

/**
 * Order matters within and between groups. Values are mostly positions, so moving an entry changes
 * what stored records mean. The id of "Open Case" also depends on the groups before it: 3 genders,
 * 3 priorities and 12 activity types make 18, while its value is '12'.
 */
const OPTION_GROUPS: Record<string, Option[]> = {
  gender: ['Female', 'Male', 'Other'],
  priority: ['Urgent', 'Normal', 'Low'],
  // "Open Case" gets the id 18 at this place, which it has on every site.
  activity_type: [
    ...['Meeting', 'Phone Call', 'Email', 'Text message', 'Home visit', 'Interview', 'Volunteering'],
    ...['Event Registration', 'Membership Signup', 'Contribution', 'Follow up', 'Open Case'],
  ],
  individual_prefix: ['Mrs.', 'Ms.', 'Mr.', 'Dr.', 'Mx.'],
  individual_suffix: ['Jr.', 'Sr.', 'II', 'III', 'PhD'],
  phone_type: ['Phone', 'Mobile', 'Fax', 'Pager', 'Voicemail'],
  website_type: ['Work', 'Main', 'Facebook', 'Instagram', 'LinkedIn', 'YouTube', 'Twitter'],
  // The only group whose values start from 0.
  note_privacy: ['None', 'Author Only'].map((label, i) => ({label, name: label, value: String(i)})),
  activity_status: [
    ...['Scheduled', 'Completed', 'Cancelled', 'Left Message', 'Unreachable', 'Not Required', 'Available'],
    'No-show',
  ],
  event_type: ['Conference', 'Exhibition', 'Fundraiser', 'Meeting', 'Performance', 'Workshop'],
  contribution_status: ['Completed', 'Pending', 'Cancelled', 'Failed', 'Refunded'],
  payment_instrument: ['Credit Card', 'Debit Card', 'Cash', 'Check', 'EFT'],
  participant_role: ['Attendee', 'Volunteer', 'Host', 'Speaker'],
};

/** The app's tabs, in the order that the site's administrator has set. */
const TABS = [
  ...['Calendar', 'Activities', 'Contacts', 'Events', 'Cases', 'Relationships', 'Memberships', 'Contributions'],
  ...['Notes', 'Groups', 'Tags', 'Surveys'],
];

/**
 * Each row gives the name from A to B, the name from B to A, and then the contact types of A and
 * B. Symmetric types repeat the same name.
 */
const RELATIONSHIP_TYPES = [
  ['Employee of', 'Employer of', 'Individual', 'Organization'],
  ['Volunteer for', 'Volunteer is', 'Individual', 'Organization'],
  ['Household Member of', 'Household Member is', 'Individual', 'Household'],
  ['Head of Household for', 'Head of Household is', 'Individual', 'Household'],
  ['Spouse of', 'Spouse of', 'Individual', 'Individual'],
  ['Child of', 'Parent of', 'Individual', 'Individual'],
  ['Sibling of', 'Sibling of', 'Individual', 'Individual'],
];

/** Adds the lists that all other records refer to. */
export function addReferenceLists(tables: Tables): void {
  for (const [group, options] of Object.entries(OPTION_GROUPS)) addOptions(tables, group, options);
  addOptions(
    tables,
    'fernhop_tabs',
    TABS.map((label) => named(label, `fernhop_tab_${label.toLowerCase()}`)),
  );
  addContactTypes(tables);
  for (const name of ['Home', 'Work', 'Main', 'Other', 'Billing']) {
    tables.add('LocationType', {name, display_name: name, is_active: '1', is_default: name === 'Home' ? '1' : '0'});
  }
  addCountries(tables);
  for (const [nameAB, nameBA, typeA, typeB] of RELATIONSHIP_TYPES) {
    tables.add('RelationshipType', {
      name_a_b: nameAB,
      label_a_b: nameAB,
      name_b_a: nameBA,
      label_b_a: nameBA,
      contact_type_a: typeA,
      contact_type_b: typeB,
      is_active: '1',
    });
  }
}

export function addOptions(tables: Tables, group: string, options: Option[]): void {
  const {id} = tables.add('OptionGroup', {name: group, title: group.replaceAll('_', ' ')});
  options.forEach((option, i) => {
    const place = String(i + 1);
    // A plain string serves as both label and name. The value falls back to the position, so
    // 'Male' gets '2', while note_privacy keeps its own '0' and '1'.
    const {label, name, value = place} = typeof option === 'string' ? {label: option, name: option} : option;
    tables.add('OptionValue', {option_group_id: id, label, name, value, weight: place, is_active: '1'});
  });
}

function addContactTypes(tables: Tables): void {
  for (const name of ['Individual', 'Household', 'Organization']) {
    tables.add('ContactType', {name, label: name === 'Organization' ? 'Organisation' : name, is_active: '1'});
  }
  // The second item is the parent's id: '1' is Individual and '3' is Organization, by the order in
  // the loop above. Hence the three main types have to be added first.
  const subTypes = [
    ['Student', '1'],
    ['Volunteer', '1'],
    ['Sponsor', '3'],
    ['Partner', '3'],
  ];
  for (const [name, parent] of subTypes) {
    tables.add('ContactType', {name, label: name, parent_id: parent, is_active: '1'});
  }
}

function addCountries(tables: Tables): void {
  // Keyed by name, so several places in one country give a single entry, and a country in both
  // lists takes the code from PLACES.
  const countries = {...OTHER_COUNTRIES, ...Object.fromEntries(PLACES.map(({country, code}) => [country, code]))};
  for (const [name, code] of Object.entries(countries).sort(([a], [b]) => a.localeCompare(b, 'en'))) {
    const {id} = tables.add('Country', {name, iso_code: code});
    // A country without a place gets no states.
    for (const [state, abbreviation] of Object.entries(PLACES.find((place) => place.code === code)?.states ?? {})) {
      tables.add('StateProvince', {name: state, abbreviation, country_id: id});
    }
  }
}
