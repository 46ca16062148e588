import {setupConfig} from '#/core/config/setupConfig';

import {eventsConfig} from './config';

const {urlFront, verifyUrl, parseUrl} = eventsConfig.qrCode;

beforeAll(() => setupConfig({modules: {events: eventsConfig}}));

test.each([
  ['12_ab_cd', {id: '12', token: 'ab_cd'}],
  ['12', {id: '', token: '12'}],
])('the code of a ticket that ends in %s', (end, parts) => expect(parseUrl(urlFront + end)).toEqual(parts));

test('other addresses are not tickets', () => {
  expect([urlFront, urlFront.replace('http:', 'https:'), urlFront.toUpperCase()].map(verifyUrl)).toEqual([
    true,
    false,
    false,
  ]);
});
