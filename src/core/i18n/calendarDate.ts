import dayjs, {type Dayjs} from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import localizedFormat from 'dayjs/plugin/localizedFormat';

import {capitalize} from '#/core/utils/StringUtils';

import {catalogue} from './catalogue';
import type {LanguageCode} from './languages';

dayjs.extend(calendar);
dayjs.extend(localizedFormat);

const english = {
  sameDay: '[Today at] LT',
  lastDay: '[Yesterday at] LT',
  nextDay: '[Tomorrow at] LT',
  lastWeek: '[Last] dddd [at] LT',
  nextWeek: 'dddd [at] LT',
  sameElse: 'L',
};

/** In many languages, the word for "at" depends on the time that follows. A comma suits them all. */
const named = (today: string, yesterday: string, tomorrow: string): typeof english => ({
  sameDay: `[${today}], LT`,
  lastDay: `[${yesterday}], LT`,
  nextDay: `[${tomorrow}], LT`,
  lastWeek: 'dddd, LT',
  nextWeek: 'dddd, LT',
  sameElse: 'L',
});

/** The date library has no such formats for these languages. */
const forms: Record<LanguageCode, typeof english> = {
  en: english,
  'en-GB': english,
  de: named('Heute', 'Gestern', 'Morgen'),
  fr: named('Aujourd’hui', 'Hier', 'Demain'),
  hu: named('Ma', 'Tegnap', 'Holnap'),
  it: named('Oggi', 'Ieri', 'Domani'),
  uk: named('Сьогодні', 'Вчора', 'Завтра'),
  es: named('Hoy', 'Ayer', 'Mañana'),
  nl: named('Vandaag', 'Gisteren', 'Morgen'),
};

/** A date as people say it: today, yesterday or tomorrow with the time, a weekday within a week, or the date. */
export const calendarDate = (date: Dayjs): string =>
  date.isValid() ? capitalize(date.calendar(null, forms[catalogue.locale])) : '';
