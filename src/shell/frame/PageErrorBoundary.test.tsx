import {fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {engine} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {sampleStore} from '#/core/store/sampleStore';
import {BackNavBarButton} from '#/ui-kit/topBar/BackNavBarButton';

import {LayerView} from './LayerView';

const phone = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}};

it('leaves a way out of a modal whose screen can’t be shown', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const dismiss = jest.spyOn(NavigationService, 'dismissModal').mockResolvedValue();
  NavigationService.registerComponents({BackNavBarButton});
  NavigationService.registerScreen({load: () => Promise.reject(new Error('offline'))}, 'settings', 'more');
  const page = engine.addPage('fernhop.more.Settings', {isModal: true}, {});
  render(
    <Provider store={sampleStore()}>
      <SafeAreaProvider initialMetrics={phone}>
        <LayerView layer={{id: 'modal', stacks: [[page]], selected: 0}} menuOpen={false} />
      </SafeAreaProvider>
    </Provider>,
  );
  fireEvent.click(await screen.findByRole('button', {name: 'Back'}));
  expect(dismiss).toHaveBeenCalledWith(page);
});
