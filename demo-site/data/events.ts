/*
 * Fills the tables with participant statuses, one venue and a fixed list of events, each with its
 * participants. Dates are offsets from the current time in Making, so the same plans give past,
 * running and future events whenever the data is made. The venue comes first because each event
 * stores its id, and each event comes before its participants, prices and agenda, which need the
 * event's id. Guests, statuses and roles are drawn from the shared generator, so another draw here
 * changes the data made afterwards.
 */
import {addMinutes} from '../site/clock';
import {addAgenda} from './agenda';
import {timeAgo, timeOn, type Making} from './context';
import type {Person} from './people';
import {PLACES} from './places';
import {addPrices} from './prices';

/**
 * The order matters: it gives the weights, and addParticipants writes the status ids '1' and '2',
 * meaning the first two entries here.
 */
const PARTICIPANT_STATUSES = [
  ['Registered', 'Positive'],
  ['Attended', 'Positive'],
  ['No-show', 'Negative'],
  ['Cancelled', 'Negative'],
  ['Pending from pay later', 'Pending'],
  ['On waitlist', 'Waiting'],
];

interface Plan {
  title: string;
  type: string;
  /**
   * Days from now; a negative number puts the start in the past.
   */
  day: number;
  hour: number;
  /**
   * Length from start to end, which may run past midnight: 32 hours from 9:00 end at 17:00 on the
   * next day.
   */
  hours: number;
  summary: string;
  /**
   * Only an explicit false hides the event; leaving it out means public.
   */
  isPublic?: boolean;
  fee?: boolean;
  /**
   * Without it the event has no maximum, and chooseGuests reckons with 60 places.
   */
  places?: number;
  /** None of the users takes part yet. */
  isOpen?: boolean;
  /** All places are taken by others. */
  isFull?: boolean;
  hasAgenda?: boolean;
}

/**
 * The position decides which users take part: all of them at even indexes, only the first at odd
 * ones, unless isOpen is set. Inserting a plan in the middle therefore changes the participants of
 * those after it.
 */
const PLANS: Plan[] = [
  {
    title: 'Summer fair',
    type: '3',
    day: 12,
    hour: 11,
    hours: 7,
    summary: 'Stalls, music and the cake table',
    places: 400,
  },
  {title: 'Repair café', type: '6', day: 3, hour: 14, hours: 3, summary: 'Bring what is broken', places: 30},
  {title: 'Annual meeting', type: '4', day: 26, hour: 19, hours: 2, summary: 'Reports and elections', isPublic: false},
  {
    title: 'First aid for volunteers',
    type: '6',
    day: 8,
    hour: 9,
    hours: 8,
    summary: 'With certificate',
    places: 16,
    fee: true,
  },
  {title: 'Open-air cinema', type: '5', day: 19, hour: 21, hours: 2, summary: 'Bring a blanket', places: 120},
  {
    title: 'Neighbourhood conference',
    type: '1',
    day: 40,
    hour: 9,
    hours: 32,
    summary: 'Two days of ideas',
    fee: true,
    isOpen: true,
    hasAgenda: true,
  },
  {title: 'Photographs of the old mill', type: '2', day: -3, hour: 10, hours: 240, summary: 'In the town library'},
  {title: 'Spring concert', type: '5', day: -20, hour: 18, hours: 2, summary: 'The choir sings'},
  {title: 'Seed swap', type: '4', day: -45, hour: 15, hours: 2, summary: 'For balconies and gardens'},
  {title: 'Walk along the river', type: '5', day: 5, hour: 10, hours: 3, summary: 'Wear good shoes', isOpen: true},
  {
    title: 'Pottery evening',
    type: '6',
    day: 10,
    hour: 18,
    hours: 3,
    summary: 'Make your own cup',
    places: 8,
    isOpen: true,
    isFull: true,
  },
];

export function addEvents(making: Making, users: Person[], people: Person[]): void {
  const {tables} = making;
  PARTICIPANT_STATUSES.forEach(([name, kind], i) =>
    tables.add('ParticipantStatusType', {
      name,
      label: name,
      class: kind,
      is_active: '1',
      is_counted: kind === 'Positive' ? '1' : '0',
      weight: String(i + 1),
    }),
  );
  const place = addPlace(making);
  for (const [i, plan] of PLANS.entries()) {
    const event = addEvent(making, plan, place);
    const ownPeople = plan.isOpen ? [] : i % 2 === 0 ? users : users.slice(0, 1);
    // A full event takes the first people up to its number of places, so it needs places and at
    // least that many people. Otherwise a fifth of the people, at most 60, are drawn and cut to
    // 70% of the places: with 200 people and 16 places, 40 are drawn and 11 stay.
    const others = plan.isFull ? people.slice(0, plan.places) : chooseGuests(making, people, plan.places);
    // The start day alone decides whether participants can be marked as having attended.
    addParticipants(making, event, plan.day < 0, [...ownPeople, ...others]);
    if (plan.fee) addPrices(making.tables, event);
    if (plan.hasAgenda) addAgenda(making, event);
  }
}

function addEvent(making: Making, plan: Plan, place: string): string {
  const start = timeOn(making, plan.day, plan.hour);
  return making.tables.add('Event', {
    title: plan.title,
    summary: plan.summary,
    description: `<p>${plan.summary}.</p><p>Everybody is welcome. <a href="https://www.example.org">How to find us</a></p>`,
    event_type_id: plan.type,
    start_date: start,
    end_date: addMinutes(start, plan.hours * 60),
    is_public: plan.isPublic === false ? '0' : '1',
    is_active: '1',
    is_template: '0',
    is_online_registration: '1',
    is_allow_mobile_registration: '1',
    is_monetary: plan.fee ? '1' : '0',
    is_map: '1',
    is_share: '1',
    is_show_location: '1',
    max_participants: plan.places === undefined ? undefined : String(plan.places),
    currency: 'GBP',
    loc_block_id: place,
    registration_link_text: 'Register now',
    event_full_text: 'This event is full.',
    default_role_id: '1',
  }).id;
}

/** Adds the organisation's own hall, where the events take place. */
function addPlace({tables}: Making): string {
  const [town] = PLACES[0].cities;
  // The country and its provinces must already be in the tables, since the first match is used
  // without a check.
  const country = tables.where('Country', 'iso_code', PLACES[0].code)[0];
  const address = tables.add('Address', {
    street_address: '12 Mill Street',
    city: town.name,
    postal_code: town.postalCode,
    country_id: country.id,
    state_province_id: tables.where('StateProvince', 'country_id', country.id)[0].id,
    geo_code_1: String(town.latitude),
    geo_code_2: String(town.longitude),
    location_type_id: '3',
  });
  // Neither this nor the phone number has a contact_id; they are tied to the events through the
  // LocBlock alone.
  const email = tables.add('Email', {email: 'events@riverbend.example.org', location_type_id: '3'});
  const phone = tables.add('Phone', {phone: '+44 20 7946 0100', phone_type_id: '1', location_type_id: '3'});
  return tables.add('LocBlock', {address_id: address.id, email_id: email.id, phone_id: phone.id}).id;
}

/** Leaves some places free. */
const chooseGuests = ({random}: Making, people: Person[], places = 60): Person[] =>
  random.some(people, Math.min(60, Math.round(people.length * 0.2))).slice(0, Math.round(places * 0.7));

function addParticipants(making: Making, eventId: string, isOver: boolean, people: Person[]): void {
  const {random, tables} = making;
  // Registration lies at least 1500 hours, or 62.5 days, back. That is before the start of even
  // the oldest event, 45 days ago; an older plan would need a larger minimum.
  for (const {row} of people) {
    tables.add('Participant', {
      event_id: eventId,
      contact_id: row.id,
      status_id: isOver && random.chance(0.8) ? '2' : '1',
      role_id: random.chance(0.9) ? '1' : random.pick(['2', '3', '4']),
      register_date: timeAgo(making, random.int(1500, 3000)),
      is_test: '0',
    });
  }
}
