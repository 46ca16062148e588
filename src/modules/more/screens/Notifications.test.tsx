import {fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {NavigationService} from '#/core/navigation/NavigationService';

import {Actions} from '../actions';
import type {NotificationMessage} from '../types';
import Notifications from './Notifications';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {pushScreen: jest.fn()}}));
jest.mock('#/core/navigation/hooks', () => ({
  useFirstAppear: (appear: () => void) => jest.requireActual('react').useEffect(appear, []),
  useScreenVisible: () => true,
}));

const dispatched = jest.fn();

const show = (messages: Partial<NotificationMessage>[], isFetching = false) => {
  const records = messages.map((message, index) => ({id: String(index), invoke_contact_id: '5', ...message}));
  const state = {
    global: {serverTimeZoneUTCOffset: 0},
    contacts: {dataById: {5: {contact_id: '5', display_name: 'Ann', contact_type: 'Individual'}}},
    more: {
      notificationsIds: records.map(({id}) => id),
      notificationsById: Object.fromEntries(records.map((record) => [record.id, record])),
      notificationsLastPageLoaded: true,
      fetchNotificationsPageInProgress: isFetching,
    },
  };
  const reducer = (_: unknown, action: {type: string}) => {
    dispatched(action);
    return state;
  };
  const store = legacy_createStore(reducer);
  dispatched.mockClear();
  render(
    <Provider store={store}>
      <Notifications componentId="messages" />
    </Provider>,
  );
};

beforeEach(() => jest.clearAllMocks());

it.each([
  ['activity', 'activities.ActivityDetails', {activityId: '9'}],
  ['Participant', 'events.EventDetails', {eventId: '9'}],
  ['case', 'cases.CaseDetails', {caseId: '9'}],
  ['relationship', null, null],
])('a message about a record of type %s opens %s', (table, target, passProps) => {
  show([{entity_table: table, entity_id: '9', message: '%display_name has edited case.'}]);
  fireEvent.click(screen.getByRole('button', {name: /Ann/}));
  const {calls} = jest.mocked(NavigationService.pushScreen).mock;
  expect(calls).toEqual(target ? [['messages', target, {passProps}]] : []);
});

it('shows a message only when its sender is known', () => {
  show([
    {message: '%display_name has edited case.'},
    {message: '%display_name has edited case.', invoke_contact_id: '6'},
  ]);
  expect(screen.getAllByText(/has edited case/)).toHaveLength(1);
});

it.each([
  ['the first page if it has no messages yet', [], Actions.fetchNotificationsRequest(false)],
  ['a refresh if it already has some messages', [{}], Actions.fetchNotificationsSnapshotRequest()],
])('requests %s', (_, stored, request) => {
  show(stored, true);
  expect(dispatched.mock.calls).toEqual([[request]]);
});
