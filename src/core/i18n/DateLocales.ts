import dayjs from 'dayjs';

import {languages} from './languages';

/** The languages that dates can be written in, by the date library's codes, which are in small letters. */
export const DateLocales = {
  supportedLocales: Object.keys(languages).map((code) => code.toLowerCase()),

  /** Makes every date that is written from now on follow this language. */
  async useLocale(code: string) {
    const wanted = code.toLowerCase();
    const language = Object.entries(languages).find(([known]) => known.toLowerCase() === wanted);
    if (!language) {
      console.warn(`Can't import locale. Locale '${code}' was not found.`);
      return;
    }
    await language[1].dates();
    dayjs.locale(wanted);
  },
};
