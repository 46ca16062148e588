import {LocaleConfig} from 'react-native-calendars';

import {catalogue} from './catalogue';
import {tList} from './t';

/** Gives the month calendar its names in the current language. Only screens that show one import this file. */
export const setUpMonthCalendar = () => {
  const [code] = catalogue.locale.split('-');
  LocaleConfig.locales[code] = {
    monthNames: tList('calendar.languageConfiguration.monthNames'),
    monthNamesShort: tList('calendar.languageConfiguration.monthNamesShort'),
    dayNames: tList('calendar.languageConfiguration.dayNames'),
    dayNamesShort: tList('calendar.languageConfiguration.dayNamesShort'),
  };
  LocaleConfig.defaultLocale = code;
};
