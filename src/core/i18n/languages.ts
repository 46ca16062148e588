import {en} from '#/translations/en';

import type {Translation} from './t';

/** Each language's texts, fetched when it is the current one. English is always there. */
export const translations = {
  'en-GB': async () => en,
  en: async () => en,
  de: async () => (await import('#/translations/de')).de,
  fr: async () => (await import('#/translations/fr')).fr,
  hu: async () => (await import('#/translations/hu')).hu,
  it: async () => (await import('#/translations/it')).it,
  uk: async () => (await import('#/translations/uk')).uk,
  es: async () => (await import('#/translations/es')).es,
  nl: async () => (await import('#/translations/nl')).nl,
} satisfies Record<string, () => Promise<Translation>>;

export type LanguageCode = keyof typeof translations;

export const isLanguageCode = (code: string): code is LanguageCode => Object.hasOwn(translations, code);

/** The languages as the settings offer them, each under its own name and sorted by it. */
export const supportedLanguages: {code: LanguageCode; title: string}[] = [
  {code: 'de', title: 'Deutsche'},
  {code: 'en', title: 'English'},
  {code: 'en-GB', title: 'English (UK)'},
  {code: 'es', title: 'Español'},
  {code: 'fr', title: 'Français'},
  {code: 'it', title: 'Italiano'},
  {code: 'hu', title: 'Magyar'},
  {code: 'nl', title: 'Nederlands'},
  {code: 'uk', title: 'Українська'},
];

/** The phone's language, `de-AT` or `de_AT`, as one of ours: whole if we have it so, else without its region. */
export const languageOfPhone = (phoneLanguage = ''): LanguageCode => {
  const code = phoneLanguage.replace('_', '-');
  return [code, code.split('-')[0]].find(isLanguageCode) ?? 'en';
};
