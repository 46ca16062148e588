import {t} from '#/core/i18n/t';

const NOT_ASSIGNED = '(not assigned)';

/** A contact's name. The server's own word for a place that nobody has is said in the user's language. */
export const contactName = (name?: string | null) =>
  name === NOT_ASSIGNED ? t('contactRow.notAssigned') : (name ?? undefined);
