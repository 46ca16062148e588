import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {legacy_createStore, type Action} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {catalogue} from '#/core/i18n/catalogue';
import {DateLocales} from '#/core/i18n/DateLocales';
import type {LanguageCode} from '#/core/i18n/languages';
import {engine} from '#/core/navigation/engine';
import {withRoot} from '#/core/navigation/layout';
import {PageRoot} from '#/core/navigation/pageContext';
import {sampleStore} from '#/testing/sampleStore';

import {Actions} from './actions';
import {AgendaEntry} from './components/AgendaEntry';
import {MonthCalendar} from './components/MonthCalendar';
import {calendarConfig} from './config';
import Calendar from './screens/Calendar';
import {INITIAL_STATE} from './slice';
import type {CalendarRange} from './types';

beforeAll(() => void setupConfig({modules: {calendar: calendarConfig}}));
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

const openCalendar = (range: CalendarRange = {}, contactId?: string) => {
  const state = sampleStore().getState();
  const calendar = {...INITIAL_STATE, requestedTimestampsByContactId: {[contactId ?? state.auth.userId]: range}};
  const page = engine.addPage('fernhop.calendar.Calendar', {}, {});
  const actions: Action[] = [];
  const store = legacy_createStore((_, action) => {
    actions.push(action);
    return {...state, calendar};
  });
  render(
    <Provider store={store}>
      <PageRoot id={page}>
        <Calendar componentId={page} contactId={contactId} />
      </PageRoot>
    </Provider>,
  );
  return {page, actions};
};

const selectedDay = () => screen.getByRole('radio', {checked: true}).getAttribute('aria-label');

it('follows the date while the app stays open, unless another day was selected', () => {
  jest.useFakeTimers({now: new Date(2027, 0, 31, 23, 59, 30)});
  openCalendar();
  expect(selectedDay()).toBe('Sunday, January 31, 2027');
  act(() => void jest.advanceTimersByTime(60_000));
  expect(selectedDay()).toBe('Monday, February 1, 2027');

  fireEvent.click(screen.getByTestId('calendar.day.2027-02-10'));
  act(() => void jest.advanceTimersByTime(24 * 60 * 60_000));
  expect(selectedDay()).toBe('Wednesday, February 10, 2027');
});

it('keeps the selected day if its month has to be fetched while the agenda is still scrolling', () => {
  jest.useFakeTimers({now: new Date(2027, 0, 15)});
  openCalendar({min: new Date(2027, 0, 1).getTime(), max: new Date(2027, 1, 1).getTime()});
  const agenda = screen.getByTestId('calendar.agenda');
  fireEvent.scroll(agenda, {target: {scrollTop: 1000}});
  fireEvent.click(screen.getByTestId('calendar.next'));
  agenda.scrollTop = 0; // As in browsers when an element is removed.
  act(() => void jest.advanceTimersByTime(200));
  expect(selectedDay()).toBe('Monday, February 15, 2027');
});

it.each([
  ["fetches all known months of another contact's calendar", '9', [Actions.fetchSnapshot('9')]],
  ["fetches none of the user's own, which the workers keep up to date", undefined, []],
])('when it opens, it %s', (_, contactId, expected) => {
  jest.useFakeTimers({now: new Date(2027, 0, 15)});
  const range = {min: new Date(2027, 0, 1).getTime(), max: new Date(2027, 9, 1).getTime()};
  const {page, actions} = openCalendar(range, contactId);
  actions.length = 0;
  act(() => void engine.change((layout) => withRoot(layout, {id: 'root', stacks: [[page]], selected: 0})));
  act(() => void jest.runOnlyPendingTimers());
  expect(actions).toEqual(expected);
});

it('ends at the last month, although its last week shows days of the next one', () => {
  const onSelect = jest.fn();
  const range = {first: '2027-01-01', last: '2027-01-31'};
  render(
    <MonthCalendar {...range} selected="2027-01-31" entries={{}} onSelect={onSelect} isOpen onToggle={() => {}} />,
  );
  for (const day of ['2027-02-01', '2027-01-30']) fireEvent.click(screen.getByTestId(`calendar.day.${day}`));
  expect(onSelect.mock.calls).toEqual([['2027-01-30']]);
});

it.each<[LanguageCode, string, string]>([
  ['en', '01/02/2027, 2:05 pm - 3:00 pm', '01/02/2027, 2:05 pm - 01/03/2027, 9:00 am'],
  ['en-GB', '02/01/2027, 14:05 - 15:00', '02/01/2027, 14:05 - 03/01/2027, 09:00'],
  ['de', '02.01.2027, 14:05 - 15:00', '02.01.2027, 14:05 - 03.01.2027, 09:00'],
])('formats dates and times for %s', async (language, within, beyond) => {
  await DateLocales.useLocale(language);
  catalogue.locale = language;
  const entry = {type: 'event', start: '2027-01-02 14:05:00'} as const;
  render(<AgendaEntry item={{...entry, end: '2027-01-02 15:00:00'}} onPress={() => undefined} />);
  screen.getByText(within);
  render(<AgendaEntry item={{...entry, end: '2027-01-03 09:00:00'}} onPress={() => undefined} />);
  screen.getByText(beyond);
});
