import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {legacy_createStore, type UnknownAction} from 'redux';

import {engine} from '#/core/navigation/engine';
import {withRoot} from '#/core/navigation/layout';
import {PageRoot} from '#/core/navigation/pageContext';
import {useSendingPage, useUnsavedInput} from '#/core/navigation/unsavedInput';
import {AlertUtils} from '#/core/utils/AlertUtils';
import {ActionTypes} from '#/modules/auth/actions';

import {LogoutButton} from './LogoutButton';

const Form = ({isSaving}: {isSaving: boolean}) => {
  useSendingPage(isSaving);
  useUnsavedInput(!isSaving);
  return null;
};

const state = {auth: {userId: '7'}, contacts: {dataById: {}}, global: {requestStatus: {}}};

afterEach(cleanup);

test('a logout waits for a form that another tab is saving, and asks if that fails', async () => {
  const ask = jest.spyOn(AlertUtils, 'alertQuestionAsync').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  void engine.change((layout) => withRoot(layout, {id: 'tabs', stacks: [['menu'], ['form']], selected: 0}));
  const done: string[] = [];
  const store = legacy_createStore((_, {type}: UnknownAction) => (done.push(type), state));
  const page = (isSaving: boolean) => (
    <Provider store={store}>
      <PageRoot id="form">
        <Form isSaving={isSaving} />
      </PageRoot>
      <LogoutButton icon="Logout" />
    </Provider>
  );
  const {rerender} = render(page(true));
  const isLoggedOut = () => done.includes(ActionTypes.LOGOUT);
  const press = () => act(async () => void fireEvent.click(screen.getByTestId('MoreScreen.logoutButton')));

  await press();
  expect([ask.mock.calls.length, isLoggedOut()]).toEqual([0, false]);
  await act(async () => rerender(page(false)));
  expect([ask.mock.calls.length, isLoggedOut()]).toEqual([1, false]);

  await new Promise((resolve) => setTimeout(resolve, 500)); // Otherwise the next press is ignored as a double tap.
  await press();
  expect([ask.mock.calls.length, isLoggedOut()]).toEqual([2, true]);
});
