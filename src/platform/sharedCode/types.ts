export type SharedCode = {
  /** From now on, code that several screens share is fetched together with the next screen. */
  fetchWithNextScreen(): void;
};
