/*
 * Builds the whole demo organisation in memory and returns its tables with the accounts that can
 * log in. Reference lists come first, then the organisation and its users, then the other
 * contacts, and last the records that refer to contacts. Most steps share one Making with a seeded
 * generator, so the order of the calls is part of the result: moving one changes the random data
 * of those after it.
 */
import {Tables} from '../db/tables';
import {ACCOUNT_CASES, PASSWORD, type Account} from '../site/accounts';
import {addActivities, addRegistrations} from './activities';
import {addCampaigns} from './campaigns';
import {addCases} from './cases';
import type {Making} from './context';
import {addContributions} from './contributions';
import {addDonationPages} from './donations';
import {addEvents} from './events';
import {addMemberships} from './memberships';
import {addHouseholds, addJobs, addOrganisations, addPeople, addPerson, type Person} from './people';
import {Random} from './random';
import {addReferenceLists} from './reference';
import {addRespondents} from './respondents';
import {addGroupsAndTags} from './sorting';
import {addNotes, addPushMessages} from './work';

interface OrganisationOptions {
  name: string;
  /** Number of contacts, including organisations and households. */
  contacts: number;
  /**
   * Passed in rather than read from the clock, since dates in the data are counted from it.
   */
  now: Date;
  utcOffset: number;
}

interface Organisation {
  tables: Tables;
  accounts: Account[];
}

/** Adds everything that refers to contacts, such as groups, activities, events and contributions. */
function addRecords(making: Making, users: Person[], people: Person[], organisationId: string): void {
  // The first user acts as staff, so 'staff' must stay first in USERS.
  const staffId = users[0].row.id;
  addGroupsAndTags(making, [...users, ...people]);
  addActivities(making, users, people, staffId);
  addNotes(making, users, people, staffId);
  addEvents(making, users, people);
  addRegistrations(making, users);
  addPushMessages(making, users);
  addDonationPages(making);
  addCampaigns(making, users);
  addRespondents(making.tables, users, people);
  const userRows = users.map(({row}) => row);
  // Users are left out by comparing row objects, not ids. Organisations and households remain in
  // the list, besides people.
  const others = making.tables.all('Contact').filter((row) => row.id !== organisationId && !userRows.includes(row));
  addMemberships(making, userRows, others, organisationId);
  addContributions(making, userRows, others);
  addCases(making, users, people);
}

/**
 * Each login in ACCOUNT_CASES must occur here, and the order must match the users array, as
 * accounts are joined to contacts by index.
 */
const USERS = [
  {login: 'staff', first: 'Imogen', last: 'Whitaker', isWoman: true, phone: '+44 20 7946 0101'},
  {login: 'member', first: 'Kwame', last: 'Hughes', isWoman: false, phone: '+44 20 7946 0102'},
  {login: 'sms', first: 'Harriet', last: 'Barlow', isWoman: true, phone: '+44 20 7946 0103'},
  {login: 'outsider', first: 'Toby', last: 'Ashworth', isWoman: false, phone: '+44 20 7946 0104'},
  {login: 'blocked', first: 'Fiona', last: 'Campbell', isWoman: true, phone: '+44 20 7946 0105'},
  {login: 'noapp', first: 'Graham', last: 'Pryce', isWoman: false, phone: '+44 20 7946 0106'},
];

/**
 * Used for both the contact and the account, so that the two addresses agree.
 */
const emailOf = (login: string): string => `${login}@riverbend.example.org`;

/** Creates the organisation's data. The same options always give the same data. */
export function makeOrganisation({name, contacts, now, utcOffset}: OrganisationOptions): Organisation {
  const making: Making = {tables: new Tables(), random: new Random(20_270), now, utcOffset};
  addReferenceLists(making.tables);

  // The organisation itself and its users come first, so that their ids don't depend on the number of contacts.
  const [own] = addOrganisations(making, 1);
  // Replaces the random name that addOrganisations gave to the first organisation.
  making.tables.change('Contact', own, {organization_name: name, display_name: name, sort_name: name});
  const users = USERS.map((user) => addPerson(making, [own], {...user, email: emailOf(user.login)}));

  const organisations = [own, ...addOrganisations(making, Math.round(contacts * 0.08))];
  const households = Math.round(contacts * 0.05);
  // What is left for single people. With 200 contacts: 17 organisations including the own one, 6
  // users and 10 households leave 167.
  const rest = contacts - organisations.length - users.length - households;
  // With very few contacts the rest is negative: 5 - 1 - 6 - 0 = -2, which becomes 0.
  const people = addPeople(making, Math.max(0, rest), organisations);
  addHouseholds(making, households, people);
  // Needs the employer_id that addPerson has set.
  addJobs(making, [...users, ...people]);
  addRecords(making, users, people, own.id);

  const accounts = ACCOUNT_CASES.map((account): Account => {
    const i = USERS.findIndex(({login}) => login === account.login);
    return {
      ...account,
      email: emailOf(account.login),
      password: PASSWORD,
      phone: USERS[i].phone,
      contactId: users[i].row.id,
      apiKey: '',
    };
  });
  return {tables: making.tables, accounts};
}
