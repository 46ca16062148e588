import {processorTime} from '#/testing/processorTime';

import {toHtml, toPlainText} from './htmlText';

test.each([
  ['<p>One &amp; two</p>\n<p>Three</p>', 'One & two\n\nThree'],
  ['<p>Bring:</p><ul>\n <li>cake</li>\n <li><b>tea</b></li></ul><p>Thanks</p>', 'Bring:\n\n• cake\n• tea\n\nThanks'],
  ['One<br />two<br>three', 'One\ntwo\nthree'],
  ['One\ntwo &lt; three', 'One\ntwo < three'],
  ['<!DOCTYPE html><style>\np {margin: 0}</style><!--[if mso]><b>1</b><![endif]--><p>Dear all</p>', 'Dear all'],
  ['', ''],
])('%j reads %j', (html, text) => expect(toPlainText(html)).toBe(text));

test('a text made to be slow is converted quickly', () => {
  const texts = ['<a'.repeat(100_000), `<b>${'<!--<style>'.repeat(100_000)}`, `<p>${'&nbsp;'.repeat(100_000)}a</p>`];
  expect(processorTime(() => texts.forEach((text) => toPlainText(text)))).toBeLessThan(1000);
});

test('a typed text comes back from the site unchanged', () => {
  const typed = 'Tea & cake <by 5>\n\nFor 3 > 2 people';
  expect(toPlainText(toHtml(typed))).toBe(typed);
  expect(toHtml('  Tea ')).toBe('Tea');
});
