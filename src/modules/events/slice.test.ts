import {setupConfig} from '#/core/config/setupConfig';
import type {RootState} from '#/core/store/RootState';

import {Actions} from './actions';
import {eventsConfig} from './config';
import {INITIAL_STATE, reducer, Selectors, type EventsState} from './slice';

beforeAll(() => setupConfig({modules: {events: eventsConfig}}));

type Action = Parameters<typeof reducer>[1];
const after = (...actions: Action[]): EventsState => actions.reduce<EventsState>(reducer, INITIAL_STATE);
const page = (key: string, data: {id: string; title?: string}[], reset = true) =>
  Actions.fetchEventsPageSuccess({data, reset, key});

describe('events', () => {
  test('that are in no list any more are removed, except the hundred opened last and those with a ticket', () => {
    const others = Array.from({length: 99}, (_, i) => Actions.fetchOneRequest(100 + i));
    const actions = [
      page('all', [{id: '1'}, {id: '2'}, {id: '3'}]),
      page('myActual', [{id: '3'}]),
      Actions.fetchOneRequest('1'),
      Actions.fetchOneRequest('2'),
      Actions.fetchParticipantTicketSuccess({eventId: '1', data: [{event_name: 'Fair'}]}),
      page('all', [{id: '4'}]),
    ];
    const idsAfter = (...opened: Action[]) =>
      Object.keys(after(Actions.loadSuccess(after(...actions, ...opened))).eventsById);
    expect(idsAfter(...others)).toEqual(['1', '2', '3', '4']);
    expect(idsAfter(...others, Actions.fetchOneRequest('5'))).toEqual(['1', '3', '4']);
  });

  test('keep their details when a list has fewer', () => {
    const state = after(
      Actions.fetchOneRequest('7'),
      Actions.fetchOneSuccess({
        data: {id: '7', title: 'Fair', summary: 'Cakes'},
      }),
      page('all', [{id: '7', title: 'Summer fair'}]),
    );
    expect(state.eventsById[7]).toMatchObject({title: 'Summer fair', summary: 'Cakes'});
  });

  test('may have other field names', () => {
    const data = [{id: '7', event_title: 'Fair', event_start_date: '2030-01-02 10:00:00'}];
    expect(after(page('all', data)).eventsById[7]).toMatchObject({title: 'Fair', start_date: '2030-01-02 10:00:00'});
  });
});

test('an event whose agenda has an empty flag shows none', () => {
  const state = after(Actions.fetchAgendaConfigSuccess({eventId: '7', data: [{is_active: false}]}));
  expect(Selectors.showsAgenda('7')({events: state} as RootState)).toBe(false);
});

describe('participants', () => {
  const rows = ['3', '9', '20'].map((id) => ({
    participant_id: id,
    participant_status_id: '1',
    qr_token: `t${id}`,
  }));
  const door = [
    Actions.fetchParticipantsByEventSuccess({eventId: '1', participants: rows, actionName: 'participantByStatus'}),
  ];
  const idsAfter = (data: object) =>
    after(...door, Actions.updateParticipantSuccess({event_id: '1', ...data})).participantsByEventId[1]
      .participantByStatusIds;

  test.each([
    [
      'are added to the check-in list in the order of their ids',
      {id: '15', participant_status_id: 2},
      ['3', '9', '15', '20'],
    ],
    [
      'stay in the check-in list, whatever the name of their status',
      {id: '9', participant_status: 'Teilgenommen'},
      ['3', '9', '20'],
    ],
    ['leave the check-in list when they cancel', {id: '9', participant_status_id: '4'}, ['3', '20']],
    [
      'are not added to the check-in list if they have cancelled',
      {id: '15', participant_status_id: '4'},
      ['3', '9', '20'],
    ],
  ])('%s', (_, data, ids) => expect(idsAfter(data)).toEqual(ids));

  test('are all counted, whatever the filter, and are in the check-in list at once', () => {
    const participants = [...rows, {participant_id: '21', participant_status_id: '5'}];
    const found = [participants[1]];
    const state = after(
      Actions.fetchParticipantsByEventSuccess({eventId: '1', participants, found, actionName: 'participant'}),
    );
    expect(Selectors.participantCount('1')({events: state} as RootState)).toBe(4);
    expect(state.participantsByEventId[1]).toMatchObject({foundIds: ['9'], participantByStatusIds: ['3', '9', '20']});
  });

  test("keep their ticket's token when they are fetched one by one", () => {
    const state = after(
      ...door,
      Actions.updateParticipantSuccess({event_id: '1', id: '9', participant_status: 'Attended'}),
    );
    expect(Selectors.participant('1', '9')({events: state} as RootState)).toMatchObject({
      qr_token: 't9',
      participant_status: 'Attended',
    });
  });
});

test('running requests and payment pages are not restored at the next start', () => {
  const state = after(
    Actions.fetchEventsPageStarted({key: 'all'}),
    Actions.paidRegistrationSuccess('/pay'),
    Actions.setCurrentEventId('5'),
  );
  expect(Selectors.rehydration({events: state} as RootState)).toEqual(INITIAL_STATE);
});
