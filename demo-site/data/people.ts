/*
 * Creates the contacts: organisations, people and households, with their addresses, phone numbers
 * and other details. A contact's row is added first, because pictures and some addresses contain
 * its id, and is then completed. Organisations must exist before people, who pick an employer
 * among them, and people before households and jobs, which link existing contacts. Users with an
 * account take the same path as random people, but their known data replaces the draws.
 */
import type {Row} from '../db/tables';
import {pictureAddress} from '../site/address';
import {addAddress, addEmail, addPhone, addWebsite, slug} from './contactDetails';
import {dayOn, timeAgo, type Making} from './context';
import {JOBS, NAMES, ORGANISATION_KINDS, ORGANISATION_NAMES} from './names';
import {PLACES} from './places';

/**
 * HOME and WORK are location types, while PHONE and MOBILE are phone types. The values overlap, so
 * mixing them up would go unnoticed.
 */
const HOME = '1';
const WORK = '2';
const PHONE = '1';
const MOBILE = '2';

/**
 * One draw serves both dates, which keeps creation 500 hours before the last change: 1 gives 501
 * hours and 1 hour ago. Call it once for each contact.
 */
const stamps = (making: Making) => {
  const hours = making.random.int(1, 20_000);
  return {is_deleted: '0', created_date: timeAgo(making, hours + 500), modified_date: timeAgo(making, hours)};
};

export function addOrganisations(making: Making, count: number): Row[] {
  const {tables, random} = making;
  return Array.from({length: count}, (_, i) => {
    const place = random.pick(PLACES);
    const city = random.pick(place.cities);
    // Every third organisation of a call also carries its city's name. The index starts again with
    // each call, so a call for one never does.
    const name = `${random.pick(ORGANISATION_NAMES)} ${random.pick(ORGANISATION_KINDS)}${i % 3 === 2 ? ` ${city.name}` : ''}`;
    const row = tables.add('Contact', {
      contact_type: 'Organization',
      contact_sub_type: random.chance(0.3) ? [random.pick(['Sponsor', 'Partner'])] : undefined,
      organization_name: name,
      legal_name: random.chance(0.4) ? `${name} Association` : undefined,
      display_name: name,
      sort_name: name,
      ...stamps(making),
    });
    const domain = `${slug(name)}.example`;
    // The file name contains the id, which exists only once the row has been added.
    if (random.chance(0.5)) tables.change('Contact', row, {image_URL: pictureAddress(`logo-${row.id}.png`)});
    addAddress(making, row, place, city, WORK);
    addPhone(making, row, place, PHONE, true);
    addEmail(making, row, `office@${domain}`, WORK);
    addWebsite(making, row, `https://www.${domain}`, '1');
    if (random.chance(0.4)) addWebsite(making, row, `https://www.facebook.com/${slug(name)}`, '3');
    return row;
  });
}

/**
 * Keeps the family name and country beside the row, for addHouseholds to match relatives.
 */
export interface Person {
  row: Row;
  family: string;
  countryCode: string;
}

/** Data of a user with an account, which isn't random. */
interface Known {
  first: string;
  last: string;
  isWoman: boolean;
  phone: string;
  email: string;
}

export function addPeople(making: Making, count: number, employers: Row[]): Person[] {
  return Array.from({length: count}, () => addPerson(making, employers));
}

/**
 * Known data wins over random data, but employer, birth date, subtype and picture are drawn for
 * users too.
 */
export function addPerson(making: Making, employers: Row[], known?: Known): Person {
  const {tables, random} = making;
  // Users live in the first place, whose country their fixed phone numbers belong to.
  const place = known ? PLACES[0] : random.pick(PLACES);
  const names = NAMES[place.code];
  // Needs ?? rather than ||, since false is a valid answer: a known man would otherwise get a
  // random gender.
  const isWoman = known?.isWoman ?? random.chance(0.52);
  const firstNames = isWoman ? names.women : names.men;
  const first = known?.first ?? random.pick(firstNames);
  const last = known?.last ?? random.pick(names.families);
  const title = !known && random.chance(0.06) ? {id: '4', label: 'Dr. '} : {id: undefined, label: ''};
  // The length check keeps pick from being called on an empty list.
  const employer = random.chance(0.55) && employers.length > 0 ? random.pick(employers) : undefined;
  const row = tables.add('Contact', {
    contact_type: 'Individual',
    contact_sub_type: random.chance(0.2) ? [random.pick(['Student', 'Volunteer'])] : undefined,
    first_name: first,
    middle_name: !known && random.chance(0.08) ? random.pick(firstNames) : undefined,
    last_name: last,
    prefix_id: title.id,
    gender_id: known || random.chance(0.9) ? (isWoman ? '1' : '2') : undefined,
    birth_date: random.chance(0.7) ? dayOn(making, -random.int(16 * 365, 90 * 365)) : undefined,
    job_title: employer ? random.pick(JOBS) : undefined,
    employer_id: employer?.id,
    sort_name: `${last}, ${first}`,
    ...stamps(making),
  });
  // The middle name is usually undefined, and filter drops it so that no double space appears:
  // 'Dr. Anna Vogt'.
  tables.change('Contact', row, {
    display_name: `${title.label}${[first, row.middle_name, last].filter(Boolean).join(' ')}`,
    image_URL: random.chance(0.6) ? pictureAddress(`portrait-${row.id}.png`) : undefined,
  });
  addDetails(making, row, `${slug(first)}.${slug(last)}`, place, known);
  return {row, family: last, countryCode: place.code};
}

function addDetails(making: Making, row: Row, handle: string, place: (typeof PLACES)[number], known?: Known): void {
  const {tables, random} = making;
  // As in real data, not everybody has an address, a phone number or an e-mail address.
  if (known || random.chance(0.85)) addAddress(making, row, place, random.pick(place.cities), HOME);
  // A user's number is stored as given, because the account must show the same one.
  if (known) {
    tables.add('Phone', {
      contact_id: row.id,
      phone: known.phone,
      phone_type_id: MOBILE,
      location_type_id: HOME,
      is_primary: '1',
    });
  } else if (random.chance(0.8)) {
    addPhone(making, row, place, MOBILE, true);
    // Only people with a mobile number can have this second one.
    if (random.chance(0.25)) addPhone(making, row, place, PHONE, false);
  }
  if (known) addEmail(making, row, known.email, HOME);
  else if (random.chance(0.9)) {
    // The id keeps the addresses of people with the same name apart.
    addEmail(making, row, `${handle}${row.id}@example.org`, HOME);
    if (random.chance(0.2)) addEmail(making, row, `${handle}@work.example`, WORK, false);
  }
  if (random.chance(0.12)) addWebsite(making, row, `https://www.linkedin.com/in/${handle}-${row.id}`, '5');
}

/** Adds households of people with the same family name and country. */
export function addHouseholds(making: Making, count: number, people: Person[]): Row[] {
  const {tables, random} = making;
  // The relationship types must be in the tables by now; without a match, reading the id throws.
  const memberOf = tables.where('RelationshipType', 'name_a_b', 'Household Member of')[0].id;
  const headOf = tables.where('RelationshipType', 'name_a_b', 'Head of Household for')[0].id;
  return random.some(people, count).map((head) => {
    const name = `${head.family} household`;
    const row = tables.add('Contact', {
      contact_type: 'Household',
      household_name: name,
      display_name: name,
      sort_name: name,
      ...stamps(making),
    });
    const place = PLACES.find(({code}) => code === head.countryCode)!;
    addAddress(making, row, place, random.pick(place.cities), HOME);
    addPhone(making, row, place, PHONE, true);
    // The country is compared too, as the same family name could occur in two lists.
    const relatives = people.filter(
      (person) => person !== head && person.family === head.family && person.countryCode === head.countryCode,
    );
    // The head goes first, so index 0 marks the head's relationship. Without relatives the
    // household has one member.
    for (const [i, person] of [head, ...relatives.slice(0, random.int(1, 4))].entries()) {
      // The person is side a and the household side b; addMemberships searches by side b to find
      // the members.
      tables.add('Relationship', {
        contact_id_a: person.row.id,
        contact_id_b: row.id,
        relationship_type_id: i === 0 ? headOf : memberOf,
        is_active: '1',
      });
    }
    return row;
  });
}

/** Adds the relationship with the employer for everybody who has one. */
export function addJobs(making: Making, people: Person[]): void {
  const {tables, random} = making;
  const employeeOf = tables.where('RelationshipType', 'name_a_b', 'Employee of')[0].id;
  for (const {row} of people) {
    // employer_id is undefined for people without a job.
    if (!row.employer_id) continue;
    // This repeats the link already held in employer_id, so both must name the same organisation.
    tables.add('Relationship', {
      contact_id_a: row.id,
      contact_id_b: row.employer_id,
      relationship_type_id: employeeOf,
      is_active: '1',
      start_date: dayOn(making, -random.int(30, 4000)),
    });
  }
}
