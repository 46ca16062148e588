/*
 * Builds the addresses, phones, e-mails and websites of sample contacts. Each function adds one
 * row that refers to the contact by id, so the contact must be stored first. Addresses and phones
 * draw from the generator in `making`, which callers share, so an extra draw here changes what is
 * drawn afterwards.
 */
import type {Row} from '../db/tables';
import type {Making} from './context';
import type {City, Place} from './places';

/**
 * Pairs two lists by position, so a letter added to one needs its partner at the same place in the
 * other. The underscore stands for a letter that is dropped. Only small letters are needed, as
 * `slug` lowers the name first: 'Юлія' becomes 'iuliia'.
 */
const LATIN: Record<string, string> = Object.fromEntries(
  [...'абвгґдеєжзиіїйклмнопрстуфхцчшщьюя'].map((letter, i) => [
    letter,
    'a b v h g d e ie zh z y i i i k l m n o p r s t u f kh ts ch sh shch _ iu ia'.split(' ')[i].replace('_', ''),
  ]),
);

/** Converts a name for an e-mail address: Latin letters, digits and hyphens only. */
export const slug = (name: string): string =>
  [...name.toLowerCase()]
    .map((letter) => LATIN[letter] ?? letter)
    .join('')
    .normalize('NFD')
    .replace(/[ßı]/g, (letter) => (letter === 'ß' ? 'ss' : 'i'))
    .replace(/[^a-z0-9 -]/g, '')
    .trim()
    .replace(/ +/g, '-');

/** Moves a coordinate a little, so that a city's homes aren't all in the same place on the map. */
const near = (making: Making, degrees: number): string => (degrees + (making.random.next() - 0.5) * 0.08).toFixed(6);

export function addAddress(making: Making, contact: Row, place: Place, city: City, locationType: string): void {
  const {tables, random} = making;
  const street = random.pick(place.streets);
  const number = random.int(1, 180);
  // The country must be in the tables, since its id is read at once.
  const country = tables.where('Country', 'iso_code', place.code)[0];
  // Searched within the country, as states elsewhere may share the name. A city without a match
  // gets no state.
  const state = tables.where('StateProvince', 'country_id', country.id).find((row) => row.name === city.state);
  // Coordinates move by at most 0.04 degrees each way: a draw of 0.75 adds 0.02, so 51.5 becomes
  // '51.520000'.
  tables.add('Address', {
    contact_id: contact.id,
    street_address: place.numberFirst ? `${number} ${street}` : `${street} ${number}`,
    supplemental_address_1: random.chance(0.1) ? `Flat ${random.int(1, 40)}` : undefined,
    city: city.name,
    postal_code: city.postalCode,
    country_id: country.id,
    state_province_id: state?.id,
    geo_code_1: near(making, city.latitude),
    geo_code_2: near(making, city.longitude),
    location_type_id: locationType,
    is_primary: '1',
  });
}

export function addPhone(making: Making, contact: Row, place: Place, type: string, isPrimary: boolean): void {
  const {tables, random} = making;
  // Each # gets a digit of its own because the replacement is a function; a plain string would
  // repeat one digit. Only phones of type '1' can have an extension, about one in five.
  tables.add('Phone', {
    contact_id: contact.id,
    phone: place.phone.replace(/#/g, () => String(random.int(0, 9))),
    phone_type_id: type,
    phone_ext: type === '1' && random.chance(0.2) ? String(random.int(10, 99)) : undefined,
    location_type_id: isPrimary ? '1' : '2',
    is_primary: isPrimary ? '1' : '0',
  });
}

/**
 * Primary unless told otherwise, and other rows aren't changed, so a contact's second address has
 * to be added with false.
 */
export function addEmail({tables}: Making, contact: Row, email: string, locationType: string, isPrimary = true): void {
  tables.add('Email', {
    contact_id: contact.id,
    email,
    location_type_id: locationType,
    is_primary: isPrimary ? '1' : '0',
  });
}

export function addWebsite({tables}: Making, contact: Row, url: string, type: string): void {
  tables.add('Website', {contact_id: contact.id, url, website_type_id: type});
}
