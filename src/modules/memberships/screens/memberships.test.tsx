import {act, render} from '@testing-library/react';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type Action} from 'redux';

import {engine} from '#/core/navigation/engine';
import {withPopped, withPushed, withRoot} from '#/core/navigation/layout';
import {PageRoot} from '#/core/navigation/pageContext';
import type {PageId} from '#/core/navigation/types';

import {Actions} from '../actions';
import {reducer} from '../slice';
import Memberships from './Memberships';
import WebRenew from './WebRenew';

jest.useFakeTimers();

/** Opens a page above another one. `asked` is what it has wanted from the worker. */
const open = (draw: (componentId: PageId) => ReactNode) => {
  const asked: Action[] = [];
  const store = legacy_createStore(
    combineReducers({
      memberships: reducer,
      auth: () => ({userId: '7', domain: 'https://riverbend.example'}),
      global: () => ({connectionType: 'wifi', serverTimeZoneUTCOffset: 0, system: {}}),
      recorder: (_ = null, action: Action) => {
        if (action.type.includes('/FETCH_')) asked.push(action);
        return null;
      },
    }),
  );
  const [below, page] = [engine.addPage('below', {}, {}), engine.addPage('page', {}, {})];
  const move = (change: Parameters<typeof engine.change>[0]) =>
    act(() => {
      void engine.change(change);
      jest.runAllTimers();
    });
  move((layout) => withPushed(withRoot(layout, {id: 'root', stacks: [[below]], selected: 0}), below, page));
  render(
    <Provider store={store}>
      <PageRoot id={page}>{draw(page)}</PageRoot>
    </Provider>,
  );
  act(() => jest.runAllTimers());
  return {
    asked,
    dispatch: (action: Action) => act(() => void store.dispatch(action)),
    leave: () => move((layout) => withPopped(layout, page)),
    /** While another page lies above it. */
    covered: (run: () => void) => {
      const above = engine.addPage('above', {}, {});
      move((layout) => withPushed(layout, page, above));
      run();
      move((layout) => withPopped(layout, above));
    },
  };
};

it('begins a list anew that is seen in another order than it was read in', () => {
  const {asked, dispatch, covered} = open((id) => <Memberships componentId={id} contactId="7" />);
  const beginning = Actions.fetchUserMemberships('7', true);
  expect(asked).toEqual([beginning]);
  covered(() => {
    // The order of all lists, chosen above another one.
    dispatch(Actions.setSortBy('start_date desc'));
    expect(asked).toHaveLength(1);
  });
  expect(asked).toEqual([beginning, beginning]);
  covered(() => {});
  expect(asked).toHaveLength(2);
});

it('reads membership and list after a visit to the payment page that wasn’t thanked for', () => {
  const renewal = {membershipId: '42', contactId: '7', isDashboard: false, parentComponentId: 'below'};
  const {asked, leave} = open((id) => <WebRenew componentId={id} {...renewal} />);
  leave();
  expect(asked).toEqual([Actions.fetchOne('42'), Actions.fetchUserMemberships('7', true)]);
});
