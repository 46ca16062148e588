export type SharedCode = {
  /** From now on what several screens share is fetched together with the first of them. */
  fetchWithNextScreen(): void;
};
