import {decodeText} from './decodeText';

const bytes = (...parts: (string | number[])[]) =>
  Uint8Array.from(parts.flatMap((part) => (typeof part === 'string' ? [...Buffer.from(part)] : part)));

test.each([
  ['UTF-8 by default', '', bytes('<rss>Новини'), '<rss>Новини'],
  [
    'a text in the encoding that the response names',
    'text/xml; charset="windows-1251"',
    bytes([205, 238, 226, 232, 237, 232]),
    'Новини',
  ],
  [
    'a text in the encoding that the document names',
    'text/xml',
    bytes('<?xml version="1.0" encoding=\'ISO-8859-1\'?>', [252, 128]),
    '<?xml version="1.0" encoding=\'ISO-8859-1\'?>ü€',
  ],
  ['Hungarian letters', 'text/xml;charset=iso-8859-2', bytes([245, 251]), 'őű'],
  ['the euro sign of Latin-9', 'text/xml;charset=iso-8859-15', bytes([164, 228]), '€ä'],
  ['an unknown encoding as UTF-8', 'text/xml; charset=klingon', bytes('Új'), 'Új'],
])('reads %s', (_, contentType, data, text) => {
  expect(decodeText(data, contentType)).toBe(text);
});
