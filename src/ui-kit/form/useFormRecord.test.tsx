import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {createStore} from 'redux';

import {useFormRecord} from './useFormRecord';

const wrapper = ({children}: PropsWithChildren) => <Provider store={createStore(() => ({}))}>{children}</Provider>;
const open = (text: string, people: string[]) =>
  renderHook(({told}) => useFormRecord({told, isNew: false}), {wrapper, initialProps: {told: {text, people}}});

test('what was changed and put back isn’t sent, and follows the site again', () => {
  const {result, rerender} = open('old', []);
  act(() => result.current.change({text: 'oldx'}));
  act(() => result.current.change({text: 'old'}));
  rerender({told: {text: 'a colleague’s', people: []}});
  expect(result.current.fields.text).toBe('a colleague’s');
  expect(result.current.toSend('text', result.current.fields.text)).toBeUndefined();
  expect(result.current.isChanged).toBe(false);
});

test('who adds somebody to a list leaves those whom a colleague has added', () => {
  const {result, rerender} = open('', ['ann', 'bob']);
  act(() => result.current.change({people: ['ann', 'cara']}));
  rerender({told: {text: '', people: ['ann', 'bob', 'dora']}});
  expect(result.current.fields.people).toEqual(['ann', 'dora', 'cara']);
});
