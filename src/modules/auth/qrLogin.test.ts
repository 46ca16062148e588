import {parseQrLogin} from './qrLogin';

test.each<[string, string, object | null]>([
  ['only a site', 'https://fernhop.example/qr?domain=https://crm.example.org', {domain: 'https://crm.example.org'}],
  [
    'a site, a login and a fragment, which is ignored',
    '?domain=crm.example.org&login=ann&password=a+b%20c#top',
    {domain: 'crm.example.org', login: 'ann', password: 'a+b%20c'},
  ],
  ['two sites, of which the last one counts', '?domain=a.example.org&domain=b.example.org', {domain: 'b.example.org'}],
  ['an empty login', '?domain=crm.example.org&login=', {domain: 'crm.example.org', login: ''}],
  ['no site', 'https://crm.example.org/?login=ann', null],
  ['a line break after the site', '?domain=crm.example.org\n', {domain: 'crm.example.org\n'}],
  ['a line break within the site', '?domain=https://crm.example.org\n.evil.example', null],
  ['an invalid address', '?domain=localhost', null],
  ['parameters but no question mark', 'domain=crm.example.org', null],
  ['no text', '', null],
])('a code with %s', (_, text, expected) => {
  expect(parseQrLogin(text)).toEqual(expected);
});
