import {createTextGuard} from './createTextGuard';

const shop = {url: 'https://shop.example/'};

it('lets a text open only web pages, and only after a press', () => {
  jest.useFakeTimers({now: 0});
  const {mayStart, rememberPress} = createTextGuard();
  expect(mayStart({url: 'about:blank'})).toBe(true);
  expect(mayStart(shop)).toBe(false);
  expect(mayStart({...shop, isTopFrame: false})).toBe(true);
  rememberPress();
  expect(mayStart({url: 'tel:+442079460001'})).toBe(false);
  jest.setSystemTime(5000);
  expect(mayStart(shop)).toBe(false);
  rememberPress();
  expect(mayStart(shop)).toBe(true);
  jest.setSystemTime(9000);
  // A redirect by the shop.
  expect(mayStart({url: 'https://www.shop.example/'})).toBe(true);
  expect(mayStart({url: 'shop-app://open'})).toBe(false);
});

it('trusts a phone that reports a press', () => {
  expect(createTextGuard().mayStart({...shop, navigationType: 'click'})).toBe(true);
});
