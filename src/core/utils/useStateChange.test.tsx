import {act, render} from '@testing-library/react';
import {StrictMode} from 'react';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {useStateChange} from './useStateChange';

type Change = [now: string, before: string];

const setUp = (onChange: (...change: Change) => void) => {
  const store = legacy_createStore((state: any = {status: 'none', other: 0}, action) =>
    action.type === 'other' ? {...state, other: state.other + 1} : {...state, status: action.type},
  );
  store.dispatch({type: 'none'});
  const Screen = () => {
    useStateChange((state: any) => state.status as string, onChange);
    return null;
  };
  const ui = () => (
    <StrictMode>
      <Provider store={store}>
        <Screen />
      </Provider>
    </StrictMode>
  );
  const {rerender} = render(ui());
  return {dispatch: (type: string) => store.dispatch({type}), rerender: () => rerender(ui())};
};

test('reports each change once, even if several happen between two renders', () => {
  const changes: Change[] = [];
  const {dispatch, rerender} = setUp((...change) => changes.push(change));
  act(() => {
    dispatch('inprogress');
    dispatch('other');
    dispatch('success');
    dispatch('none');
  });
  rerender();
  expect(changes).toEqual([
    ['inprogress', 'none'],
    ['success', 'inprogress'],
    ['none', 'success'],
  ]);
});

test('lets the callback change the state again', () => {
  const changes: Change[] = [];
  const {dispatch} = setUp((...change) => {
    changes.push(change);
    if (change[0] === 'first') dispatch('second');
  });
  act(() => void dispatch('first'));
  expect(changes).toEqual([
    ['first', 'none'],
    ['second', 'first'],
  ]);
});
