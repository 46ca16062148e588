import {parseSort, sortBy} from '../../db/compare';
import type {Value} from '../../db/tables';
import type {SiteRequest} from '../../http/exchange';
import type {Account} from '../../site/accounts';
import type {Site} from '../../site/site';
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

/** An entity that is no table: the extension works its rows out. */
export type Answer = (call: Call) => Output;

/** Sorts the worked-out rows and cuts the page that was asked for. */
export function answerRows(rows: Output[], params: Params): Output {
  const options = listOptions(params);
  const keys = parseSort(options.sort ?? '');
  const sorted = keys.length > 0 ? sortBy(rows, keys, (row, field) => row[field] as Value | undefined) : rows;
  return listReply(pageOf(sorted, options), params);
}

export function required(params: Params, name: string): string {
  const value = params[name];
  if (value === undefined || value === null || value === '') {
    throw new ApiFailure(`Required fields are missing: ${name}`, 'mandatory_missing');
  }
  return String(value);
}
