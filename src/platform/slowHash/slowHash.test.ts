import {pbkdf2Sync} from 'node:crypto';

import {slowHash} from '.';

it('matches the secret, and nothing else', async () => {
  const [hash, other] = await Promise.all([slowHash.create('2580'), slowHash.create('2580')]);
  expect(hash).not.toBe(other);
  expect(await slowHash.matches('2580', hash)).toBe(true);
  expect(await slowHash.matches('2581', hash)).toBe(false);
});

it('accepts a hash made with fewer rounds, but no other text', async () => {
  const salt = Buffer.from('0123456789abcdef');
  const made = `1000.${salt.toString('hex')}.${pbkdf2Sync('2580', salt, 1000, 32, 'sha256').toString('hex')}`;
  expect(await slowHash.matches('2580', made)).toBe(true);
  expect(await slowHash.matches('2580', '2580')).toBe(false);
});
