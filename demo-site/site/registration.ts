/*
 * Registers a visitor as a member, in the way that the site's profile prescribes. The input passes
 * an ordered list of checks before anything is stored; then a contact is created, and an account
 * that refers to it. Every rejection is thrown as an `ApiFailure` with a code for the app.
 */
import {ApiFailure} from '../api/errors';
import type {Output, Params} from '../api/read';
import {MEMBER} from './accounts';
import {REGISTRATION_RULES as RULES} from './settings';
import type {Site} from './site';
import {createContact} from './visitors';

/**
 * The pattern needs the `g` flag to find every match: "AbC" has 2 capitals. `match` returns null
 * if there are none, hence the empty list.
 */
const count = (text: string, pattern: RegExp): number => (text.match(pattern) ?? []).length;

/**
 * Has one code for each kind of `registration` in a site profile.
 */
const SUCCESS = {
  open: 'registration_success',
  email: 'registration_success_email_verification',
  administrator: 'registration_success_administrator_confirmation',
  'email-and-administrator': 'registration_success_email_verification_administrator_confirmation',
};

interface Applicant {
  email: string;
  password: string;
  username: string;
}

/** The site's own rules, which the app's form may not check completely. */
const CHECKS: [code: string, message: string, fails: (applicant: Applicant, site: Site) => boolean][] = [
  [
    'username_has_not_enough_characters',
    'The username is too short.',
    (a) => a.username.length < RULES.min_username_length,
  ],
  [
    'username_has_to_match_characters',
    'The username has forbidden characters.',
    (a) => !/^[\p{L}\d._-]+$/u.test(a.username),
  ],
  [
    'password_has_not_enough_characters',
    'The password is too short.',
    (a) => a.password.length < RULES.min_password_length,
  ],
  [
    'password_has_too_much_characters',
    'The password is too long.',
    (a) => a.password.length > RULES.max_password_length,
  ],
  [
    'password_has_not_enough_characters_in_upper_case',
    'The password needs a capital letter.',
    (a) => count(a.password, /\p{Lu}/gu) < RULES.min_password_upper_case,
  ],
  [
    'password_has_not_enough_characters_in_lower_case',
    'The password needs a small letter.',
    (a) => count(a.password, /\p{Ll}/gu) < RULES.min_password_lower_case,
  ],
  [
    'password_has_not_enough_integers',
    'The password needs a digit.',
    (a) => count(a.password, /\d/g) < RULES.min_password_integers,
  ],
  ['email_is_not_valid', 'The e-mail address is not valid.', (a) => !/^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(a.email)],
  ['username_already_exists', 'The username is taken.', (a, site) => Boolean(site.accountFor(a.username))],
  ['email_already_exists', 'The e-mail address is taken.', (a, site) => Boolean(site.accountFor(a.email))],
];

export function registerUser(site: Site, params: Params): Output {
  const {registration} = site.profile;
  if (!registration) throw new ApiFailure('Visitors cannot register.', 'no_permissions_to_create_user');
  // Missing fields become empty strings, so the checks can rely on text; an empty e-mail address,
  // for example, fails the pattern.
  const text = (name: string) => String(params[name] ?? '').trim();
  const applicant = {
    email: text('email'),
    password: text('password'),
    username: text('username'),
  };
  // Stops at the first failure, so the order of `CHECKS` decides what is reported: with both a
  // forbidden character in the username and an invalid e-mail address, only a username error is
  // returned.
  const failed = CHECKS.find(([, , fails]) => fails(applicant, site));
  // The tuple starts with the code, whereas `ApiFailure` takes the message first.
  if (failed) throw new ApiFailure(failed[1], failed[0]);

  // Comes after the checks, so that a rejected applicant leaves no contact behind, and before the
  // account, which needs the contact's id.
  const contactId = createContact(site, {...applicant, first_name: text('first_name'), last_name: text('last_name')});
  // Every new user gets the same phone number; it is the one that `sendSmsCode` compares with
  // where a login needs a code.
  site.register({
    login: applicant.username,
    email: applicant.email,
    password: applicant.password,
    phone: '+44 20 7946 0199',
    contactId,
    role: MEMBER,
    // The owner can't log in until the account is confirmed.
    refusal: registration === 'open' ? undefined : 'User is blocked',
  });
  return {is_error: 0, count: 1, values: [{success_code: SUCCESS[registration], contact_id: contactId}]};
}
