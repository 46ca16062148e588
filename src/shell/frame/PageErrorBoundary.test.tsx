import {cleanup, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {engine} from '#/core/navigation/engine';
import {useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenOptions, TopBarOptions} from '#/core/navigation/types';
import {sampleStore} from '#/testing/sampleStore';
import {BackNavBarButton} from '#/ui-kit/topBar/BackNavBarButton';
import {ScreenTitle} from '#/ui-kit/topBar/ScreenTitle';

import {LayerView} from './LayerView';

const phone = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}};

const open = (props: Record<string, unknown>, options: ScreenOptions = {}) => {
  jest.spyOn(console, 'error').mockImplementation();
  const page = engine.addPage('fernhop.more.Settings', props, options);
  render(
    <Provider store={sampleStore()}>
      <SafeAreaProvider initialMetrics={phone}>
        <LayerView layer={{id: 'root', stacks: [[page]], selected: 0}} menuOpen={false} />
      </SafeAreaProvider>
    </Provider>,
  );
  return page;
};

const Broken = () => {
  throw new Error('broken');
};
beforeAll(() => NavigationService.registerComponents({BackNavBarButton, ScreenTitle, Broken}));
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

it("offers a way out of a modal whose screen can't be loaded", async () => {
  const dismiss = jest.spyOn(NavigationService, 'dismissModal').mockResolvedValue();
  NavigationService.registerScreen({load: () => Promise.reject(new Error('offline'))}, 'settings', 'more');
  const page = open({isModal: true});
  fireEvent.click(await screen.findByRole('button', {name: 'Back'}));
  expect(dismiss).toHaveBeenCalledWith(page);
});

it('replaces the buttons of a form that fails by the way out', async () => {
  let isBroken = false;
  const Form = ({componentId}: {componentId: string}) => {
    useTopBar(componentId, {leftButtons: [{id: 'cancel', text: 'Cancel'}], rightButtons: [{id: 'save', text: 'Save'}]});
    const [, render] = useState(0);
    if (isBroken) throw new Error('broken');
    return <button onClick={() => render(1)}>The form</button>;
  };
  NavigationService.registerScreen({load: async () => ({default: Form})}, 'settings', 'more');
  open({isModal: true});
  const form = await screen.findByRole('button', {name: 'The form'});
  const namesOfButtons = () =>
    screen.getAllByRole('button').map((button) => button.textContent || button.getAttribute('aria-label'));
  expect(namesOfButtons()).toEqual(['Cancel', 'Save', 'The form']);
  isBroken = true;
  fireEvent.click(form);
  expect(namesOfButtons()).toEqual(['Back', 'Retry']);
});

it.each<[string, TopBarOptions]>([
  ['a title that is not a text', {title: {text: {name: 'Green Valley'} as any}}],
  ['a failing component in its top bar', {title: {component: {name: 'fernhop.Broken'}}}],
])('shows the page in spite of %s', async (_, topBar) => {
  NavigationService.registerScreen({load: async () => ({default: () => 'The page'})}, 'settings', 'more');
  open({isPushed: true}, {topBar});
  await screen.findByText('The page');
  screen.getByRole('button', {name: 'Back'});
});
