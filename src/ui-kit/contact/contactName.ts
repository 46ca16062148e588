import {t} from '#/core/i18n/t';

const NOT_ASSIGNED = '(not assigned)';

/** Returns a contact's name, with the server's "(not assigned)" in the user's language. */
export const contactName = (name?: string | null) =>
  name === NOT_ASSIGNED ? t('contactRow.notAssigned') : (name ?? undefined);

/** Returns "Whitaker, Imogen", for lists of people. Without a first or last name, returns the display name. */
export const familyNameFirst = (first?: string, last?: string, displayName = ''): string =>
  first && last ? `${last}, ${first}` : displayName;
