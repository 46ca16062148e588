import {en} from '#/translations/en';

type Plural = {zero?: string; one: string; other: string};
type Messages = typeof en;

/** Key of a text: `tabs.calendar` for a common one, else with its feature in front (`cases.filter.title`). */
export type MessageKey = {[Key in keyof Messages]: Messages[Key] extends string | Plural ? Key : never}[keyof Messages];

export type MessageValues = Record<string, string | number>;

/** English stands in wherever the current language lacks a text. */
let current: Partial<Messages> = en;

export const setMessages = (messages: Partial<Messages>) => {
  current = messages;
};

/** The texts of the current language as they stand: for the lists of month and day names. */
export const getMessages = (): Messages => ({...en, ...current});

export const isMessageKey = (key: string): key is MessageKey =>
  Object.hasOwn(en, key) && !Array.isArray(en[key as keyof Messages]);

/** By the number alone, in every language. */
const choosePlural = ({zero, one, other}: Plural, count?: string | number) => {
  if (Number(count) === 1) return one;
  return Number(count) === 0 ? (zero ?? other) : other;
};

const fill = (text: string, values: MessageValues) =>
  text.replace(/\{\{(\w+)\}\}|%\{(\w+)\}/g, (placeholder, braced, percent) => {
    const value = values[braced ?? percent];
    return value === undefined ? `[missing ${placeholder} value]` : String(value);
  });

const lookUp = (messages: Partial<Messages>, key: string, values: MessageValues) => {
  const message = messages[key as MessageKey] as string | Plural | undefined;
  if (message === undefined) return `[missing "${key}" text]`;
  return fill(typeof message === 'string' ? message : choosePlural(message, values.count), values);
};

/** A text of the app in the current language, with `{{name}}` and `%{name}` filled from `values`. */
export const t = (key: MessageKey, values: MessageValues = {}) => lookUp(key in current ? current : en, key, values);

/** The same in English, whatever the current language: for comparing with what a server wrote. */
export const tEnglish = (key: MessageKey, values: MessageValues = {}) => lookUp(en, key, values);

/**
 * What a feature is called in tabs and menus. The name comes from the server (`Cases`, `events`), so it can't be
 * checked when the app is built.
 */
export const featureTitle = (feature: string) => {
  const name = feature.toLowerCase();
  return t(`${name}.${name}Screen.screenTitle` as MessageKey);
};
