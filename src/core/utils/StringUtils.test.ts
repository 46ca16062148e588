import {processorTime} from '#/testing/processorTime';

import {StringUtils} from './StringUtils';

test.each([
  ['https://oak.example', true, true],
  ['oak.example', true, true],
  ['oak.example/crm', true, true],
  ['https://oak.example/', true, false],
  ['127.0.0.1:8080', true, true],
  ['localhost:8080', false, false],
  ['https://oak', false, false],
  ['oak.e', false, false],
  ['HTTPS://oak.example', false, false],
  ['oak example.org', false, false],
  [' oak.example\n', true, true],
  ['https://crm.oak.example\n.evil.example', false, false],
  ['https://crm.oak.example&.evil.example', false, false],
  ['https://evil.example?crm.oak.example', true, false],
  ['https://evil.example#crm.oak.example', true, false],
  ['https://crm.oak.example:443@evil.example', false, false],
  ['oak.example/@ann', true, true],
  ['', false, false],
  [undefined, false, false],
])('%j is an address: %s, without a path: %s', (text, isURL, isBase) => {
  expect([StringUtils.isValidURL(text), StringUtils.isBaseURL(text)]).toEqual([isURL, isBase]);
});

test('a long text from a QR code is checked quickly', () => {
  const texts = [`${'a.'.repeat(30_000)} `, '.'.repeat(60_000)];
  expect(processorTime(() => texts.forEach(StringUtils.isValidURL))).toBeLessThan(1000);
});

test('the first letter is capitalised', () => {
  expect(['ongoing', 'éclair', '', undefined].map(StringUtils.capitalize)).toEqual(['Ongoing', 'Éclair', '', '']);
});
