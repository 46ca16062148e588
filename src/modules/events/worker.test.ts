import {GlobalActionTypes} from '#/core/store/globalActions';
import {DateUtils} from '#/core/utils/DateUtils';
import auth from '#/modules/auth';
import globalModule, {Actions as GlobalActions} from '#/modules/global';
import publicEvents from '#/modules/publicEvents';
import {dialogs} from '#/platform/dialogs';
import {setUpTestSite, type TestApp} from '#/testing/setUpTestSite';

import {checkInKey} from './actions';
import {AlreadyRegistered} from './registrationErrors';
import {eventLists, INITIAL_FILTER} from './slice';
import {OWN_LISTS, type EventListKey} from './types';

import events, {Actions, Selectors} from '.';

const site = setUpTestSite([globalModule, auth, events, publicEvents]);

const rows = (from: number, count: number, fields: object = {}) =>
  Array.from({length: count}, (_, i) => ({id: String(from + i), title: `Event ${from + i}`, ...fields}));

type StartOptions = {userId?: number; stored?: object; version?: string; permission?: object};

const start = async ({userId = 7, stored = {}, version = '7.0', permission = {}}: StartOptions = {}) => {
  const app = await site.startApp({userId, stored});
  app.dispatch(GlobalActions.fetchPermissionSuccess([{participant: {view: {all: '1'}}, ...permission}]));
  app.dispatch(GlobalActions.fetchSystemInfoSuccess([{ext_version: version}]));
  return app;
};

const fetchEvent = Actions.fetchOneRequest('9');
const fetchDoor = Actions.fetchParticipantsByEvent('9', 'participantByStatus');

const ended = (app: TestApp, key: string) =>
  app.until(({global}) => !['inprogress', undefined].includes(global.requestStatus[key]));

const read = async (app: TestApp, keys: EventListKey[], reset = true) => {
  const answered = site.requests.length;
  app.dispatch(Actions.fetchEventsPageRequest(keys, reset));
  await app.until(
    ({events: state}) =>
      site.requests.length > answered && !Object.values(state.fetchEventsPageInProgressByKey).some(Boolean),
  );
};

beforeEach(() => {
  site.answer('*', {values: []});
});
afterEach(() => jest.restoreAllMocks());

describe('lists', () => {
  test('show events that are not over yet, unless the filter says otherwise', async () => {
    // Summer time begins on the phone before the filter's date.
    jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
      return this.getUTCFullYear() === 2030 ? -60 : 0;
    });
    const app = await start();
    await read(app, ['all']);
    const filter = {
      ...INITIAL_FILTER,
      term: 'summer camp',
      types: ['Fair'],
      dateType: false,
      startDate: Date.UTC(2030, 2, 1, 9),
    };
    app.dispatch(Actions.applyFilter(filter));
    await read(app, ['all']);

    const [first, filtered] = site.requestsOf('Event.get');
    expect(first).toMatchObject({
      is_active: 1,
      is_template: 0,
      start_date: {'>=': expect.any(String)},
      end_date: {'>=': expect.any(String)},
      options: {limit: 20, sort: 'start_date ASC', or: ['end_date', 'start_date']},
    });
    expect(filtered).toMatchObject({
      title: {LIKE: '%summer%camp%'},
      event_type_id: {IN: ['Fair']},
      start_date: {'>=': '2030-03-01 10:00:00'},
      options: {or: []},
    });
    expect(filtered).not.toHaveProperty('end_date');
  });

  test("load a contact's events with and without an end separately, each to its last page", async () => {
    site.answer('MyEvent.get', {values: rows(1, 20)});
    site.answer('MyEvent.get', {values: rows(100, 5)});
    site.answer('MyEvent.get', {values: rows(21, 3)});
    const app = await start();
    await read(app, ['contact-88']);
    await read(app, ['contact-88'], false);

    expect(site.requestsOf('MyEvent.get')).toMatchObject([
      {contact_id: '88', end_date: {'>': expect.any(String)}},
      {contact_id: '88', end_date: {'IS NULL': 1}},
      {contact_id: '88', end_date: {'>': expect.any(String)}, options: {offset: 20}},
    ]);
    const {eventIdsByKey} = app.getState().events;
    expect([eventIdsByKey['contact-88'].length, eventIdsByKey['contact-88 without end'].length]).toEqual([23, 5]);
  });

  test("show a visitor's registrations at this site only, both current and past", async () => {
    const registration = {regDate: 1, statusId: '1'};
    const app = await start({
      userId: 0,
      stored: {
        myPublicEvents: {
          5: {...registration, domain: 'http://elsewhere'},
          // The same site, stored with https.
          6: {...registration, domain: site.url.replace('http:', 'https:')},
          [`5 ${site.url}`]: {...registration, domain: site.url},
        },
      },
    });
    site.answer('Event.get', {values: [{id: '6', title: 'Fair', event_end_date: '2001-01-01 10:00:00'}]});
    site.answer('Event.get', {values: [{id: '5', title: 'Walk'}]});
    await read(app, ['myActual', 'myPast']);
    const {eventIdsByKey, eventsLastPageLoadedByKey} = app.getState().events;
    expect(eventIdsByKey).toEqual({myActual: [], 'myActual without end': ['5'], myPast: ['6']});
    // Otherwise the list would request the next page for ever.
    expect(eventsLastPageLoadedByKey['myActual without end']).toBe(true);
    expect(site.requestsOf('Event.get')).toHaveLength(2);
  });

  test('keep an event that the site hides from visitors while they have a ticket for it', async () => {
    const myPublicEvents = {5: {regDate: 1, statusId: '1', publicKey: 'key', domain: site.url}};
    const app = await start({userId: 0, stored: {myPublicEvents}});
    const shown = async () => {
      await read(app, ['myPast']);
      const {eventIdsByKey, eventsById} = app.getState().events;
      return eventIdsByKey.myPast?.map((id) => eventsById[id]);
    };
    const [start_date, end_date] = ['2001-01-01 10:00:00', '2001-01-01 12:00:00'];
    const event = {id: '5', title: 'Walk', city: 'Bristol', start_date, end_date};
    site.answer('Event.get', {values: [event]});
    site.answer('Event.get', {values: []});
    const ticket = {event_name: 'Long walk', event_start_date: start_date, event_end_date: end_date};
    site.answer('FernhopPublicParticipant.get_ticket', {values: [ticket]});
    site.answer('FernhopPublicParticipant.get_ticket', {values: []});
    expect(await shown()).toEqual([event]);
    expect(await shown()).toEqual([{...event, title: 'Long walk'}]);
    expect(await shown()).toEqual([]);
  });
});

describe('one event', () => {
  test("is shown even if its ticket, prices or participants can't be fetched", async () => {
    site.answer('*', {is_error: 1, error_message: 'Broken'});
    site.answer('Event.getsingle', {id: '9', title: 'Fair', 'api.Participant.get': {values: []}});
    const app = await start();
    app.dispatch(fetchEvent);
    await ended(app, fetchEvent.requestKey);
    expect(app.statusOf(fetchEvent.requestKey)).toBe('success');
    expect(Selectors.event('9')(app.getState())).toMatchObject({title: 'Fair'});
  });

  test('loses the address that was removed on the site, which leaves out empty fields', async () => {
    const event = {id: '9', title: 'Fair', 'api.Participant.get': {values: []}};
    site.answer('Event.getsingle', {...event, 'loc_block_id.address_id.city': 'Bristol'});
    site.answer('Event.getsingle', event);
    const app = await start();
    for (const city of ['Bristol', undefined]) {
      app.dispatch(fetchEvent);
      await ended(app, fetchEvent.requestKey);
      expect(Selectors.event('9')(app.getState())?.['loc_block_id.address_id.city']).toBe(city);
    }
  });

  test.each([
    ["a user's", 7, {is_error: 1, error_message: 'Expected one Event but found 0'}],
    ["a visitor's", 0, {values: []}],
  ])('leaves all of %s lists when it is gone from the site, without an error report', async (_, userId, answer) => {
    site.answer('Event.get', {values: rows(9, 2)});
    site.answer(userId ? 'Event.getsingle' : 'Event.get', answer);
    const app = await start({userId});
    await read(app, ['all']);
    app.dispatch(fetchEvent);
    await ended(app, fetchEvent.requestKey);
    expect(app.statusOf(fetchEvent.requestKey)).toBe('failed');
    expect(app.getState().events.eventIdsByKey.all).toEqual(['10']);
    expect(Selectors.event('9')(app.getState())).toBeUndefined();
    expect(app.reported).toEqual([]);
  });
});

test("an event is in the user's own lists as soon as they are registered", async () => {
  const event = (values: object[]) => ({id: '9', title: 'Fair', 'api.Participant.get': {values}});
  site.answer('Event.getsingle', event([]));
  site.answer('Event.getsingle', event([{contact_id: '7'}]));
  site.answer('MyEvent.get', {values: rows(9, 1)});
  const app = await start();
  for (let i = 0; i < 2; i++) {
    app.dispatch(fetchEvent);
    await ended(app, fetchEvent.requestKey);
  }
  await app.until(() => site.requestsOf('MyEvent.get').length === 3);
  expect(Object.values(app.getState().events.eventIdsByKey).flat()).toContain('9');
});

const breakdown = {is_error: 1, error_message: 'A fatal error was triggered'};

test.each<[string, string, object, unknown]>([
  ['may be wrapped in another object', '4.0', {values: {values: [{id: '10'}]}}, [{id: '10'}]],
  ['are empty if the event has none', '4.0', {is_error: 1, error_message: 'There is no price set for this Event.'}, []],
  ['are unknown after a server error, as the event may not be free', '4.0', breakdown, undefined],
  ['are not requested from an extension that has none', '3.9', breakdown, []],
])('prices %s', async (_, version, answer, fields) => {
  site.answer('FernhopGetPriceSetByEvent.get', answer);
  const app = await start({version});
  const request = Actions.fetchPriceSetsByEventId('9');
  app.dispatch(request);
  await ended(app, request.requestKey);
  expect(Selectors.priceFields('9')(app.getState())).toEqual(fields);
  expect(app.statusOf(request.requestKey)).toBe(fields ? 'success' : 'failed');
});

describe('at the door', () => {
  const person = {participant_id: '15', event_id: '9', qr_token: 'abc', display_name: 'Ann'};
  const registered = {...person, participant_status_id: '1', participant_status: 'Registered'};
  const attended = {id: '15', event_id: '9', participant_status_id: '2', participant_status: 'Attended'};
  const key = checkInKey('15');

  const openDoor = async () => {
    site.answer('FernhopParticipant.get', {values: [registered]});
    const app = await start();
    app.dispatch(fetchDoor);
    await ended(app, fetchDoor.requestKey);
    return app;
  };
  const tap = (app: TestApp, statusId = '2') =>
    app.dispatch(Actions.updateCheckInParticipantStatus({...person, statusId}));
  const stored = (app: TestApp) => Selectors.participant('9', '15')(app.getState());

  test("a check-in counts even if the participant can't be fetched again", async () => {
    const app = await openDoor();
    site.answer('FernhopParticipant.create', {values: {}});
    site.answer('Participant.getsingle', {is_error: 1, error_message: 'Broken'});
    tap(app);
    await ended(app, key);
    expect(app.statusOf(key)).toBe('success');
    expect(stored(app)).toEqual({...registered, participant_status_id: '2', participant_status: 'Attended'});
    expect(site.requestsOf('FernhopParticipant.create')).toEqual([
      {participant_id: '15', event_id: '9', qr_token: 'abc', status_id: '2'},
    ]);
  });

  test.each([
    ['to a check-in', 'FernhopParticipant.create', Actions.updateCheckInParticipantStatus({...person, statusId: '2'})],
    ['to a change of status', 'Participant.create', Actions.updateParticipantStatus('9', '15', '2')],
  ])('after a lost response %s, the participant is fetched to find out', async (_, call, request) => {
    const app = await openDoor();
    site.answer(call, {}, {breaks: 'half'});
    site.answer('Participant.getsingle', attended);
    app.dispatch(request);
    await ended(app, request.requestKey);
    expect([app.statusOf(request.requestKey), stored(app)?.participant_status]).toEqual(['success', 'Attended']);
  });

  test('a ticket whose first scan got no response is accepted at the next try, and refused from then on', async () => {
    const app = await openDoor();
    const scan = async () => {
      const request = Actions.registerQrCode({participant_id: '15', qr_token: 'abc', event_id: '9'});
      app.dispatch(request);
      await ended(app, request.requestKey);
      return app.statusOf(request.requestKey);
    };
    site.answer('FernhopParticipant.create', {}, {breaks: 'half'});
    site.answer('FernhopParticipant.create', {is_error: 1, error_code: 'error_same_status', error_message: 'No'});
    site.answer('Participant.getsingle', {}, {breaks: 'half'});
    site.answer('Participant.getsingle', attended);
    expect(await scan()).toBe('failed');
    expect([await scan(), stored(app)?.participant_status]).toEqual(['success', 'Attended']);
    expect(await scan()).toBe('failed');
  });

  test("a web page instead of the site's response doesn't undo a check-in", async () => {
    const app = await openDoor();
    site.answer('FernhopParticipant.create', 'Too many requests', {status: 429});
    site.answer('Participant.getsingle', attended);
    tap(app);
    await ended(app, key);
    expect([app.statusOf(key), stored(app)?.participant_status]).toEqual(['success', 'Attended']);
  });

  test("a participant whom the site has refused doesn't count as checked in", async () => {
    const app = await openDoor();
    site.answer('FernhopParticipant.create', {is_error: 1, error_code: 'not_allowed_status', error_message: 'No'});
    site.answer('Participant.getsingle', registered);
    tap(app);
    await ended(app, key);
    expect(app.getState().global.requestError[key]).toMatchObject({code: 'not_allowed_status'});
    expect(stored(app)?.participant_status).toBe('Registered');
    expect(app.reported).toEqual([]);
  });

  test.each([
    [
      'a participant is checked in by a tap, even if the browser sends the request twice',
      'success',
      Actions.updateCheckInParticipantStatus,
    ],
    ['a ticket that is scanned twice is refused', 'failed', Actions.registerQrCode],
  ])('%s', async (_, status, check) => {
    const app = await openDoor();
    site.answer('FernhopParticipant.create', {is_error: 1, error_code: 'error_same_status', error_message: 'No'});
    site.answer('Participant.getsingle', attended);
    app.dispatch(check({participant_id: '15', event_id: '9', qr_token: 'abc', statusId: '2'}));
    await ended(app, key);
    expect(app.statusOf(key)).toBe(status);
    await app.until(() => stored(app)?.participant_status === 'Attended');
  });

  test('the ticket of a deleted participant is refused with the reason, without an error report', async () => {
    const app = await openDoor();
    site.answer('FernhopParticipant.create', {is_error: 1, error_code: 'participant_doesnt_exist'});
    site.answer('Participant.getsingle', {is_error: 1, error_message: 'Expected one Participant but found 0'});
    app.dispatch(Actions.registerQrCode({participant_id: '16', qr_token: 'abc', event_id: '9'}));
    await ended(app, checkInKey('16'));
    await app.until(() => site.requestsOf('Participant.getsingle').length);
    await app.settle();
    expect(app.getState().global.requestError[checkInKey('16')]).toMatchObject({code: 'participant_doesnt_exist'});
    expect(app.reported).toEqual([]);
  });

  test('a participant who is scanned on a slow connection and then tapped in the list is checked in once', async () => {
    const app = await openDoor();
    const sendFirst = site.answerLate('FernhopParticipant.create', {values: {}});
    site.answer('FernhopParticipant.create', {is_error: 1, error_code: 'error_same_status', error_message: 'No'});
    site.answer('Participant.getsingle', attended);
    app.dispatch(Actions.registerQrCode({participant_id: '15', qr_token: 'abc', event_id: '9'}));
    tap(app);
    await app.settle();
    sendFirst();
    await ended(app, key);
    expect(app.statusOf(key)).toBe('success');
    expect(site.requestsOf('FernhopParticipant.create')).toHaveLength(1);
  });

  test('an undo waits until its check-in is done', async () => {
    const app = await openDoor();
    const sendCheckIn = site.answerLate('FernhopParticipant.create', {values: {}});
    site.answer('Participant.getsingle', registered);
    tap(app);
    tap(app, '1');
    await app.until(() => site.requestsOf('FernhopParticipant.create').length);
    await app.settle();
    expect(site.requestsOf('FernhopParticipant.create')).toHaveLength(1);
    sendCheckIn();
    await ended(app, key);
    expect(site.requestsOf('FernhopParticipant.create').map(({status_id}) => status_id)).toEqual(['2', '1']);
    expect(stored(app)?.participant_status).toBe('Registered');
  });

  test("a response from before an undo doesn't bring the check-in back", async () => {
    const app = await openDoor();
    site.answer('FernhopParticipant.create', {values: {}});
    const sendParticipant = site.answerLate('Participant.getsingle', attended);
    site.answer('Participant.getsingle', {is_error: 1, error_message: 'Broken'});
    tap(app);
    await ended(app, key);
    tap(app, '1');
    await app.until(() => site.requestsOf('Participant.getsingle').length === 2);
    sendParticipant();
    await app.settle();
    expect(stored(app)?.participant_status).toBe('Registered');
  });

  test("a list requested before a check-in doesn't undo it", async () => {
    const app = await openDoor();
    site.reset();
    const sendList = site.answerLate('FernhopParticipant.get', {values: [registered]});
    site.answer('FernhopParticipant.create', {values: {}});
    site.answer('*', attended);
    app.dispatch(fetchDoor);
    await app.until(() => site.requestsOf('FernhopParticipant.get').length);
    tap(app);
    await ended(app, key);
    sendList();
    await ended(app, fetchDoor.requestKey);
    expect(stored(app)?.participant_status).toBe('Attended');
  });
});

describe('registration', () => {
  const data = {firstName: 'Ann', secondName: 'Lee', email: 'ann@example.org'};

  test.each([
    [{firstName: 'Anna'}, [{id: 7, first_name: 'Anna'}]],
    [{}, []],
  ])('of a user changes only what it is given in their record: %j', async (known, written) => {
    const app = await start({permission: {contact: {edit: {my: '1'}}}});
    const request = Actions.registrationRequest('9', known, {});
    app.dispatch(request);
    await ended(app, request.requestKey);
    expect(site.requestsOf('Contact.create')).toEqual(written);
  });

  test('of several people skips those who are already registered', async () => {
    site.answer('Participant.create', {values: {}});
    site.answer('Participant.create', {is_error: 1, error_code: 'contact_already_registered'});
    site.answer('Participant.create', {values: {}});
    const app = await start();
    const request = Actions.contactsRegistrationRequest('9', ['1', '2', '3'], {}, ['1'], 'form');
    app.dispatch(request);
    await ended(app, request.requestKey);
    expect(site.requestsOf('Participant.create').map(({contact_id}) => contact_id)).toEqual(['1', '2', '3']);
    expect(app.getState().global.requestError[request.requestKey]).toEqual(new AlreadyRegistered(1));
  });

  test('of several people, repeated after a failure, only registers those who are missing', async () => {
    site.answer('Participant.create', {values: {}});
    site.answer('Participant.create', {is_error: 1, error_message: 'Broken'});
    site.answer('Participant.create', {values: {}});
    const app = await start();
    const request = Actions.contactsRegistrationRequest('9', ['1', '2'], {}, ['1'], 'form');
    app.dispatch(request);
    await ended(app, request.requestKey);
    // The event is fetched again, as some may be registered by now.
    await app.until(() => site.requestsOf('Event.getsingle').length);
    app.dispatch(request);
    await app.until(() => app.statusOf(request.requestKey) === 'success');
    expect(site.requestsOf('Participant.create').map(({contact_id}) => contact_id)).toEqual(['1', '2', '2']);
  });

  test('of a visitor is stored on the phone, beside one at another site', async () => {
    const other = {domain: 'http://elsewhere', regDate: 1, statusId: '1', publicKey: 'theirs'};
    const app = await start({userId: 0, stored: {myPublicEvents: {9: other}}});
    site.answer('FernhopPublicParticipant.create', {
      values: {3: {contact_id: '4', status_id: '1', participant_public_key: 'ours'}},
    });
    site.answer('FernhopPublicParticipant.get_ticket', {values: [{event_name: 'Fair'}]});
    app.dispatch(Actions.registrationRequest('9', data, {}));
    await ended(app, Actions.registrationRequest('9', data, {}).requestKey);
    // The ticket is fetched even if the form has been closed meanwhile.
    await app.until((state) => Selectors.ticket('9')(state)?.event_name === 'Fair');
    expect(app.entries.get('myPublicEvents')).toMatchObject({9: other, [`9 ${site.url}`]: {publicKey: 'ours'}});
    expect(Selectors.publicRegistration('9')(app.getState())?.publicKey).toBe('ours');
  });

  test('of a visitor is stored even if the next one is sent before the response', async () => {
    const app = await start({userId: 0});
    const created = (publicKey: string) => ({values: {1: {status_id: '1', participant_public_key: publicKey}}});
    const sendFirst = site.answerLate('FernhopPublicParticipant.create', created('fair'));
    site.answer('FernhopPublicParticipant.create', created('camp'));
    app.dispatch(Actions.registrationRequest('9', data, {}));
    await app.until(() => site.requestsOf('FernhopPublicParticipant.create').length);
    app.dispatch(Actions.registrationRequest('10', data, {}));
    await ended(app, Actions.registrationRequest('10', data, {}).requestKey);
    sendFirst();
    await ended(app, Actions.registrationRequest('9', data, {}).requestKey);
    expect(app.entries.get('myPublicEvents')).toMatchObject({9: {publicKey: 'fair'}, 10: {publicKey: 'camp'}});
  });

  test.each([
    [
      'without a payment',
      'FernhopPublicParticipant.create',
      {1: {status_id: '1', participant_public_key: 'fair'}},
      Actions.registrationRequest('9', data, {}),
    ],
    [
      'with a payment',
      'FernhopParticipantPaymentLink.get',
      [{link: '/pay', participantPublicKey: 'fair'}],
      Actions.paidRegistrationRequest({...data, eventId: '9', priceSet: {}}),
    ],
  ])(
    'of a visitor, %s, is stored for its site, even if somebody logs in before the response',
    async (_, call, values, request) => {
      const app = await start({userId: 0});
      const send = site.answerLate(call, {values});
      app.dispatch(request);
      await app.until(() => site.requestsOf(call).length);
      app.dispatch({type: GlobalActionTypes.RESET});
      app.restApi.cancelAll();
      app.restApi.setServer('http://elsewhere');
      send();
      await app.until(() => app.entries.get('myPublicEvents')?.[9]);
      expect(app.entries.get('myPublicEvents')).toMatchObject({9: {publicKey: 'fair', domain: site.url}});
    },
  );

  test.each([
    ['counts if the site has a ticket for it', {values: [{event_name: 'Fair'}]}, ['9'], false],
    ["doesn't count if the site has no ticket for it", {values: []}, [], false],
    ["causes an error in the list if the site's response is unusable", 'Out of order', [], true],
    ['causes no error in the list if the site refuses its key', {is_error: 1, error_message: 'Unknown key'}, [], false],
  ])('of a visitor whose app was closed during the payment %s', async (_, tickets, ids, hasFailed) => {
    const app = await start({userId: 0});
    const payment = Actions.paidRegistrationRequest({...data, eventId: '9', priceSet: {}});
    site.answer('FernhopParticipantPaymentLink.get', {values: [{link: '/pay', participantPublicKey: 'fair'}]});
    app.dispatch(payment);
    await ended(app, payment.requestKey);

    const restarted = await start({userId: 0, stored: Object.fromEntries(app.entries)});
    site.answer('FernhopPublicParticipant.get_ticket', tickets);
    site.answer('Event.get', {values: [{id: '9', title: 'Fair'}]});
    await read(restarted, OWN_LISTS);
    expect(site.requestsOf('FernhopPublicParticipant.get_ticket')).toMatchObject([{public_key: 'fair'}]);
    expect(eventLists.shown('myActual without end')(restarted.getState())).toMatchObject({ids, hasFailed});
    // Until the result is known, nobody may pay again.
    restarted.dispatch(fetchEvent);
    await ended(restarted, fetchEvent.requestKey);
    expect(restarted.statusOf(fetchEvent.requestKey)).toBe(hasFailed ? 'failed' : 'success');
  });

  test('of a visitor who has left several payment pages is the one that was paid for', async () => {
    const app = await start({userId: 0});
    const statuses = [
      {id: '1', name: 'Registered', label: 'Angemeldet'},
      {id: '6', name: 'Pending', label: 'Offen'},
    ];
    app.dispatch(Actions.fetchParticipantStatusesSuccess(statuses));
    const reset = () => {
      site.reset();
      site.answer('Event.get', {values: [{id: '9', title: 'Fair'}]});
      site.answer('*', {values: []});
    };
    const open = async (participantPublicKey?: string) => {
      reset();
      site.answer('FernhopParticipantPaymentLink.get', {values: [{link: '/pay', participantPublicKey}]});
      app.dispatch(Actions.paidRegistrationRequest({...data, eventId: '9', priceSet: {}}));
      await app.until(() => app.entries.get('myPublicEvents')?.[9]?.publicKey === participantPublicKey);
    };
    /** `names` are the tickets' statuses, that of the latest payment page first. */
    const readWith = async (...names: string[]) => {
      reset();
      for (const participant_status_name of names) {
        site.answer('FernhopPublicParticipant.get_ticket', {values: [{participant_status_name}]});
      }
      app.dispatch(fetchEvent);
      await app.until(() => site.requestsOf('FernhopPublicParticipant.get_ticket').length === names.length);
      await ended(app, fetchEvent.requestKey);
      return [
        Selectors.ticket('9')(app.getState())?.participant_status_name,
        Selectors.publicRegistration('9')(app.getState())?.statusId,
      ];
    };
    await open('first');
    expect(await readWith('Offen')).toEqual(['Offen', '6']);
    await open('second');
    expect(await readWith('Offen', 'Angemeldet')).toEqual(['Angemeldet', '1']);
    // The site may return no key for the latest one.
    await open();
    expect(await readWith('Offen', 'Angemeldet')).toEqual(['Angemeldet', '1']);
  });

  test.each([
    ['Pending from pay later', '5'],
    ['Registered', '1'],
  ])('of a visitor whose ticket says "%s" has status %s, even without the site’s own names', async (name, status) => {
    const app = await start({userId: 0});
    const payment = Actions.paidRegistrationRequest({...data, eventId: '9', priceSet: {}});
    site.answer('FernhopParticipantPaymentLink.get', {values: [{link: '/pay', participantPublicKey: 'fair'}]});
    site.answer('FernhopPublicParticipant.get_ticket', {values: [{participant_status_name: name}]});
    app.dispatch(payment);
    await ended(app, payment.requestKey);
    app.dispatch(fetchEvent);
    await app.until((state) => Selectors.ticket('9')(state));
    expect(Selectors.publicRegistration('9')(app.getState())?.statusId).toBe(status);
  });

  test('of a visitor whose response was lost is found at the next try, but not by somebody else', async () => {
    const app = await start({userId: 0});
    const register = async (who: object) => {
      const request = Actions.registrationRequest('9', {...data, ...who}, {});
      app.dispatch(request);
      await ended(app, request.requestKey);
      return app.statusOf(request.requestKey);
    };
    site.answer('FernhopPublicParticipant.create', {}, {breaks: 'half'});
    site.answer('FernhopPublicParticipant.create', {is_error: 1, error_code: 'contact_already_registered'});
    expect(await register({})).toBe('failed');
    expect(await register({firstName: 'Bob'})).toBe('failed');
    expect(Selectors.publicRegistration('9')(app.getState())).toBeUndefined();
    expect(await register({})).toBe('success');
    expect(Selectors.publicRegistration('9')(app.getState())).toMatchObject({statusId: '1', domain: site.url});
  });

  test('of a visitor reports its failure even after they have logged in', async () => {
    const alert = jest.spyOn(dialogs, 'alert').mockImplementation();
    const app = await start({userId: 0});
    const refuse = site.answerLate('FernhopPublicParticipant.create', {is_error: 1, error_message: 'Too late'});
    app.dispatch(Actions.registrationRequest('9', data, {}));
    await app.until(() => site.requestsOf('FernhopPublicParticipant.create').length);
    app.dispatch({type: GlobalActionTypes.RESET});
    refuse();
    await app.until(() => alert.mock.calls.length);
    expect(alert).toHaveBeenCalledWith('Error', 'Too late');
  });

  test('of a visitor who pays for two events gives each its own ticket', async () => {
    const app = await start({userId: 0});
    const linkKey = (eventId: string) => Actions.paidRegistrationRequest({eventId, priceSet: {}}).requestKey;
    const ask = async (eventId: string, answer: object) => {
      site.answer('FernhopParticipantPaymentLink.get', {values: [answer]});
      app.dispatch(Actions.paidRegistrationRequest({...data, eventId, priceSet: {}}));
      await ended(app, linkKey(eventId));
      site.reset();
      site.answer('*', {values: []});
    };
    await ask('9', {link: '/pay?1', participantPublicKey: 'fair'});
    await ask('10', {link: '/pay?2', participantPublicKey: 'camp'});
    await ask('11', {});
    expect(app.getState().global.requestStatus[linkKey('11')]).toBe('failed');
    for (const eventId of ['9', '10']) app.dispatch(Actions.savePublicSuccessRegistration(eventId));
    await app.until(() => app.entries.get('myPublicEvents')?.[10]);
    expect(app.entries.get('myPublicEvents')).toMatchObject({9: {publicKey: 'fair'}, 10: {publicKey: 'camp'}});
  });

  test.each([
    ['has just made succeeds, even if the phone sends it twice', 0, 'success'],
    ['had already made an hour earlier fails', 3_600_000, 'failed'],
  ])('that the user %s', async (_, age, status) => {
    const participant_register_date = DateUtils.serverDateFromTimestamp(Date.now() - age);
    site.answer('Participant.create', {is_error: 1, error_code: 'contact_already_registered'});
    site.answer('Event.getsingle', {
      id: '9',
      'api.Participant.get': {values: [{contact_id: '7', participant_register_date}]},
    });
    const app = await start();
    const request = Actions.registrationRequest('9', data, {});
    app.dispatch(request);
    await ended(app, request.requestKey);
    expect(app.statusOf(request.requestKey)).toBe(status);
  });

  test('whose response was lost succeeds at the next try, if the site has it', async () => {
    site.answer('Participant.create', 'Bad gateway', {status: 502});
    site.answer('Participant.create', {is_error: 1, error_code: 'contact_already_registered'});
    const app = await start();
    app.dispatch(Actions.registrationRequest('9', data, {}));
    await ended(app, Actions.registrationRequest('9', data, {}).requestKey);
    expect(app.statusOf(Actions.registrationRequest('9', data, {}).requestKey)).toBe('failed');
    app.dispatch(Actions.registrationRequest('9', data, {}));
    await app.until(() => app.statusOf(Actions.registrationRequest('9', data, {}).requestKey) === 'success');
  });
});

test("an older response with a visitor's events doesn't remove the newest one", async () => {
  const registration = {regDate: 1, statusId: '1', domain: site.url};
  const app = await start({userId: 0, stored: {myPublicEvents: {5: registration}}});
  const sendOlder = site.answerLate('Event.get', {values: [{id: '5'}]});
  site.answer('Event.get', {values: [{id: '5'}]});
  site.answer('Event.get', {values: [{id: '6'}]});
  app.dispatch(Actions.fetchEventsSnapshotRequest(OWN_LISTS));
  await app.until(() => site.requestsOf('Event.get').length);
  app.entries.set('myPublicEvents', {5: registration, 6: registration});
  await read(app, OWN_LISTS);
  sendOlder();
  await app.settle();
  // Both were requested at once, so either may have come first.
  expect([...app.getState().events.eventIdsByKey['myActual without end']].sort()).toEqual(['5', '6']);
});

test("with a filter, all participants are fetched as well, for the event's page", async () => {
  const app = await start();
  app.dispatch(Actions.applyParticipantFilter({name: 'bob', role_id: [], status_id: []}));
  app.dispatch(fetchEvent);
  await app.until(({events: state}) => state.participantsByEventId[9]?.foundIds);
  expect(site.requestsOf('FernhopParticipant.get').map(({name = 'anybody'}) => name)).toEqual(
    expect.arrayContaining(['anybody', 'bob']),
  );
});

test("an event's page fetches the participants in the order of their list, which then shows them at once", async () => {
  const app = await start();
  app.dispatch(fetchEvent);
  await app.until(() => site.requestsOf('FernhopParticipant.get').length);
  expect(site.requestsOf('FernhopParticipant.get')[0]).toMatchObject({options: {sort: 'first_name ASC'}});
});

test('a user who may see the agenda but not the participants gets no error', async () => {
  site.answer('FernhopParticipant.get', {is_error: 1, error_code: 'unauthorized', error_message: 'No'});
  const app = await start({permission: {participant: {}}});
  const request = Actions.fetchParticipantsList('9');
  app.dispatch(request);
  await ended(app, request.requestKey);
  expect(site.requestsOf('FernhopParticipant.get')).toHaveLength(1);
  expect([app.statusOf(request.requestKey), app.reported]).toEqual(['success', []]);
});

test("a ticket's code is stored as a picture, in spite of failures before and after", async () => {
  const qr_code_link = `${site.url}/code.png`;
  site.answer('Event.getsingle', {id: '9', 'api.Participant.get': {values: []}});
  site.answer('FernhopMyTicket.get', '<html>', {status: 502});
  site.answer('FernhopMyTicket.get', {values: [{event_name: 'Fair', qr_code_link}]});
  site.answer('/code.png', 'Busy', {status: 503});
  site.answer('/code.png', 'picture', {headers: {'Content-Type': 'image/png'}});
  site.answer('FernhopMyTicket.get', {values: [{event_name: 'Fair', qr_code_link}]});
  site.answer('FernhopMyTicket.get', breakdown);
  const app = await start();
  const ticket = () => Selectors.ticket('9')(app.getState());
  for (let i = 0; i < 3; i++) {
    app.dispatch(fetchEvent);
    await app.until(() => ticket()?.qr_code_picture);
    await ended(app, fetchEvent.requestKey);
  }
  expect(ticket()).toMatchObject({event_name: 'Fair', qr_code_picture: `data:image/png;base64,${btoa('picture')}`});
  expect(site.requestsOf('/code.png')).toHaveLength(2);
});

test.each([
  ['a participant can try again', [{contact_id: '7'}], 'failed'],
  ['other users see no error', [], 'success'],
])("when a ticket can't be fetched, %s", async (_, values, status) => {
  site.answer('Event.getsingle', {id: '9', 'api.Participant.get': {values}});
  site.answer('FernhopMyTicket.get', '<html>', {status: 502});
  const app = await start();
  app.dispatch(fetchEvent);
  await ended(app, fetchEvent.requestKey);
  expect(app.statusOf(fetchEvent.requestKey)).toBe(status);
});

const session = {id: '1', event_id: '9', start_time: '2030-05-04 09:30:00', is_favourite: '0'};

test('a session without a time is left out, and the others are kept', async () => {
  const times = [null, '0000-00-00 00:00:00', 'soon'];
  site.answer('FernhopEventSession.get', {
    values: [...times.map((start_time, i) => ({...session, id: `${i + 2}`, start_time})), session],
  });
  const app = await start();
  app.dispatch(Actions.fetchAllSessions('9'));
  await app.until(() => Selectors.sessions('9')(app.getState()).length);
  expect(Selectors.sessions('9')(app.getState())).toEqual([session]);
});

test('an event without a location has no venues, rather than those of all locations', async () => {
  const app = await start();
  const request = Actions.fetchEventsVenues('');
  app.dispatch(request);
  await ended(app, request.requestKey);
  expect([app.statusOf(request.requestKey), site.requestsOf('FernhopVenue.get')]).toEqual(['success', []]);
});

test('a favourite is shown at once, and undone if the site refuses', async () => {
  site.answer('FernhopEventSession.get', {values: [session, {...session, id: '2', is_favourite: '1'}]});
  const refuse = site.answerLate('FernhopFavouriteEventSession.create', {is_error: 1, error_message: 'No'});
  const app = await start();
  const mark = () => Selectors.sessions('9')(app.getState())[0]?.is_favourite;
  app.dispatch(Actions.fetchAllSessions('9'));
  await app.until(() => mark() === '0');
  app.dispatch(Actions.updateSessionRequest('1', 1));
  expect(mark()).toBe(1);
  refuse();
  await app.until(() => mark() === 0);
  expect(Selectors.sessions('9')(app.getState())[1].is_favourite).toBe('1');
});

test('a star follows each of several quick presses, and the site gets the last one', async () => {
  site.answer('FernhopEventSession.get', {values: [session]});
  const answerFirst = site.answerLate('FernhopFavouriteEventSession.create', {values: {is_favourite: '1'}});
  site.answer('FernhopFavouriteEventSession.create', {values: {is_favourite: '0'}});
  const app = await start();
  const mark = () => Selectors.sessions('9')(app.getState())[0]?.is_favourite;
  const sent = () => site.requestsOf('FernhopFavouriteEventSession.create').map(({is_favourite}) => is_favourite);
  app.dispatch(Actions.fetchAllSessions('9'));
  await app.until(() => mark() === '0');
  for (const isFav of [1, 0, 1, 0] as const) {
    app.dispatch(Actions.updateSessionRequest('1', isFav));
    expect(mark()).toBe(isFav);
  }
  // A response that comes meanwhile is older than the press.
  app.dispatch(Actions.fetchAllSessions('9'));
  await app.settle();
  answerFirst();
  await app.until(() => mark() === '0');
  expect(sent()).toEqual([1, 0]);
});
