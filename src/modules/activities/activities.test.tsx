import {act, cleanup, render, renderHook, screen} from '@testing-library/react';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {PageRoot} from '#/core/navigation/pageContext';
import {sampleStore} from '#/testing/sampleStore';

import {useActivityFields} from './components/useActivityFields';
import {activitiesConfig} from './config';
import ActivitiesForContact from './screens/ActivitiesForContact';
import type {ActivitiesState} from './slice';

import {Actions, INITIAL_STATE} from '.';

/** Creates a store whose state the test sets, and which counts the dispatched actions. */
const startStore = (activities: Partial<ActivitiesState>) => {
  let state: any = {...sampleStore().getState(), activities: {...INITIAL_STATE, ...activities}};
  state.global = {...state.global, requestStatus: {}, requestError: {}};
  const dispatched: string[] = [];
  const store = legacy_createStore((_: any, {type}) => {
    dispatched.push(type);
    return state;
  });
  const set = (slice: string, changes: object) =>
    act(() => {
      state = {...state, [slice]: {...state[slice], ...changes}};
      store.dispatch({type: 'changed'});
    });
  const Store = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
  return {Store, set, count: (type: string) => dispatched.filter((other) => other === type).length};
};

beforeAll(() => setupConfig({modules: {activities: activitiesConfig}}));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

it('saves only the changed fields of an activity, and of its people only additions and removals', () => {
  const stored = {
    id: '5',
    subject: 'Cook',
    duration: '30',
    short_description: 'Bring the pot.',
    target_contact_id: ['7'],
  };
  const {Store, set} = startStore({activitiesById: {5: stored}});
  const {result} = renderHook(() => useActivityFields('5'), {wrapper: Store});
  act(() => result.current.change({subject: 'Cook soup', targets: ['7', '8']}));
  expect(result.current.toSave()).toEqual({subject: 'Cook soup', targetContacts: ['7', '8']});
  set('activities', {activitiesById: {5: {...stored, duration: '45', target_contact_id: ['9']}}});
  expect(result.current.fields.duration).toBe('45');
  expect(result.current.toSave()).toEqual({subject: 'Cook soup', targetContacts: ['9', '8']});
});

it("fetches a contact's activities again after another contact's have replaced them", () => {
  const {Store, set, count} = startStore({contactOfActivities: '5'});
  const [page, other] = ['fernhop.activities.ActivitiesForContact', 'other'].map((id) => engine.addPage(id, {}, {}));
  const show = (pages: string[]) =>
    act(() => void engine.change((layout) => ({...layout, layers: [{id: 'root', stacks: [pages], selected: 0}]})));
  show([page]);
  render(
    <PageRoot id={page}>
      <ActivitiesForContact componentId={page} contactId="5" />
    </PageRoot>,
    {wrapper: Store},
  );
  const reads = () => count(Actions.fetchActivitiesForContact.type);
  expect(reads()).toBe(1);
  for (const runs of [true, false]) set('activities', {fetchActivitiesForContactInProgress: runs});
  act(() => jest.runAllTimers());
  screen.getByText("This contact doesn't have activities");

  show([page, other]);
  set('activities', {contactOfActivities: '9'});
  expect(screen.queryByText("This contact doesn't have activities")).toBeNull();
  show([page]);
  expect(reads()).toBe(2);
});
