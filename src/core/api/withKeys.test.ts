import {withKeys} from './withKeys';

const login = {
  domain: 'https://www.riverbend.example',
  restAddress: 'https://crm.riverbend.example/rest',
  apiKey: 'k+1',
  siteKey: 's2',
};
const keys = 'api_key=k%2B1&key=s2';

it.each([
  ['https://riverbend.example/pay?id=2', `https://riverbend.example/pay?id=2&${keys}`],
  ['https://crm.riverbend.example/pay?id=2', `https://crm.riverbend.example/pay?id=2&${keys}`],
  ['https://riverbend.example/pay', `https://riverbend.example/pay?${keys}`],
  // Keys are never sent unencrypted.
  ['http://riverbend.example:80/pay?id=2', `https://riverbend.example/pay?id=2&${keys}`],
])('adds the keys to %s', (address, opened) => {
  expect(withKeys(address, login)).toBe(opened);
});

it.each([
  'https://pay.example/riverbend?id=2',
  'http://pay.example/?site=https://riverbend.example/',
  'https://riverbend.example.pay.example/?id=2',
  'https://riverbend.example@pay.example/?id=2',
  'https://riverbend.example:8443/?id=2',
  '/pay?id=2',
  '',
])('adds no keys for another host: %s', (address) => {
  expect(withKeys(address, login)).toBe(address);
  expect(withKeys(address, {...login, restAddress: '/crm/rest'})).toBe(address);
});

it('adds nothing for a visitor', () => {
  const page = 'https://riverbend.example/pay?id=2';
  expect(withKeys(page, {...login, apiKey: '', siteKey: ''})).toBe(page);
});
