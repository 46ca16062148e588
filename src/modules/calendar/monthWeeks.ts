import dayjs from 'dayjs';

const DAY = 'YYYY-MM-DD';

/** The weeks that a month touches, each with its seven days as `YYYY-MM-DD`. `firstDayOfWeek` 0 is Sunday. */
export const monthWeeks = (month: string, firstDayOfWeek: number): string[][] => {
  const first = dayjs(month).startOf('month');
  const end = first.add(1, 'month');
  const weeks: string[][] = [];
  let day = first.subtract((first.day() - firstDayOfWeek + 7) % 7, 'day');
  while (day.isBefore(end)) {
    const start = day;
    weeks.push(Array.from({length: 7}, (_, i) => start.add(i, 'day').format(DAY)));
    day = start.add(7, 'day');
  }
  return weeks;
};

export const shiftDay = (day: string, count: number, unit: 'day' | 'month') => dayjs(day).add(count, unit).format(DAY);
