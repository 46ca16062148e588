import {act, render} from '@testing-library/react';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type Action} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {withPopped, withPushed, withRoot} from '#/core/navigation/layout';
import {PageRoot} from '#/core/navigation/pageContext';

import {contactsConfig} from '#/modules/contacts/config';

import {Actions} from '../actions';
import {searchConfig} from '../config';
import {reducer} from '../slice';
import SearchModal from './SearchModal';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {search: searchConfig, contacts: contactsConfig}}));

it('searches again when another search has taken the results’ place', () => {
  const asked: Action[] = [];
  const store = legacy_createStore(
    combineReducers({
      search: reducer,
      contacts: () => ({dataById: {}}),
      global: () => ({connectionType: 'wifi', permission: {}, system: {}}),
      recorder: (_ = null, action: Action) => {
        if (action.type.includes('/FETCH_REQUEST')) asked.push(action);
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
  const found = (term: string, ids: string[]) =>
    act(() => {
      store.dispatch(Actions.fetchStarted(term));
      store.dispatch(Actions.fetchSuccess(term, ids.map((contact_id) => ({contact_id})) as any, true));
    });
  move((layout) => withPushed(withRoot(layout, {id: 'root', stacks: [[below]], selected: 0}), below, page));
  render(
    <Provider store={store}>
      <PageRoot id={page}>
        <SearchModal componentId={page} />
      </PageRoot>
    </Provider>,
  );
  act(() => jest.runAllTimers());
  expect(asked).toHaveLength(1);
  found(' ', ['1', '2']);

  const cover = (run: () => void) => {
    const above = engine.addPage('above', {}, {});
    move((layout) => withPushed(layout, page, above));
    run();
    move((layout) => withPopped(layout, above));
  };
  cover(() => {});
  expect(asked).toHaveLength(1);
  cover(() => {
    act(() => void store.dispatch(Actions.clearTemporaryData()));
    found('Whitaker', ['3']);
  });
  expect(asked).toEqual([asked[0], Actions.fetchRequest(' ', true)]);
  expect(store.getState().search.allIds).toEqual([]);
});
