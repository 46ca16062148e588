/*
 * Answers the app's requests for logging in, for SMS codes and for removing a push token. Refusals
 * are JSON replies with `is_error: 1` and a message, not exceptions. The SMS steps share
 * `site.smsCodes`, which holds one code per login: `sendSmsCode` stores it, `checkSmsCode` only
 * looks at it, and a successful `login` uses it up.
 */
import {json, type SiteReply, type SiteRequest} from '../http/exchange';
import type {Account} from './accounts';
import {SITE_ADDRESS} from './address';
import type {Site} from './site';

/** The code is the same each time, so that it can be typed without looking it up. */
export const SMS_CODE = '2468';
/**
 * In milliseconds, like `Date.now()`, to which it is added.
 */
const SMS_LIFETIME = 5 * 60_000;

const refuse = (message: string): SiteReply => json({is_error: 1, error_message: message});

/**
 * The reason for a refusal is given only after the password has matched; the SMS code comes last,
 * so a blocked user is never asked for one.
 */
export function login(site: Site, {form}: SiteRequest): SiteReply {
  const account = site.accountFor(form.email ?? '');
  if (!account || account.password !== form.password) return refuse('Wrong email or password');
  if (account.refusal) return refuse(account.refusal);
  const codeProblem =
    account.secondFactor || site.profile.asksForSmsCode ? checkCode(site, account, form.sms_code) : '';
  return codeProblem ? refuse(codeProblem) : json({is_error: 0, values: loginResult(site, account)});
}

/**
 * Returns the problem as a message, or an empty string if the code is accepted.
 */
function checkCode(site: Site, account: Account, given: string | undefined): string {
  if (!given) return 'User have to verify his phone';
  const sent = site.smsCodes.get(account.login);
  // Also covers a login for which no code was sent, because `sent?.code` is then undefined.
  if (sent?.code !== given.trim()) return 'SMS код не вірний';
  if (sent.expires < Date.now()) return 'SMS code time has expired';
  // A code works for one login; a failed attempt leaves it in place.
  site.smsCodes.delete(account.login);
  return '';
}

function loginResult(site: Site, account: Account): Record<string, unknown> {
  const {cms, name, restPath} = site.profile;
  return {
    api_key: account.apiKey,
    key: site.key,
    id: account.contactId,
    display_name: site.tables.find('Contact', account.contactId)?.display_name,
    cookies: [{domain: SITE_ADDRESS, attributes: {[`session_${site.profile.key}`]: account.apiKey.slice(0, 12)}}],
    cms,
    site_name: name,
    // Some sites send the whole address of their CRM, some only its path, and others neither.
    ...(cms === 'WordPress' ? {absolute_rest_url: `${SITE_ADDRESS}/wp-json/quillery/v3/rest`} : {}),
    ...(restPath ? {rest_path: restPath} : {}),
  };
}

/**
 * Makes the notation irrelevant: "+44 20 7946 0199" and "442079460199" count as the same number.
 */
const digits = (phone: string): string => phone.replace(/\D/g, '');

/** Sends a code to the user's phone if the number matches the one in their profile. */
export function sendSmsCode(site: Site, {form}: SiteRequest): SiteReply {
  const account = site.accountFor(form.email_or_username ?? '');
  if (!account) return refuse('Wrong email/login');
  if (!form.phone || digits(form.phone) !== digits(account.phone)) {
    return refuse('У профілі користувача вказано інший номер');
  }
  // A repeated request replaces the entry, so the five minutes start again.
  site.smsCodes.set(account.login, {code: SMS_CODE, expires: Date.now() + SMS_LIFETIME});
  return json({is_error: 0, values: []});
}

/**
 * Leaves the code stored, because `login` has to find it again afterwards.
 */
export function checkSmsCode(site: Site, {form}: SiteRequest): SiteReply {
  const account = site.accountFor(form.email_or_username ?? '');
  const sent = account && site.smsCodes.get(account.login);
  if (!account) return refuse('Wrong email/login');
  if (sent?.code !== form.sms_code) return refuse('SMS код не вірний');
  return sent.expires < Date.now() ? refuse('SMS code time has expired') : json({is_error: 0, values: []});
}

export function deletePushToken(site: Site, {form}: SiteRequest): SiteReply {
  const tokens = site.tables.where('PushNotification', 'token', form.token ?? '');
  // The token alone isn't enough: the row must also belong to the given contact.
  const existing = tokens.find((row) => row.contact_id === form.contact_id);
  if (!existing) return refuse('Token does not exist');
  site.tables.remove('PushNotification', existing.id);
  return json({is_error: 0, values: []});
}
