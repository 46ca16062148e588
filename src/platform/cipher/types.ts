/** AES-256-CBC with a passphrase, in OpenSSL's salted text form (Base64 of `Salted__`, 8 bytes of salt, ciphertext). */
export type Cipher = {
  encrypt(text: string, passphrase: string): Promise<string>;
  /** Rejects if the text isn't in that form or the passphrase is wrong. */
  decrypt(text: string, passphrase: string): Promise<string>;
};
