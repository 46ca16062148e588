import {findAddressError, normaliseAddress} from './siteAddress';

test.each([
  ['crm.example.org', 'https://crm.example.org', null],
  [' crm.example.org/ ', 'https://crm.example.org', null],
  ['127.0.0.1:8080', 'https://127.0.0.1:8080', null],
  ['http://crm.example.org/', 'http://crm.example.org', null],
  [undefined, '', 'auth.error.enterDomain'],
  ['   ', '', 'auth.error.enterDomain'],
  ['localhost:8080', 'localhost:8080', 'auth.error.notValidDomain'],
  ['crm.example.org/crm', 'https://crm.example.org/crm', 'auth.error.notValidDomain'],
  ['crm.example.org//', 'https://crm.example.org/', 'auth.error.notValidDomain'],
  ['HTTPS://crm.example.org', 'HTTPS://crm.example.org', 'auth.error.notValidDomain'],
])('%j is taken as %j', (typed, address, error) => {
  expect(normaliseAddress(typed)).toBe(address);
  expect(findAddressError(address)).toBe(error);
});
