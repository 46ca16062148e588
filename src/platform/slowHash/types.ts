/** Keeps a short secret in a form that tells whether a guess is right, and makes each guess slow. */
export type SlowHash = {
  create(secret: string): Promise<string>;
  matches(secret: string, hash: string): Promise<boolean>;
};
