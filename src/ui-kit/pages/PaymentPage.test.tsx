import {act, render, screen} from '@testing-library/react';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {siteWrites} from '#/core/api/siteWrites';
import {engine} from '#/core/navigation/engine';
import {withPopped} from '#/core/navigation/layout';
import {PageRoot} from '#/core/navigation/pageContext';

import {PaymentPage} from './PaymentPage';

const SITE = 'https://www.riverbend.example';
const store = legacy_createStore(() => ({auth: {domain: SITE}, global: {connectionType: 'wifi'}}));

/** Opens the payment page, lets it navigate to some addresses and goes back. Returns the callbacks that were called. */
const visit = (...addresses: string[]) => {
  const [form, payment] = [engine.addPage('form', {}, {}), engine.addPage('payment', {}, {})];
  void engine.change((layout) => ({...layout, layers: [{id: 'root', stacks: [[form, payment]], selected: 0}]}));
  const reports: string[] = [];
  const pop = () => void engine.change((layout) => withPopped(layout, payment));
  const {unmount} = render(
    <Provider store={store}>
      <PageRoot id={payment}>
        <PaymentPage
          uri={`${SITE}/pay`}
          title="Summer fair"
          onPaid={() => {
            reports.push('paid');
            pop();
          }}
          onLeave={(from) => reports.push(from)}
        />
      </PageRoot>
    </Provider>,
  );
  const source = screen.getByTitle<HTMLIFrameElement>('Summer fair').contentWindow;
  const report = (url: string) =>
    window.dispatchEvent(new MessageEvent('message', {source, data: {fernhopPage: {url}}}));
  act(() => addresses.forEach(report));
  act(pop);
  unmount();
  return reports;
};

it.each([
  [['/thanks?_qf_ThankYou_display=true'], ['paid']],
  [['/thanks?_qf_ThankYou_display=1&qfKey=5a'], ['paid']],
  [['/thanks?_qf_ThankYou_display=1'], ['site']],
  [['/thanks?_qf_ThankYou_display=true', '/thanks?_qf_ThankYou_display=true'], ['paid']],
  [[], ['site']],
])('on the site: %j reports %j', (paths, reports) => {
  const writes = siteWrites.count();
  expect(visit(...paths.map((path) => SITE + path))).toEqual(reports);
  // Data fetched before the visit is outdated: there may have been a payment, even if no response arrived.
  expect(siteWrites.count()).toBe(writes + 1);
});

it.each([
  ["an address without a host, which browsers would look for on the app's own server", 'undefined?id=2', true],
  ['a page without a connection, which not all browsers report as failed', `${SITE}/pay`, false],
])("doesn't load %s", (_, uri, isOnline) => {
  const onLine = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  const page = engine.addPage('payment', {}, {});
  void engine.change((layout) => ({...layout, layers: [{id: 'root', stacks: [[page]], selected: 0}]}));
  render(
    <Provider store={store}>
      <PageRoot id={page}>
        <PaymentPage uri={uri} title="Summer fair" onPaid={() => {}} />
      </PageRoot>
    </Provider>,
  );
  expect(screen.queryByTitle('Summer fair')).toBeNull();
  onLine.mockRestore();
});

it.each([
  ['http://riverbend.example/thanks?_qf_ThankYou_display=true', 'paid'],
  ['http://riverbend.example/confirm', 'site'],
  ['https://www.riverbend.example.bank.example/card', 'elsewhere'],
])('at %s: %s', (address, reports) => {
  expect(visit(address)).toEqual([reports]);
});
