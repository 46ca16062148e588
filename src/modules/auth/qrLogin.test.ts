import {parseQrLogin} from './qrLogin';

test.each<[string, string, object | null]>([
  ['a site alone', 'https://fernhop.example/qr?domain=https://crm.example.org', {domain: 'https://crm.example.org'}],
  [
    'a login too, with the fragment left out',
    '?domain=crm.example.org&login=ann&password=a+b%20c#top',
    {domain: 'crm.example.org', login: 'ann', password: 'a+b%20c'},
  ],
  ['the later of two sites', '?domain=a.example.org&domain=b.example.org', {domain: 'b.example.org'}],
  ['an empty login', '?domain=crm.example.org&login=', {domain: 'crm.example.org', login: ''}],
  ['no site', 'https://crm.example.org/?login=ann', null],
  ['a line break behind the site', '?domain=crm.example.org\n', {domain: 'crm.example.org\n'}],
  ['a site in two lines, of which people would see one', '?domain=https://crm.example.org\n.evil.example', null],
  ['something that is no address', '?domain=localhost', null],
  ['a mere text', 'domain=crm.example.org', null],
  ['nothing', '', null],
])('a code with %s', (_, text, expected) => {
  expect(parseQrLogin(text)).toEqual(expected);
});
