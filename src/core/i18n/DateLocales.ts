import dayjs from 'dayjs';

/** Month and day names, date forms and the first day of the week, for each of the app's languages. */
const locales: Record<string, () => Promise<unknown>> = {
  en: async () => undefined, // built in
  'en-gb': () => import('dayjs/locale/en-gb'),
  de: () => import('dayjs/locale/de'),
  fr: () => import('dayjs/locale/fr'),
  hu: () => import('dayjs/locale/hu'),
  it: () => import('dayjs/locale/it'),
  uk: () => import('dayjs/locale/uk'),
  es: () => import('dayjs/locale/es'),
  nl: () => import('dayjs/locale/nl'),
};

export const DateLocales = {
  supportedLocales: Object.keys(locales),

  /** Makes every date that is written from now on follow this language. */
  async useLocale(code: string) {
    const name = code.toLowerCase();
    if (!Object.hasOwn(locales, name)) {
      console.warn(`Can't import locale. Locale '${code}' was not found.`);
      return;
    }
    await locales[name]();
    dayjs.locale(name);
  },
};
