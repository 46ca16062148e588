import {de} from './de';
import {findEnglish, readAllEnglish} from './en';
import englishPermissions from './en/permissions.json';
import {es} from './es';
import {fr} from './fr';
import {hu} from './hu';
import {it as italian} from './it';
import {nl} from './nl';
import {uk} from './uk';

type Message = string | string[] | Record<string, string>;

const english: Record<string, Message> = readAllEnglish();

/** Languages in which a text names the CRM, the app or the user although the English one doesn't, or vice versa. */
const ownPlaceholders: Record<string, string[]> = {
  'auth.registration.error.usernameExists': ['uk', 'it', 'nl'],
  'auth.setupErrors.wrongFolderName.text': ['it'],
  'auth.setupErrors.notInstalledExtOrCrm.text': ['uk', 'de'],
  'auth.extension.text': ['uk', 'fr', 'it', 'nl'],
};

const placeholders = (message: Message) =>
  typeof message === 'string' ? (message.match(/\{\{\w+\}\}|%\{\w+\}|%display_name|\$\$\w+\$\$/g) ?? []).sort() : [];

/** Returns a message's placeholders, those of each of its forms for numbers, or the length of its list. */
const shape = (message: Message): unknown => {
  if (typeof message === 'string') return placeholders(message);
  if (Array.isArray(message)) return message.length;
  return Object.fromEntries(Object.entries(message).map(([form, text]) => [form, placeholders(text)]));
};

describe.each(Object.entries({uk, de, fr, hu, it: italian, es, nl}))('the texts in %s', (code, texts) => {
  const messages: Record<string, Message> = texts;

  test('have the same keys as the English ones, in the same order', () => {
    expect(Object.keys(messages)).toEqual(Object.keys(english));
  });

  test('have the placeholders, forms and list lengths of the English ones', () => {
    const different = Object.keys(english).filter(
      (key) => JSON.stringify(shape(messages[key])) !== JSON.stringify(shape(english[key])),
    );
    expect(different.sort()).toEqual(
      Object.keys(ownPlaceholders)
        .filter((key) => ownPlaceholders[key].includes(code))
        .sort(),
    );
  });

  test('explain the same permissions on iPhones', async () => {
    const permissions: typeof englishPermissions = await import(`./${code}/permissions.json`);
    expect(Object.keys(permissions.ios)).toEqual(Object.keys(englishPermissions.ios));
  });
});

test('English texts are found by their keys', () => {
  expect(Object.keys(english).filter((key) => findEnglish(key) !== english[key])).toEqual([]);
});

test('months and days are complete', () => {
  const lengths = Object.entries(english).flatMap(([key, list]) => (Array.isArray(list) ? [[key, list.length]] : []));
  expect(Object.fromEntries(lengths)).toEqual({
    'calendar.languageConfiguration.monthNames': 12,
    'calendar.languageConfiguration.monthNamesShort': 12,
    'calendar.languageConfiguration.dayNames': 7,
    'calendar.languageConfiguration.dayNamesShort': 7,
  });
});
