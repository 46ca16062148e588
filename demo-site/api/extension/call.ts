import {parseSort, sortBy} from '../../db/compare';
import type {Row, Value} from '../../db/tables';
import type {SiteRequest} from '../../http/exchange';
import type {Account} from '../../site/accounts';
import type {Site} from '../../site/site';
import {isAllowed} from '../access';
import {listReply} from '../actions';
import {ApiFailure} from '../errors';
import {listOptions, pageOf, type Output, type Params} from '../read';

export interface Call {
  site: Site;
  user: Account;
  action: string;
  params: Params;
  request: SiteRequest;
}

/** Answers requests for an entity that the extension handles itself. */
export type Result = (call: Call) => Output;

/** Sorts computed rows and returns the requested page. */
export function answerRows(rows: Output[], params: Params): Output {
  const options = listOptions(params);
  const keys = parseSort(options.sort ?? '');
  const sorted = keys.length > 0 ? sortBy(rows, keys, (row, field) => row[field] as Value | undefined) : rows;
  return listReply(pageOf(sorted, options), params);
}

/** Returns the contact that the call is about. Throws if the user may not see them. */
export function contactOf({site, user, params}: Call, name = 'contact_id'): Row {
  const contact = site.tables.find('Contact', required(params, name));
  if (!contact) throw new ApiFailure('The contact does not exist.', 'not_found');
  if (!isAllowed(site.viewOf(user), 'Contact', 'view', contact)) {
    throw new ApiFailure('You do not have permission to view this contact.', 'unauthorized');
  }
  return contact;
}

function required(params: Params, name: string): string {
  const value = params[name];
  if (value === undefined || value === null || value === '') {
    throw new ApiFailure(`Required fields are missing: ${name}`, 'mandatory_missing');
  }
  return String(value);
}
