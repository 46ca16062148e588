import {fireEvent, render, screen, waitFor} from '@testing-library/react';
import {createElement} from 'react';
import {Provider} from 'react-redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import {dialogs} from '#/platform/dialogs';
import {sampleStore} from '#/testing/sampleStore';

import {topBarComponents} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({
  NavigationService: {switchToScreen: jest.fn(), toggleDrawer: jest.fn(), showModal: jest.fn()},
}));
jest.mock('#/platform/dialogs', () => ({dialogs: {alert: jest.fn()}}));

const {ScreenTitle: _title, SearchTitle: _search, LogoNavBar: _logo, ...buttons} = topBarComponents;

const place = (name: keyof typeof buttons, props: object = {}) =>
  render(<Provider store={sampleStore()}>{createElement(buttons[name] as React.ComponentType, props)}</Provider>);

it.each(Object.keys(buttons) as (keyof typeof buttons)[])('%s has a label and handles a press', (name) => {
  const onPress = jest.fn();
  place(name, {onPress});
  const button = screen.getByRole('button');
  expect(button.getAttribute('aria-label')).toMatch(/^[A-Z]/);
  fireEvent.click(button);
  const answers = [onPress, NavigationService.showModal, NavigationService.toggleDrawer];
  expect(answers.flatMap((answer) => jest.mocked(answer).mock.calls)).toHaveLength(1);
  jest.clearAllMocks();
});

it('asks before it leaves a site if there is no page to go back to', async () => {
  place('BackNavBarButton');
  fireEvent.click(screen.getByRole('button', {name: 'Back'}));
  const [title, , answers = []] = jest.mocked(dialogs.alert).mock.calls[0];
  expect(title).toBe('Change server?');
  answers.find(({text}) => text === 'Cancel')?.onPress?.();
  expect(NavigationService.switchToScreen).not.toHaveBeenCalled();
  answers.find(({text}) => text === 'OK')?.onPress?.();
  await waitFor(() => expect(NavigationService.switchToScreen).toHaveBeenCalledWith('auth.Login', undefined));
});

it.each([
  [0, 'Filter', ''],
  [3, 'Filter, 3', '3'],
])('counts %d criteria', (countFilters, name, badge) => {
  place('FilterButton', {countFilters, onPress: jest.fn()});
  expect(screen.getByRole('button', {name}).textContent).toBe(badge);
});
