import {decodeHTML} from 'entities/decode';

/** Ends at the next one: what strangers write may begin thousands of tags, and mustn't be read as often. */
const TAG = /<\/?[a-z][^<>]*>/i;

/** HTML as text to read and change: paragraphs and list entries become lines. What holds no tags has its lines already. */
export const toPlainText = (html = ''): string => {
  if (!TAG.test(html)) return decodeHTML(html).trim();
  const lines = html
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

/** What was typed, so that it reads the same where the site shows it. */
export const toHtml = (text: string): string => text.trim().replace(/[&<>\n]/g, (character) => REFERENCES[character]);
