/** AES-256-CBC with a passphrase, in OpenSSL's salted text form (Base64 of `Salted__`, 8 bytes of salt, ciphertext). */
export type Cipher = {
  encrypt(text: string, passphrase: string): Promise<string>;
  /** Fails when the text is not in that form or the passphrase is another one. */
  decrypt(text: string, passphrase: string): Promise<string>;
};
