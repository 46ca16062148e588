import dayjs from 'dayjs';

import {locale} from '#/platform/locale';

import {calendarDate} from './calendarDate';
import {loadCatalogue} from './catalogue';

jest.mock('#/platform/locale', () => ({
  locale: {getPreferredLanguages: jest.fn(), getStoredLanguageCode: () => '', announceLanguage: jest.fn()},
}));

// A Wednesday.
beforeAll(() => jest.useFakeTimers({now: new Date(2027, 0, 13, 12), doNotFake: ['setImmediate', 'nextTick']}));
afterAll(() => jest.useRealTimers());

test.each([
  [
    'en-US',
    ['Today at 9:05 AM', 'Yesterday at 9:05 AM', 'Tomorrow at 9:05 AM', 'Last Friday at 9:05 AM', '01/01/2027'],
  ],
  ['de-DE', ['Heute, 09:05', 'Gestern, 09:05', 'Morgen, 09:05', 'Freitag, 09:05', '01.01.2027']],
  ['uk-UA', ['Сьогодні, 09:05', 'Вчора, 09:05', 'Завтра, 09:05', 'П’ятниця, 09:05', '01.01.2027']],
])('on a phone set to %s, dates close to today have names', async (language, texts) => {
  jest.mocked(locale.getPreferredLanguages).mockReturnValue([language]);
  await loadCatalogue();
  const days = [13, 12, 14, 8, 1];
  expect(days.map((day) => calendarDate(dayjs(new Date(2027, 0, day, 9, 5))))).toEqual(texts);
});

test('an invalid date becomes an empty text', () => {
  expect(calendarDate(dayjs('soon'))).toBe('');
});
