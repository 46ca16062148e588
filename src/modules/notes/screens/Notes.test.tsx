import {act, render} from '@testing-library/react';
import {Provider} from 'react-redux';
import {combineReducers, legacy_createStore, type Action} from 'redux';

import {siteWrites} from '#/core/api/siteWrites';
import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {withPopped, withPushed, withRoot} from '#/core/navigation/layout';
import {PageRoot} from '#/core/navigation/pageContext';

import {Actions} from '../actions';
import {notesConfig} from '../config';
import {reducer} from '../slice';
import Notes from './Notes';

jest.useFakeTimers();
beforeAll(() => void setupConfig({modules: {notes: notesConfig}}));

it('reads the list again after a note was saved', () => {
  const asked: Action[] = [];
  const store = legacy_createStore(
    combineReducers({
      notes: reducer,
      auth: () => ({userId: '7'}),
      global: () => ({connectionType: 'wifi', permission: {}, system: {}}),
      recorder: (_ = null, action: Action) => {
        if (action.type === Actions.fetchNotesRequest('9', true).type) asked.push(action);
        return null;
      },
    }),
  );
  const [below, page, form] = ['below', 'page', 'form'].map((name) => engine.addPage(name, {}, {}));
  const move = (change: Parameters<typeof engine.change>[0]) =>
    act(() => {
      void engine.change(change);
      jest.runAllTimers();
    });
  move((layout) => withPushed(withRoot(layout, {id: 'root', stacks: [[below]], selected: 0}), below, page));
  render(
    <Provider store={store}>
      <PageRoot id={page}>
        <Notes componentId={page} contactId="9" />
      </PageRoot>
    </Provider>,
  );
  act(() => jest.runAllTimers());
  act(() => void store.dispatch(Actions.fetchDataSuccess('9', [], true)));
  expect(asked).toHaveLength(1);
  move((layout) => withPushed(layout, page, form));
  act(() => siteWrites.note());
  move((layout) => withPopped(layout, form));
  act(() => jest.runAllTimers());
  expect(asked).toHaveLength(2);
});
