import type {Translation} from './t';

type Language = {
  texts: () => Promise<Translation>;
  /** Month and day names, date forms and first day of the week, for the date library. */
  dates: () => Promise<unknown>;
};

/** Each language is fetched when it is the current one. English is always there, as what stands in for a missing text. */
export const languages = {
  'en-GB': {texts: async () => ({}), dates: () => import('dayjs/locale/en-gb')},
  en: {texts: async () => ({}), dates: async () => undefined},
  de: {texts: async () => (await import('#/translations/de')).de, dates: () => import('dayjs/locale/de')},
  fr: {texts: async () => (await import('#/translations/fr')).fr, dates: () => import('dayjs/locale/fr')},
  hu: {texts: async () => (await import('#/translations/hu')).hu, dates: () => import('dayjs/locale/hu')},
  it: {texts: async () => (await import('#/translations/it')).it, dates: () => import('dayjs/locale/it')},
  uk: {texts: async () => (await import('#/translations/uk')).uk, dates: () => import('dayjs/locale/uk')},
  es: {texts: async () => (await import('#/translations/es')).es, dates: () => import('dayjs/locale/es')},
  nl: {texts: async () => (await import('#/translations/nl')).nl, dates: () => import('dayjs/locale/nl')},
} satisfies Record<string, Language>;

export type LanguageCode = keyof typeof languages;

export const isLanguageCode = (code: string): code is LanguageCode => Object.hasOwn(languages, code);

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
