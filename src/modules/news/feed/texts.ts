import {decodeHTML} from 'entities/decode';

import {toCapitals} from '#/ui-kit/toCapitals';

const withoutBreaks = (text: string) => text.replace(/[\t\r\n]/g, '');

/** Block elements, with or without a prefix (`<xhtml:p>`). */
const BLOCK =
  /^(\w+:)?(address|article|aside|blockquote|br|dd|div|dl|dt|figcaption|figure|footer|h[1-6]|header|hr|li|ol|p|pre|section|t[dhr]|table|ul)\b/i;

/** Replaces block tags by spaces and removes inline ones, as in "<b>Sum</b>mer". */
const withoutTags = (text: string) =>
  text.replace(/<\/?([^>]+)(>|$)/g, (_, tag: string) => (BLOCK.test(tag) ? ' ' : ''));

export const cleanTitle = (text: string) => decodeHTML(withoutBreaks(text).trim());

/** Tags are removed before entities are decoded, so that an escaped tag in the text stays readable. */
export const cleanDescription = (text: string) => decodeHTML(withoutTags(text).replace(/\s+/g, ' ').trim());

/** Converted to upper case after decoding, as "&EACUTE;" isn't a valid entity. */
export const cleanCategory = (text: string) => toCapitals(decodeHTML(withoutBreaks(text.replace(', ', ' | '))));
