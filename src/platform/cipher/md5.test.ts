import {createHash} from 'node:crypto';

import {md5} from './md5';

// The padding needs a block more from 56 bytes on.
it.each([0, 1, 55, 56, 64, 119, 120, 1000])('hashes %d bytes', (length) => {
  const bytes = Uint8Array.from({length}, (_, i) => i * 7);
  expect(Buffer.from(md5(bytes)).toString('hex')).toBe(createHash('md5').update(bytes).digest('hex'));
});
