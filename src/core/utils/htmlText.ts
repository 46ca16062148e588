import {decodeHTML} from 'entities/decode';

/** A tag can't contain another `<`. Otherwise a text with thousands of unclosed tags would take very long to search. */
const TAG = /<\/?[a-z][^<>]*>/i;

/**
 * What browsers don't show: comments, style sheets, declarations … E-mails, which sites file as activities, are full of
 * it. Parts without an end extend to the end of the text, which also keeps the search fast.
 */
const HIDDEN = /<!--[^]*?(-->|$)|<(style|script|title)\b[^]*?(<\/\2[^<>]*>|$)|<[!?][^<>]*>/gi;

/** Converts HTML to plain text. Paragraphs and list items become lines; a text without tags keeps its own lines. */
export const toPlainText = (html = ''): string => {
  if (!TAG.test(html)) return decodeHTML(html).trim();
  const lines = html
    .replace(HIDDEN, '')
    .replace(/\s+/g, ' ')
    .replace(/<li[^<>]*>/gi, '• ')
    .replace(/<br\s*\/?>|<\/(li|ul|ol|tr|div|h\d)>/gi, '\n')
    .replace(/<\/p>/gi, '\n\n')
    .replace(/<\/?[a-z][^<>]*>/gi, '');
  return decodeHTML(lines)
    .split('\n')
    .map((line) => line.trim())
    .join('\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
};

const REFERENCES: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '\n': '<br />\n'};

/** Converts typed text to HTML, so that it looks the same on the site. */
export const toHtml = (text: string): string => text.trim().replace(/[&<>\n]/g, (character) => REFERENCES[character]);
