import {GlobalActionTypes} from '#/core/store/globalActions';
import auth from '#/modules/auth';
import {Actions as AuthActions} from '#/modules/auth/actions';
import contacts from '#/modules/contacts';
import globalModule from '#/modules/global';
import {setUpTestSite} from '#/testing/setUpTestSite';

import {chooseNotifications} from './actions';
import type {NotificationMessage} from './types';

import more, {Actions} from '.';

const MESSAGES = 'PushNotificationMessages.get';
const foreground = {type: GlobalActionTypes.ON_APP_FG, appLaunch: false};

const site = setUpTestSite([globalModule, auth, contacts, more]);

const messages = (first: number, last: number): NotificationMessage[] =>
  Array.from({length: last - first + 1}, (_, i) => ({id: String(first + i), invoke_contact_id: '5'}));
const ids = (first: number, last: number) => messages(first, last).map(({id}) => id);

type Stored = {stored?: NotificationMessage[]; choice?: string; userId?: string; contactIds?: string[]};

/** Starts the app with stored data, by default for a logged-in user. */
const start = ({stored = [], choice, userId = '7', contactIds = ['5']}: Stored = {}) =>
  site.startApp({
    userId,
    stored: {
      'rest-address': '/rest',
      'contacts-data': {dataById: Object.fromEntries(contactIds.map((id) => [id, {contact_id: id}]))},
      'more-data': {
        notificationsIds: stored.map(({id}) => id),
        notificationsById: Object.fromEntries(stored.map((message) => [message.id, message])),
      },
      ...(choice && {enableNotifications: choice}),
    },
  });

const requestsOf = (call: string) => site.requests.filter((request) => request.call === call);
const lastRequest = () => requestsOf(MESSAGES).at(-1)?.json;

beforeEach(() => {
  site.answer('*', {values: []});
});

describe('the messages', () => {
  it('are fetched in pages of 20, oldest first, until a page is shorter', async () => {
    site.answer(MESSAGES, {values: messages(1, 20)});
    site.answer(MESSAGES, {values: messages(21, 25)});
    const app = await start();

    app.dispatch(Actions.fetchNotificationsRequest(false));
    expect(app.getState().more.fetchNotificationsPageInProgress).toBe(true);
    await app.until(({more: state}) => !state.fetchNotificationsPageInProgress);
    expect(app.getState().more.notificationsLastPageLoaded).toBe(false);
    expect(lastRequest()).toEqual({
      sequential: 1,
      contact_id: '7',
      is_deleted: 0,
      return: 'id,contact_id,message,entity_table,entity_id,send_date,invoke_contact_id',
      options: {limit: 20, sort: 'send_date ASC'},
    });

    app.dispatch(Actions.fetchNotificationsRequest(false));
    await app.until(({more: state}) => state.notificationsLastPageLoaded);
    expect(lastRequest().options).toMatchObject({limit: 20, offset: 20});
    expect(app.getState().more.notificationsIds).toEqual(ids(1, 25));
  });

  it.each([
    {name: 'there are further pages', reply: messages(1, 21), stored: ids(1, 20), isLast: false},
    {name: 'some were deleted', reply: messages(3, 20), stored: ids(3, 20), isLast: true},
  ])('are refreshed when the user returns to the app: $name', async ({reply, stored, isLast}) => {
    site.answer(MESSAGES, {values: reply});
    const app = await start({stored: messages(1, 20)});
    app.dispatch(foreground);
    await app.until(({more: state}) => state.fetchNotificationsSnapshotInProgress);
    await app.until(({more: state}) => !state.fetchNotificationsSnapshotInProgress);
    expect(lastRequest().options).toEqual({limit: 21, sort: 'send_date ASC'});
    expect(app.getState().more).toMatchObject({notificationsIds: stored, notificationsLastPageLoaded: isLast});
  });

  it.each(['a page', 'a return to the app'])('have their senders fetched after %s', async (way) => {
    site.answer(MESSAGES, {values: messages(1, 3)});
    site.answer('Contact.get', {values: [{id: '5', contact_id: '5', display_name: 'Ann'}]});
    const app = await start({stored: messages(1, 3), contactIds: []});
    app.dispatch(way === 'a page' ? Actions.fetchNotificationsRequest(true) : foreground);
    await app.until(({contacts: state}) => state.dataById['5']?.display_name === 'Ann');
  });

  it('stay as they were when the site fails, and can be fetched again', async () => {
    site.answer(MESSAGES, '<html>', {status: 500});
    const app = await start({stored: messages(1, 20)});
    app.dispatch(Actions.fetchNotificationsRequest(true));
    await app.until(({more: state}) => !state.fetchNotificationsPageInProgress);
    expect(app.getState().more).toMatchObject({notificationsIds: ids(1, 20), notificationsLastPageLoaded: false});
  });
});

describe('the notifications switch', () => {
  it.each([true, false])('is stored before it shows %s', async (value) => {
    const app = await start({choice: value ? 'off' : 'on'});
    app.dispatch(chooseNotifications(value));
    await app.until(({more: state}) => state.enableNotifications === value);
    expect(app.entries.get('enableNotifications')).toBe(value ? 'on' : 'off');
  });

  it.each([
    ['on', true],
    ['off', false],
    [undefined, false],
  ])('follows the stored setting when the user returns to the app: %s', async (choice, isOn) => {
    const app = await start({choice});
    app.dispatch(Actions.toggleNotifications(!isOn));
    app.dispatch(foreground);
    await app.until(({more: state}) => state.enableNotifications === isOn);
  });

  it('keeps its setting after a logout and the next login', async () => {
    const app = await start({choice: 'off'});
    app.dispatch({type: GlobalActionTypes.RESET});
    await app.until(() => !app.entries.has('more-data'));
    expect(app.getState().more.enableNotifications).toBe(true);
    app.dispatch(AuthActions.loginSuccess({userId: '7', domain: site.url} as any));
    await app.until(({more: state}) => !state.enableNotifications);
  });
});

it('sends no requests while nobody is logged in', async () => {
  const app = await start({userId: '', stored: messages(1, 3)});
  const {length} = app.actions;
  app.dispatch(foreground);
  await app.settle();
  expect(app.actions.slice(length).filter(({type}) => type.startsWith('QUIL/MORE'))).toEqual([]);
});

it('stores a selected start tab at once, without the state of running requests', async () => {
  const app = await start();
  app.dispatch(Actions.fetchNotificationsRequest(false));
  app.dispatch(Actions.setStartTab(2));
  await app.until(() => app.entries.get('more-data').startAppTab === 2);
  expect(app.entries.get('more-data').fetchNotificationsPageInProgress).toBe(false);
});

it.each([
  ['a list', [{html: '<p>Fair</p>'}]],
  ['one record', {html: '<p>Fair</p>'}],
])('takes the site’s news page from %s', async (_, values) => {
  site.answer('news.get', {values});
  const app = await start();
  app.dispatch(Actions.fetchNewsRequest());
  await app.until(({more: state}) => state.newsData === '<p>Fair</p>');
});
