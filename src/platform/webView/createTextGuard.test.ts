import {createTextGuard} from './createTextGuard';

const shop = {url: 'https://shop.example/'};

it('lets a text lead to web pages, and only by a press', () => {
  jest.useFakeTimers({now: 0});
  const {mayStart, notePress} = createTextGuard();
  expect(mayStart({url: 'about:blank'})).toBe(true);
  expect(mayStart(shop)).toBe(false);
  expect(mayStart({...shop, isTopFrame: false})).toBe(true);
  notePress();
  expect(mayStart({url: 'tel:+442079460001'})).toBe(false);
  jest.setSystemTime(5000);
  expect(mayStart(shop)).toBe(false);
  notePress();
  expect(mayStart(shop)).toBe(true);
  jest.setSystemTime(9000);
  // The shop sends its visitors on.
  expect(mayStart({url: 'https://www.shop.example/'})).toBe(true);
  expect(mayStart({url: 'shop-app://open'})).toBe(false);
});

it('takes the word of a phone that names a press', () => {
  expect(createTextGuard().mayStart({...shop, navigationType: 'click'})).toBe(true);
});
