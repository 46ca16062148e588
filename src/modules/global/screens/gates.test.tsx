import {cleanup, fireEvent, render, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {Provider} from 'react-redux';

import {engine} from '#/core/navigation/engine';
import {withModal, withRoot} from '#/core/navigation/layout';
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
  const [below, id] = ['more.More', 'global.Gate'].map((name) => engine.addPage(`fernhop.${name}`, props, {}));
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

test('on an iPhone, the page about an old extension shown as a modal can be closed', () => {
  jest.replaceProperty(DeviceMetrics as {isIOS: boolean}, 'isIOS', true);
  const {id, buttons} = open(UpdateExtension, {isModal: true});
  expect(buttons.map((button) => button.id)).toEqual(['cancel']);
  expect(screen.queryByText('Log Out')).toBeNull();
  engine.pressButton(id, 'cancel');
  expect(engine.getLayout().layers.map((layer) => layer.id)).toEqual(['root']);
});

test('Android closes the page about an old extension by its own Back key', () => {
  expect(open(UpdateExtension, {isModal: true}).buttons).toEqual([]);
});
