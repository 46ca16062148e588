import {decodeHTML} from 'entities/decode';

import {toCapitals} from '#/ui-kit/toCapitals';

const withoutBreaks = (text: string) => text.replace(/[\t\r\n]/g, '');
const withoutTags = (text: string) => text.replace(/<\/?[^>]+(>|$)/g, '');

export const cleanTitle = (text: string) => decodeHTML(withoutBreaks(text).trim());

/** Tags go before references are decoded, so that a tag which the author wrote about stays readable. */
export const cleanDescription = (text: string) => decodeHTML(withoutTags(withoutBreaks(text)).trim());

/** Capitals come last: "&eacute;" in capitals would be no letter any more. */
export const cleanCategory = (text: string) => toCapitals(decodeHTML(withoutBreaks(text.replace(', ', ' | '))));
