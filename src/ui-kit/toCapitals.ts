import {catalogue} from '#/core/i18n/catalogue';

/** Upper case by the rules of the app's language, for captions and section headers. */
export const toCapitals = (text?: string | null) => text?.toLocaleUpperCase(catalogue.locale) ?? '';
