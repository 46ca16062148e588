/** Hashes a short secret, so that guesses can be checked, but only slowly. */
export type SlowHash = {
  create(secret: string): Promise<string>;
  matches(secret: string, hash: string): Promise<boolean>;
};
