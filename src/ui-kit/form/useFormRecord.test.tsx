import {act, renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';
import {createStore} from 'redux';

import {siteWrites} from '#/core/api/siteWrites';

import {useFormRecord} from './useFormRecord';

const wrapper = ({children}: PropsWithChildren) => <Provider store={createStore(() => ({}))}>{children}</Provider>;

test('unchanged fields follow the store, and a field that was reset after a lost response is sent', async () => {
  const {result, rerender} = renderHook((stored) => useFormRecord({stored, isNew: false}), {
    wrapper,
    initialProps: {subject: 'Roof', text: 'Leaks'},
  });
  const toSend = () => [result.current.toSend('subject', 'Roof'), result.current.toSend('text', '')];
  act(() => result.current.change({subject: 'Roofs'}));
  await siteWrites.sending(() => Promise.reject(new Error('lost'))).catch(() => {});
  act(() => result.current.change({subject: 'Roof'}));
  rerender({subject: 'Roofs', text: 'Dry'});
  expect(result.current.fields).toEqual({subject: 'Roof', text: 'Dry'});
  expect(toSend()).toEqual(['Roof', undefined]);
});
