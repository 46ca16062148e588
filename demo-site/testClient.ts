/*
 * Lets tests talk to a demo site as the app does. `postForm` sends forms to the extension's pages,
 * and `connect` makes a client for the CRM's REST address. The client takes its keys directly from
 * the running site, so no login is needed first.
 */
import type {DemoSite} from './server';
import {PASSWORD} from './site/accounts';
import {REST_PATHS} from './site/profiles';

type Body = Record<string, any>;

export interface Client {
  contactId: string;
  get(entity: string, params?: Body, action?: string): Promise<Body>;
  post(entity: string, params?: Body, action?: string, form?: FormData): Promise<Body>;
}

export const postForm = async (address: string, fields: Record<string, string>): Promise<Body> => {
  const reply = await fetch(address, {method: 'POST', body: new URLSearchParams(fields)});
  // Rejects if the site answers with a web page instead of JSON.
  return (await reply.json()) as Body;
};

/** Calls the demo site's CRM as one of its users, like the app does. */
export function connect({url, site}: DemoSite, login = 'staff'): Client {
  // An unknown login throws here. The key is read once, so a client made before `revokeKeys` goes
  // on sending the old one.
  const {apiKey, contactId} = site.accountFor(login)!;
  const send = async (method: string, entity: string, action: string, params: Body, body?: FormData): Promise<Body> => {
    const keys = {api_key: apiKey, key: site.key, fernhop: '1'};
    const query = new URLSearchParams({entity, action, json: JSON.stringify(params), ...keys});
    const path = site.profile.restPath ?? REST_PATHS[site.profile.cms];
    return (await (await fetch(`${url}${path}?${query}`, {method, body})).json()) as Body;
  };
  return {
    contactId,
    // `params` come last, so a caller can override `sequential`.
    get: (entity, params = {}, action = 'get') => send('GET', entity, action, {sequential: 1, ...params}),
    post: (entity, params = {}, action = 'create', form) => send('POST', entity, action, params, form),
  };
}

export const credentials = (login: string) => ({email: login, password: PASSWORD});
