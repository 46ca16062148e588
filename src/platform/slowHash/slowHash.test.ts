import {pbkdf2Sync} from 'node:crypto';

import {slowHash} from '.';

it('knows the secret again, and only that', async () => {
  const [hash, other] = await Promise.all([slowHash.create('2580'), slowHash.create('2580')]);
  expect(hash).not.toBe(other);
  expect(await slowHash.matches('2580', hash)).toBe(true);
  expect(await slowHash.matches('2581', hash)).toBe(false);
});

it('reads what was made with fewer rounds, and takes nothing else for a hash', async () => {
  const salt = Buffer.from('0123456789abcdef');
  const made = `1000.${salt.toString('hex')}.${pbkdf2Sync('2580', salt, 1000, 32, 'sha256').toString('hex')}`;
  expect(await slowHash.matches('2580', made)).toBe(true);
  expect(await slowHash.matches('2580', '2580')).toBe(false);
});
