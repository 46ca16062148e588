import {screen} from '@testing-library/react';

import {setupConfig} from '#/core/config/setupConfig';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';

import {Actions} from '../actions';
import {eventsConfig} from '../config';
import {reducer as events} from '../slice';
import SessionDetails from './SessionDetails';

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
