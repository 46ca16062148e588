import {findEnglish, type English as Messages} from '#/translations/en';

type Plural = {zero?: string; one: string; other: string};
type KeysOf<Value> = {[Key in keyof Messages]: Messages[Key] extends Value ? Key : never}[keyof Messages];

/** Key of a text: `tabs.calendar` for a common one, else with its feature in front (`cases.filter.title`). */
export type MessageKey = KeysOf<string | Plural>;

type MessageValues = Record<string, string | number>;

/** What a language's folder gives. English stands in for a text that it lacks. */
export type Translation = Partial<Messages>;

let current: Translation = {};

export const setMessages = (messages: Translation) => {
  current = messages;
};

const english = <Key extends keyof Messages>(key: Key) => findEnglish(key) as Messages[Key];

/** By the number alone, in every language: 21 takes the same form as 5, in Ukrainian too. */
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
 * A text of the app in the current language, with `{{name}}` and `%{name}` filled from `values`.
 * `count` also chooses the form of a text that has several (`comments.total`).
 */
export const t = (key: MessageKey, values: MessageValues = {}): string =>
  write(current[key] ?? english(key), key, values);

/** The names of the months or of the days. */
export const tList = (key: KeysOf<string[]>): string[] => current[key] ?? english(key);

/**
 * What a feature is called in tabs, menus and titles. Its name (`events`) may come from the server, where no compiler
 * checks it.
 */
export const tFeature = (feature: string): string => {
  const name = feature.toLowerCase();
  return t(`${name}.${name}Screen.screenTitle` as MessageKey);
};
