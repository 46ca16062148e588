import {Tables} from '../db/tables';
import {ACCOUNT_CASES, PASSWORD, type Account} from '../site/accounts';
import type {Making} from './context';
import {addHouseholds, addJobs, addOrganisations, addPeople, addPerson, type Person} from './people';
import {Random} from './random';
import {addReferenceLists} from './reference';

export interface OrganisationOptions {
  name: string;
  /** How many contacts there are, organisations and households among them. */
  contacts: number;
  now: Date;
  utcOffset: number;
}

export interface Organisation {
  tables: Tables;
  accounts: Account[];
}

const USERS: Record<string, {first: string; last: string; phone: string}> = {
  staff: {first: 'Imogen', last: 'Whitaker', phone: '+44 20 7946 0101'},
  member: {first: 'Kwame', last: 'Hughes', phone: '+44 20 7946 0102'},
  sms: {first: 'Harriet', last: 'Barlow', phone: '+44 20 7946 0103'},
  outsider: {first: 'Toby', last: 'Ashworth', phone: '+44 20 7946 0104'},
  blocked: {first: 'Fiona', last: 'Campbell', phone: '+44 20 7946 0105'},
  noapp: {first: 'Graham', last: 'Pryce', phone: '+44 20 7946 0106'},
};

/** Makes the organisation's records. The same options give the same records. */
export function makeOrganisation({name, contacts, now, utcOffset}: OrganisationOptions): Organisation {
  const making: Making = {tables: new Tables(), random: new Random(20_270), now, utcOffset};
  addReferenceLists(making.tables);

  const organisations = addOrganisations(making, Math.max(2, Math.round(contacts * 0.08)));
  making.tables.change('Contact', organisations[0], {organization_name: name, display_name: name, sort_name: name});

  const users = new Map<string, Person>();
  for (const {login} of ACCOUNT_CASES) {
    users.set(login, addPerson(making, [organisations[0]], {...USERS[login], email: `${login}@riverbend.example`}));
  }
  const households = Math.round(contacts * 0.05);
  const others = addPeople(
    making,
    Math.max(0, contacts - organisations.length - users.size - households),
    organisations,
  );
  addHouseholds(making, households, others);
  addJobs(making, [...users.values(), ...others]);

  const accounts = ACCOUNT_CASES.map((account): Account => ({
    ...account,
    email: `${account.login}@riverbend.example`,
    password: PASSWORD,
    phone: USERS[account.login].phone,
    contactId: users.get(account.login)!.row.id,
    apiKey: '',
  }));
  return {tables: making.tables, accounts};
}
