import {cleanup, fireEvent, render, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {Provider} from 'react-redux';

import {engine} from '#/core/navigation/engine';
import {withModal, withRoot} from '#/core/navigation/layout';
import type {TopBarButton} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {ActionTypes as AuthActionTypes} from '#/modules/auth/actions';

import NoPermission from './NoPermission';
import UpdateExtension from './UpdateExtension';

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const dispatch = jest.fn();
const store = {getState: () => ({}), subscribe: () => () => {}, dispatch} as any;

const open = (Screen: ComponentType<any>, props: {isModal?: boolean; isLogoutButtonVisible?: boolean}) => {
  // The buttons of the screen that was there before.
  const options = {topBar: {rightButtons: [{id: 'filter'}]}};
  const [below, id] = ['more.More', 'global.Gate'].map((name) => engine.addPage(`fernhop.${name}`, props, options));
  void engine.change((layout) => {
    if (!props.isModal) return withRoot(layout, {id: 'root', stacks: [[id]], selected: 0});
    const withTabs = withRoot(layout, {id: 'root', stacks: [[below]], selected: 0});
    return withModal(withTabs, {id: 'modal', stacks: [[id]], selected: 0});
  });
  render(
    <Provider store={store}>
      <Screen componentId={id} {...props} />
    </Provider>,
  );
  const {leftButtons = [], rightButtons = []} = engine.getPage(id)?.options.topBar ?? {};
  return {id, buttons: [...leftButtons, ...rightButtons]};
};

const press = (id: string, {component, id: buttonId}: TopBarButton) => {
  if (typeof component === 'object') (component.passProps?.onPress as () => void)();
  else engine.pressButton(id, buttonId);
};

test.each([
  ['the page about a missing permission', NoPermission, 'Permission required'],
  ['the page about an old extension', UpdateExtension, 'Technical issues on the server side'],
])('%s that closes the app still offers the logout', (_, Screen, title) => {
  const {buttons} = open(Screen, {isLogoutButtonVisible: true});
  screen.getByText(title);
  expect(buttons).toEqual([]);
  fireEvent.click(screen.getByText('Log Out'));
  expect(dispatch).toHaveBeenLastCalledWith(expect.objectContaining({type: AuthActionTypes.LOGOUT}));
});

test.each([
  ['the page about a missing permission', NoPermission, false, 'back'],
  ['on an iPhone, the page about an old extension', UpdateExtension, true, 'cancel'],
])('%s shown as a modal can be closed', (_, Screen, isIOS, buttonId) => {
  jest.replaceProperty(DeviceMetrics as {isIOS: boolean}, 'isIOS', isIOS);
  const {id, buttons} = open(Screen, {isModal: true});
  expect(buttons.map((button) => button.id)).toEqual([buttonId]);
  expect(screen.queryByText('Log Out')).toBeNull();
  press(id, buttons[0]);
  expect(engine.getLayout().layers.map((layer) => layer.id)).toEqual(['root']);
});

test('Android closes the page about an old extension by its own Back key', () => {
  expect(open(UpdateExtension, {isModal: true}).buttons).toEqual([]);
});
