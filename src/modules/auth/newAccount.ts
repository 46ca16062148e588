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
export type AccountErrors = Partial<Record<AccountField, string>>;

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
const findLengthError = (text: string, min: unknown, max: unknown) => {
  if (text.length < Number(min)) return 'Min';
  return Number(max) > 0 && text.length > Number(max) ? 'Max' : null;
};

/** What the site would refuse, as a message by field. */
export const findAccountErrors = (account: NewAccount, requirements?: AnyRecord | null): AccountErrors => {
  const {username, password, passwordConf, firstName, lastName, email} = account;
  const {min_password_length, max_password_length, min_username_length, max_username_length} = requirements ?? {};
  const errors: Rule[] = [];

  for (const [field, value] of Object.entries(account) as Rule[]) {
    if (!value) errors.push([field, t('auth.registration.error.required')]);
  }
  if (!isName(firstName)) errors.push(['firstName', t('auth.registration.error.firstNameNotValid')]);
  if (!isName(lastName)) errors.push(['lastName', t('auth.registration.error.lastNameNotValid')]);
  if (password && passwordConf && password !== passwordConf) {
    errors.push(['passwordConf', t('auth.registration.error.passwordMatch')]);
  }
  for (const text of [password, passwordConf]) {
    const error = text && findLengthError(text, min_password_length, max_password_length);
    const passwordLength = error === 'Min' ? min_password_length : max_password_length;
    if (error) errors.push(['password', t(`auth.registration.error.password${error}Length`, {passwordLength})]);
  }
  if (username) {
    const error = findLengthError(username, min_username_length, max_username_length);
    const usernameLength = error === 'Min' ? min_username_length : max_username_length;
    if (WRONG_IN_USERNAME.test(username)) errors.push(['username', t('auth.registration.error.usernameNotValid')]);
    else if (error) errors.push(['username', t(`auth.registration.error.username${error}Length`, {usernameLength})]);
  }
  if (email && !isEmail(email)) errors.push(['email', t('auth.registration.error.emailNotValid')]);

  // If a field has several errors, the last one is shown.
  return Object.fromEntries(errors);
};
