import dayjs from 'dayjs';

import {languages} from './languages';

/** The languages available for dates, by the date library's codes, which are in lower case. */
export const DateLocales = {
  supportedLocales: Object.keys(languages).map((code) => code.toLowerCase()),

  /** Sets the language for all dates that are formatted from now on. */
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
