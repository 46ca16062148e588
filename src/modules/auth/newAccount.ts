import {t} from '#/core/i18n/t';
import {collapseBlanks, isEmail, isName} from '#/core/utils/personChecks';
import type {AnyRecord} from '#/core/utils/values';

export type NewAccount = {
  username: string;
  password: string;
  passwordConf: string;
  firstName: string;
  lastName: string;
  email: string;
};
export type AccountField = keyof NewAccount;
export type AccountFaults = Partial<Record<AccountField, string>>;

/** Removes stray spaces. The confirmation is left as typed, and has to match the cleaned password. */
export const cleanAccount = (account: NewAccount): NewAccount => ({
  username: collapseBlanks(account.username),
  password: collapseBlanks(account.password),
  passwordConf: account.passwordConf,
  firstName: collapseBlanks(account.firstName),
  lastName: collapseBlanks(account.lastName),
  email: account.email.replaceAll(' ', '').trim(),
});

const WRONG_IN_USERNAME = /^[._]|[._]$|\.\.|__|[\s"!@#$%^&*(),?:{}|<>/\\₴~+=[\]]/;

type Rule = [AccountField, string];

/** Limits that the site didn't send are ignored. */
const findLengthFault = (text: string, min: unknown, max: unknown) => {
  if (text.length < Number(min)) return 'Min';
  return Number(max) > 0 && text.length > Number(max) ? 'Max' : null;
};

/** What the site would refuse, as a message by field. */
export const findAccountFaults = (account: NewAccount, requirements?: AnyRecord | null): AccountFaults => {
  const {username, password, passwordConf, firstName, lastName, email} = account;
  const {min_password_length, max_password_length, min_username_length, max_username_length} = requirements ?? {};
  const faults: Rule[] = [];

  for (const [field, value] of Object.entries(account) as Rule[]) {
    if (!value) faults.push([field, t('auth.registration.error.required')]);
  }
  if (!isName(firstName)) faults.push(['firstName', t('auth.registration.error.firstNameNotValid')]);
  if (!isName(lastName)) faults.push(['lastName', t('auth.registration.error.lastNameNotValid')]);
  if (password && passwordConf && password !== passwordConf) {
    faults.push(['passwordConf', t('auth.registration.error.passwordMatch')]);
  }
  for (const text of [password, passwordConf]) {
    const fault = text && findLengthFault(text, min_password_length, max_password_length);
    const passwordLength = fault === 'Min' ? min_password_length : max_password_length;
    if (fault) faults.push(['password', t(`auth.registration.error.password${fault}Length`, {passwordLength})]);
  }
  if (username) {
    const fault = findLengthFault(username, min_username_length, max_username_length);
    const usernameLength = fault === 'Min' ? min_username_length : max_username_length;
    if (WRONG_IN_USERNAME.test(username)) faults.push(['username', t('auth.registration.error.usernameNotValid')]);
    else if (fault) faults.push(['username', t(`auth.registration.error.username${fault}Length`, {usernameLength})]);
  }
  if (email && !isEmail(email)) faults.push(['email', t('auth.registration.error.emailNotValid')]);

  // If a field has several faults, the last one is shown.
  return Object.fromEntries(faults);
};
