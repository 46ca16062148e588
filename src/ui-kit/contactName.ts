import {t} from '#/core/i18n/t';

const NOT_ASSIGNED = '(not assigned)';

/** A contact's name. The server's own word for a place that nobody has is said in the user's language. */
export const contactName = (name?: string | null) =>
  name === NOT_ASSIGNED ? t('contactRow.notAssigned') : (name ?? undefined);

/** As lists of people have it: "Whitaker, Imogen". Organisations, and whoever lacks half a name, have the one they show. */
export const familyNameFirst = (first?: string, last?: string, displayName = ''): string =>
  first && last ? `${last}, ${first}` : displayName;
