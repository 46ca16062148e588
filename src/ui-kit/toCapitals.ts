import {catalogue} from '#/core/i18n/catalogue';

/** Returns the text in upper case, by the rules of the app's language. For captions and section headers. */
export const toCapitals = (text?: string | null) => text?.toLocaleUpperCase(catalogue.locale) ?? '';
