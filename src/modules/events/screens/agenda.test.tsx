import {screen} from '@testing-library/react';
import type {Action} from 'redux';

import {QuilApiError} from '#/core/api/RestApi';
import {setupConfig} from '#/core/config/setupConfig';
import {RequestActions} from '#/core/store/requestActions';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {eventsConfig} from '../config';
import {reducer as events} from '../slice';
import SessionDetails from './SessionDetails';
import SpeakersList from './SpeakersList';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {events: eventsConfig}}));

it('lists all participants of a session, even if the site sends several in one entry', () => {
  const participants = ['Ann', 'Bob', 'Cid'].map((display_name, i) => ({
    participant_id: `${i + 10}`,
    contact_id: `${i + 1}`,
    display_name,
  }));
  const session = {
    id: '5',
    event_id: '9',
    start_time: '2030-05-04 09:30:00',
    participants: [{contact_id: '1, 2'}, {contact_id: '3'}],
  };
  const {dispatch} = openTestPage({events, global}, (id) => (
    <SessionDetails componentId={id} title="Fair" session={session} />
  ));
  dispatch(Actions.fetchParticipantsListSuccess({eventId: '9', data: participants}));
  expect(screen.getAllByTestId('SpeakerRow.FullName').map(({textContent}) => textContent)).toEqual([
    'Ann',
    'Bob',
    'Cid',
  ]);
});

it('fetches everything again if a part has failed on the previous page', () => {
  const {requestKey: key} = Actions.fetchAllSessions('9');
  const speakers = Actions.fetchSpeakersSuccess({eventId: '9', data: [{participant_id: '10', display_name: 'Ann'}]});
  const failure = RequestActions.requestFailed({key, error: new QuilApiError('NETWORK_ERROR')});
  const slices = {
    events: (state = events(undefined, speakers), action: Action) => events(state, action),
    global: (state = global(undefined, failure), action: Action) => global(state, action),
  };
  const {pageActions} = openTestPage(slices, (id) => <SpeakersList componentId={id} eventId="9" />);
  expect(pageActions).toEqual([Actions.fetchSpeakers('9'), Actions.fetchAllSessions('9')]);
});
