import dayjs, {type Dayjs} from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import localizedFormat from 'dayjs/plugin/localizedFormat';

import {capitalize} from '#/core/utils/StringUtils';

import {t} from './t';

dayjs.extend(calendar);
dayjs.extend(localizedFormat);

/** A date as people say it: today, yesterday or tomorrow with the time, a weekday within a week, or the date. */
export const calendarDate = (date: Dayjs): string => {
  const formats = {
    sameDay: t('ui.date.today'),
    lastDay: t('ui.date.yesterday'),
    nextDay: t('ui.date.tomorrow'),
    lastWeek: t('ui.date.lastWeek'),
    nextWeek: t('ui.date.nextWeek'),
    sameElse: 'L',
  };
  return date.isValid() ? capitalize(date.calendar(null, formats)) : '';
};
