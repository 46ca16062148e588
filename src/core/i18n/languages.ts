import type {Translation} from './t';

type Language = {
  texts: () => Promise<Translation>;
  /** Names of months and days, date formats and first day of the week, for the date library. */
  dates: () => Promise<unknown>;
};

/** Texts and dates are loaded for the current language only. English is always there, as it replaces missing texts. */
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

/** Returns the app's language for the phone's, such as `de-AT` or `de_AT`: with its region, without it, or English. */
export const languageOfPhone = (phoneLanguage = ''): LanguageCode => {
  const code = phoneLanguage.replace('_', '-');
  return [code, code.split('-')[0]].find(isLanguageCode) ?? 'en';
};
