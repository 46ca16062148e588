import {createDecipheriv} from 'node:crypto';

import {deriveKeyAndIv, HEADER_LENGTH, readSalt} from './openSsl';

import {cipher} from '.';

const passphrase = 'fifteen letters';
const text = 'Привіт, 😀';
/** Written by `openssl enc -aes-256-cbc -md md5 -base64 -A`. */
const byOpenSsl = 'U2FsdGVkX19UJ+l149NGeUcqym8nrEb/3ftQl3rI45pofdxng9zs41HPcZ3T4qha';

it('decrypts what OpenSSL has encrypted', async () => {
  expect(await cipher.decrypt(byOpenSsl, passphrase)).toBe(text);
});

it('encrypts in the same format, with a new salt each time', async () => {
  const long = text.repeat(60_000);
  const [first, second] = await Promise.all([cipher.encrypt(long, passphrase), cipher.encrypt(long, passphrase)]);
  expect(first).toMatch(/^U2FsdGVkX1/);
  expect(first).not.toBe(second);
  expect(await cipher.decrypt(first, passphrase)).toBe(long);

  // Node decrypts the text in one go, though it was encrypted in pieces.
  const bytes = Buffer.from(first, 'base64');
  const {key, iv} = deriveKeyAndIv(passphrase, readSalt(bytes));
  const decryption = createDecipheriv('aes-256-cbc', key, iv);
  const plain = Buffer.concat([decryption.update(bytes.subarray(HEADER_LENGTH)), decryption.final()]);
  expect(plain.toString('utf8')).toBe(long);
});

it.each([
  ['another passphrase', byOpenSsl, 'another one'],
  ['a text that was never encrypted', '{"userId":5}', passphrase],
  ['other data in Base64', btoa('A sentence that is long enough to be one'), passphrase],
  ['a truncated text', byOpenSsl.slice(0, 40), passphrase],
])('fails for %s', async (_, encrypted, phrase) => {
  await expect(cipher.decrypt(encrypted, phrase)).rejects.toThrow();
});
