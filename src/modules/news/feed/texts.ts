import {decodeHTML} from 'entities/decode';

import {toCapitals} from '#/ui-kit/toCapitals';

const withoutBreaks = (text: string) => text.replace(/[\t\r\n]/g, '');

/** What stands on lines of its own, also where a feed writes `<xhtml:p>`. */
const BLOCK =
  /^(\w+:)?(address|article|aside|blockquote|br|dd|div|dl|dt|figcaption|figure|footer|h[1-6]|header|hr|li|ol|p|pre|section|t[dhr]|table|ul)\b/i;

/** Words stay apart where a block ends, and together within one: "<b>Sum</b>mer". */
const withoutTags = (text: string) =>
  text.replace(/<\/?([^>]+)(>|$)/g, (_, tag: string) => (BLOCK.test(tag) ? ' ' : ''));

export const cleanTitle = (text: string) => decodeHTML(withoutBreaks(text).trim());

/** Tags go before references are decoded, so that a tag which the author wrote about stays readable. */
export const cleanDescription = (text: string) => decodeHTML(withoutTags(text).replace(/\s+/g, ' ').trim());

/** Capitals come last: "&eacute;" in capitals would be no letter any more. */
export const cleanCategory = (text: string) => toCapitals(decodeHTML(withoutBreaks(text.replace(', ', ' | '))));
