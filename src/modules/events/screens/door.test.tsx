import {act, fireEvent, screen} from '@testing-library/react';
import {useStore} from 'react-redux';
import type {Store} from 'redux';

import {QuilApiError} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {RequestActions, type TrackedAction} from '#/core/store/requestActions';
import {reducer as global} from '#/modules/global/slice';
import {openTestPage} from '#/testing/openTestPage';
import {simulateRequest} from '#/testing/simulateRequest';

import {Actions} from '../actions';
import {eventsConfig} from '../config';
import {reducer as events} from '../slice';
import type {Participant} from '../types';
import CheckInList from './CheckInList';
import ParticipantsFilter from './ParticipantsFilter';
import QrCodeScanner from './QrCodeScanner';

const mockCamera = {show: (_: string) => {}};
jest.mock('#/platform/camera', () => ({
  cameraAccess: {requestPermission: async () => 'granted'},
  CodeCamera: ({onCode}: any) => {
    mockCamera.show = onCode;
    return null;
  },
}));
const mockFrames: string[] = [];
jest.mock('#/ui-kit/scanner/QrScanFrame', () => ({
  QrScanFrame: ({frameColor}: any) => {
    mockFrames.push(frameColor);
    return null;
  },
}));

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {events: eventsConfig}}));

const guest = (participant_id: string, display_name: string, participant_status_id = '1'): Participant => ({
  participant_id,
  event_id: '9',
  display_name,
  participant_status_id,
});
const isThere = (id: string, name: string) => Actions.updateParticipantSuccess({...guest(id, name, '2'), id});

const open = async (Page: typeof CheckInList) => {
  let store!: Store;
  const Door = ({componentId}: {componentId: string}) => {
    store = useStore();
    return <Page componentId={componentId} eventId="9" />;
  };
  const {page, pageActions, dispatch} = openTestPage({events, global}, (id) => <Door componentId={id} />);
  const participants = [guest('15', 'Ann'), guest('16', 'Bob')];
  dispatch(Actions.fetchParticipantsByEventSuccess({eventId: '9', participants, actionName: 'participantByStatus'}));
  await act(async () => {});
  const sent = (id: string) =>
    pageActions.findLast((action) => (action as TrackedAction).requestKey === `checkIn-${id}`) as TrackedAction;
  return {
    page,
    begin: (id: string) => act(() => void store.dispatch(RequestActions.requestInProgress({key: sent(id).requestKey}))),
    end: (id: string, error?: QuilApiError) => act(() => simulateRequest(store, sent(id), error)),
    dispatch: (action: ReturnType<typeof isThere>) => act(() => void store.dispatch(action)),
  };
};
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const notices = () => screen.queryAllByTestId('notice').map(({textContent}) => textContent);
const noConnection = new QuilApiError('NETWORK_ERROR');

it('reports the late result of an earlier ticket by name, apart from that of the current one', async () => {
  const {begin, end, dispatch} = await open(QrCodeScanner);
  const show = (id: string) => {
    act(() => mockCamera.show(`${AppConfig.events.qrCode.urlFront}${id}_abc`));
    begin(id);
  };
  show('15');
  wait(6000);
  show('16');
  mockFrames.length = 0;
  end('15', noConnection);
  expect(mockFrames).not.toContain('red');
  end('16');
  expect(mockFrames.at(-1)).toBe('green');
  wait(10_000);
  expect(notices()).toEqual([expect.stringMatching(/^Ann: Unable to connect/)]);
  // Another helper has checked her in.
  dispatch(isThere('15', 'Ann'));
  expect(notices()).toEqual([]);
});

it('updates the check-in list when the scanner is closed, as new guests are not in its order', async () => {
  const {pageActions, leave} = openTestPage({events, global}, (id) => <QrCodeScanner componentId={id} eventId="9" />);
  await act(async () => {});
  leave();
  expect(pageActions).toEqual([Actions.fetchParticipantsByEvent('9', 'participantByStatus')]);
});

it('reports a check-in from the list only when the site has confirmed it', async () => {
  const {begin, end, dispatch} = await open(CheckInList);
  const tap = (id: string) => {
    fireEvent.click(screen.getByTestId(`CheckInRow.${id}`));
    begin(id);
  };
  tap('15');
  tap('16');
  wait(10_000);
  expect(notices()).toEqual(['BobCancel', 'AnnCancel']);
  end('15');
  end('16', noConnection);
  expect(notices()).toEqual([expect.stringMatching(/^Bob: Unable/), 'Ann has checked inCancel']);
  wait(4000);
  expect(notices()).toHaveLength(1);
  // For a moment, nothing can be pressed where the notice was.
  expect(screen.queryByTestId('CheckInNotices.shield')).not.toBeNull();
  wait(500);
  expect(screen.queryByTestId('CheckInNotices.shield')).toBeNull();
  dispatch(isThere('16', 'Bob'));
  expect(notices()).toEqual([]);
});

it('replaces the name in the search by the next one, though on phones the field keeps the focus', async () => {
  const {page} = await open(CheckInList);
  const [search] = engine.getPage(page)!.options.topBar!.rightButtons!;
  act(() => void (search as any).component.passProps.onPress());
  const field = screen.getByTestId<HTMLInputElement>('CheckInList.search');
  fireEvent.change(field, {target: {value: 'ann'}});
  // Only phones have this method.
  Object.assign(field, {setSelection: field.setSelectionRange});
  fireEvent.click(screen.getByTestId('CheckInRow.15'));
  expect([field.selectionStart, field.selectionEnd]).toEqual([0, 3]);
});

it('filters by a name without the space that phone keyboards add', () => {
  const {pageActions} = openTestPage({events, global}, (id) => <ParticipantsFilter componentId={id} eventId="9" />);
  fireEvent.change(screen.getByTestId('ParticipantsFilter.name'), {target: {value: 'Hughes '}});
  fireEvent.click(screen.getByTestId('ParticipantsFilter.applyButton'));
  expect(pageActions).toContainEqual(Actions.applyParticipantFilter({name: 'Hughes', role_id: [], status_id: []}));
});
