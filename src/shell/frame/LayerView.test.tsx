import {cleanup, render, screen} from '@testing-library/react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {engine} from '#/core/navigation/engine';
import {sampleStore} from '#/testing/sampleStore';

import {LayerView} from './LayerView';

afterEach(cleanup);

const phone = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}};

const tab = {
  label: 'Events',
  screen: 'fernhop.events.Events',
  icon: {uri: ''},
  selectedIcon: {uri: ''},
  crmComponent: '',
};

it('hides the tabs while the top page uses the whole screen', () => {
  const list = engine.addPage(tab.screen, {}, {});
  const payment = engine.addPage('fernhop.events.WebPayments', {}, {bottomTabs: {visible: false}});
  const ui = (pages: string[]) => (
    <Provider store={sampleStore()}>
      <SafeAreaProvider initialMetrics={phone}>
        <LayerView layer={{id: 'tabs', stacks: [pages], selected: 0, tabs: [tab]}} menuOpen={false} />
      </SafeAreaProvider>
    </Provider>
  );
  const {rerender} = render(ui([list]));
  screen.getByRole('tablist');
  rerender(ui([list, payment]));
  expect(screen.queryByRole('tablist')).toBeNull();
  rerender(ui([list]));
  screen.getByRole('tablist');
});
