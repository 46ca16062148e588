import {createHash} from 'node:crypto';

import {makeOrganisation} from '../data/organisation';
import type {View} from '../db/fields';
import type {Tables} from '../db/tables';
import type {Upload} from '../http/exchange';
import {STAFF, type Account} from './accounts';
import type {Payment} from './eventRegistration';
import type {SiteProfile} from './profiles';

interface SmsCode {
  code: string;
  expires: number;
}

const secret = (...parts: unknown[]): string => createHash('sha256').update(parts.join('|')).digest('hex').slice(0, 32);

/** One organisation's site: its records, its users, and what they have sent since the start. */
export class Site {
  /** Required in every call to the CRM, together with the user's own key. */
  readonly key: string;
  tables!: Tables;
  accounts!: Account[];
  /** Uploaded pictures, by file name. */
  readonly pictures = new Map<string, Upload>();
  /** Sites that were started together with this one: its front page lists them. */
  neighbours: {port: number; profile: SiteProfile}[] = [];
  /** File under `/news/` that the site names as its news feed. */
  feed = 'rss.xml';
  /** The code last sent to a user, by login. */
  readonly smsCodes = new Map<string, SmsCode>();

  /** Registrations that wait for their payment, by the key of the payment page. */
  readonly payments = new Map<string, Payment>();

  constructor(
    readonly profile: SiteProfile,
    private readonly contacts: number,
    readonly now: Date,
  ) {
    this.key = secret('site', profile.key);
    this.reset();
  }

  /** Restores the site's initial state. Users stay logged in. */
  reset(): void {
    const {name, utcOffset} = this.profile;
    const {tables, accounts} = makeOrganisation({name, utcOffset, contacts: this.contacts, now: this.now});
    this.tables = tables;
    this.accounts = accounts.map((account) => ({...account, apiKey: secret(this.profile.key, account.login, 0)}));
    this.feed = 'rss.xml';
    this.pictures.clear();
    this.smsCodes.clear();
    this.payments.clear();
  }

  /** Gives one user, or all of them, new keys, so that the site no longer knows the keys of current logins. */
  revokeKeys(login?: string): void {
    for (const account of this.accounts) {
      if (login === undefined || account.login === login) account.apiKey = secret(account.apiKey, 'revoked');
    }
  }

  /** Finds an account by its login name or e-mail address. */
  accountFor(name: string): Account | undefined {
    const wanted = name.trim().toLowerCase();
    return this.accounts.find(({login, email}) => login.toLowerCase() === wanted || email.toLowerCase() === wanted);
  }

  register(account: Omit<Account, 'apiKey'>): void {
    this.accounts.push({...account, apiKey: secret(this.profile.key, account.login, account.contactId)});
  }

  viewOf(user: Account): View {
    return {tables: this.tables, user, utcOffset: this.profile.utcOffset};
  }

  /** For actions of the site itself, regardless of the user's permissions. */
  get ownView(): View {
    return this.viewOf({role: STAFF, contactId: ''} as Account);
  }
}
