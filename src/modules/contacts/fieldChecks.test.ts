import {processorTime} from '#/testing/processorTime';

import {findEmailProblem, findPhoneProblem, findWebsiteProblem} from './fieldChecks';

const last = (key?: string) => key?.split('.').pop();

it.each([
  ['+44 (207) 946-0001', undefined],
  ['020 7946 0001', undefined],
  ['(020) 7946.0001', undefined],
  ['', 'phoneNumber'],
  ['   ', 'phoneNumber'],
  ['-20 7946', 'phoneNumber'],
  ['020 (7946) (00)', 'phoneNumber'],
  ['call me', 'phoneNumber'],
  ['020 7946 0001 x', 'phoneNumber'],
  ['123456789012345678901', 'phoneNumberLong'],
  [' 12345678901234567890', 'phoneNumberLong'],
  ['12345678901234567890', undefined],
])('the phone number %p has the problem: %p', (phone, problem) => expect(last(findPhoneProblem(phone))).toBe(problem));

it('accepts the same phone numbers as the simple pattern, which is slow', () => {
  const plain = /^[+]{0,1}([1-9 ]+){0,2}[\s]*[(]{0,1}[0-9]{1,4}[)]{0,1}[-\s./0-9]*$/;
  const signs = ['+', '1', '0', ' ', '\t', '(', ')', '-', 'x'];
  const texts = (length: number): string[] =>
    length ? texts(length - 1).flatMap((text) => signs.map((sign) => text + sign)) : [''];
  const differing = [1, 2, 3, 4, 5]
    .flatMap(texts)
    .filter((text) => text === text.trim())
    .filter((text) => plain.test(text) !== !findPhoneProblem(text));
  expect(differing).toEqual([]);
});

it('checks any text quickly', () => {
  const check = (part: string) => {
    const long = part.repeat(50_000);
    findPhoneProblem(`+1${long}x`);
    findEmailProblem(`a@${long}!`);
    findWebsiteProblem(`https://${long}!`);
  };
  const parts = [' ', '1', '1 ', '\t', 'a.', 'a', '-'];
  expect(processorTime(() => parts.forEach(check))).toBeLessThan(1000);
});

it.each([
  ['anna.maria+news@a-b.example.org', undefined],
  [' anna@example.org ', undefined],
  ['', 'email'],
  ['  ', 'emailNotValid'],
  ['anna@example', 'emailNotValid'],
  ['anna@ex_ample.org', 'emailNotValid'],
  ['anna maria@example.org', 'emailNotValid'],
])('the e-mail address %p has the problem: %p', (email, problem) =>
  expect(last(findEmailProblem(email))).toBe(problem),
);

it.each([
  ['https://example.org/a?b=c#d', undefined],
  [' http://www.example.org ', undefined],
  ['https://oak.community/about', undefined],
  ['', 'website'],
  [' ', 'websiteNotValid'],
  ['example.org', 'websiteNotValid'],
  ['HTTPS://example.org', 'websiteNotValid'],
  ['https://example.ORG', 'websiteNotValid'],
  ['https://example.org/a b', 'websiteNotValid'],
])('the website %p has the problem: %p', (website, problem) => expect(last(findWebsiteProblem(website))).toBe(problem));
