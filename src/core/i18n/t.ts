import {findEnglish, type English as Messages} from '#/translations/en';

type Plural = {zero?: string; one: string; other: string};
type KeysOf<Value> = {[Key in keyof Messages]: Messages[Key] extends Value ? Key : never}[keyof Messages];

/** Key of a text: `tabs.calendar` for a common one, otherwise with its feature as prefix (`cases.filter.title`). */
export type MessageKey = KeysOf<string | Plural>;

type MessageValues = Record<string, string | number>;

/** The texts of a language. Missing ones are replaced by the English ones. */
export type Translation = Partial<Messages>;

let current: Translation = {};

export const setMessages = (messages: Translation) => {
  current = messages;
};

const english = <Key extends keyof Messages>(key: Key) => findEnglish(key) as Messages[Key];

/** Chooses the form by the number alone, in every language: 21 has the same form as 5, even in Ukrainian. */
const choosePlural = ({zero, one, other}: Plural, count?: string | number) => {
  if (Number(count) === 1) return one;
  return Number(count) === 0 ? (zero ?? other) : other;
};

const fill = (text: string, values: MessageValues) =>
  text.replace(/\{\{(\w+)\}\}|%\{(\w+)\}/g, (placeholder, inBraces, afterPercent) => {
    const value = values[inBraces ?? afterPercent];
    return value == null ? `[missing ${placeholder} value]` : String(value);
  });

const write = (message: string | Plural | undefined, key: string, values: MessageValues) => {
  if (message === undefined) return `[missing "${key}" text]`;
  return fill(typeof message === 'string' ? message : choosePlural(message, values.count), values);
};

/**
 * Returns a text of the app in the current language, with `{{name}}` and `%{name}` filled from `values`. `count` also
 * chooses the form of a text that has several (`comments.total`).
 */
export const t = (key: MessageKey, values: MessageValues = {}): string =>
  write(current[key] ?? english(key), key, values);

/** Returns the names of the months or of the days. */
export const tList = (key: KeysOf<string[]>): string[] => current[key] ?? english(key);

/**
 * Returns the name of a feature for tabs, menus and titles. The feature's key (`events`) may come from the server, so
 * the compiler can't check it.
 */
export const tFeature = (feature: string): string => {
  const name = feature.toLowerCase();
  return t(`${name}.${name}Screen.screenTitle` as MessageKey);
};
