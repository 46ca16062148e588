import {GlobalActionTypes} from '#/core/store/globalActions';
import type {RootState} from '#/core/store/RootState';
import {DateUtils} from '#/core/utils/DateUtils';
import auth from '#/modules/auth';
import globalModule from '#/modules/global';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {setUpTestSite} from '#/testing/setUpTestSite';

import calendar, {Actions} from '.';

const CONTACT = 7;
const site = setUpTestSite([globalModule, auth, calendar]);

const requests = () => site.requestsOf('FernhopCalendar.get').map(({contact_id: id, start, end}) => [id, start, end]);
const march = DateUtils.timestampForDate(2021, 2, 1);
const window = [CONTACT, '2021-02-01 00:00:00', '2021-06-01 00:00:00'];

const start = () => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(0);
  return site.startApp({stored: {'global-data': {serverTimeZoneUTCOffset: 0}}});
};
afterEach(() => jest.restoreAllMocks());

test('a month is fetched with its neighbours, and all of them again after a change', async () => {
  site.answer('FernhopCalendar.get', {values: [{id: '1', type: 'activity', start: '2021-03-02 09:00:00'}]});
  site.answer('FernhopCalendar.get', {values: []});
  const app = await start();
  app.dispatch(Actions.fetchSnapshot());
  app.dispatch(Actions.fetchMonthDataRequest({contactId: CONTACT, month: march}));
  await app.until((state) => state.calendar.dataByContactIdByMonth[CONTACT]?.['2021-03']);

  app.dispatch(Actions.fetchSnapshot());
  await app.until((state) => !state.calendar.dataByContactIdByMonth[CONTACT]['2021-03']);
  expect(requests()).toEqual([window, window]);
});

test('changing months quickly loses none, and a failure ends the loading', async () => {
  const sendFirst = site.answerLate('FernhopCalendar.get', {values: []});
  site.answer('FernhopCalendar.get', '', {status: 500});
  const app = await start();
  app.dispatch(Actions.fetchMonthDataRequest({contactId: CONTACT, month: march}));
  app.dispatch(Actions.fetchMonthDataRequest({contactId: CONTACT, month: DateUtils.timestampForDate(2021, 3, 1)}));
  await app.until(({calendar: {requestsInProgress}}) => requestsInProgress[CONTACT] === 1);
  sendFirst();
  await app.until(({calendar: {requestsInProgress}}) => requestsInProgress[CONTACT] === 0);
  expect(app.getState().calendar.requestedTimestampsByContactId[CONTACT]).toEqual({
    min: DateUtils.timestampForDate(2021, 1, 1),
    max: DateUtils.timestampForDate(2021, 5, 1),
  });
});

test("months that couldn't be fetched are fetched with the next one", async () => {
  site.answer('FernhopCalendar.get', {values: []});
  site.answer('FernhopCalendar.get', '', {status: 500});
  site.answer('FernhopCalendar.get', {values: []});
  const app = await start();
  for (const month of [2, 5, 8]) {
    app.dispatch(
      Actions.fetchMonthDataRequest({contactId: CONTACT, month: DateUtils.timestampForDate(2021, month, 1)}),
    );
    await app.until(({calendar: {requestsInProgress}}) => requestsInProgress[CONTACT] === 0);
  }
  expect(requests().at(-1)).toEqual([CONTACT, '2021-06-01 00:00:00', '2021-12-01 00:00:00']);
});

describe("when the site's clock changes", () => {
  const read = {values: [{id: '1', type: 'activity', start: '2021-03-02 09:00:00'}]};
  const isAtEight = ({calendar}: RootState) =>
    calendar.dataByContactIdByMonth[CONTACT]?.['2021-03']['2021-03-02'][0].start === '2021-03-02 08:00:00';

  test('entries fetched before that are moved', async () => {
    for (let i = 0; i < 3; i++) site.answer('FernhopCalendar.get', read);
    const sendClock = site.answerLate('FernhopSystem.get', {values: [{ext_version: '6.0', time_zone_utc_offset: '1'}]});
    const app = await start();
    const isFetched = () => app.getState().calendar.requestsInProgress[CONTACT] === 0;
    app.dispatch(Actions.fetchMonthDataRequest({contactId: CONTACT, month: march}));
    await app.until(isFetched);
    app.dispatch({type: GlobalActionTypes.ON_APP_FG});
    await app.until(() => requests().length === 2 && isFetched());
    sendClock();
    await app.until(isAtEight);
  });

  test('entries in a running request are moved, too', async () => {
    const send = site.answerLate('FernhopCalendar.get', read);
    const app = await start();
    app.dispatch(Actions.fetchMonthDataRequest({contactId: CONTACT, month: march}));
    await app.until(() => requests().length === 1);
    app.dispatch(GlobalActions.fetchTimezoneUtcOffsetSuccess(1));
    send();
    await app.until(isAtEight);
  });
});
