let count = 0;

/**
 * How many writes the app has sent to the site. What was read before the last one may have changed by it, in ways that
 * only the site knows: an employer's page lists who works there.
 */
export const siteWrites = {
  count: () => count,
  note: () => {
    count += 1;
  },
};
