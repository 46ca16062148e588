import {isAbsolute} from '#/core/api/http';

import type {Article} from '../types';
import {cleanCategory, cleanDescription, cleanTitle} from './texts';

/** An element of the feed, with its texts and child elements in order. */
export type Element = {name: string; attributes: Record<string, string>; content: (Element | string)[]};

const textOf = ({content}: Element): string =>
  content.map((part) => (typeof part === 'string' ? part : textOf(part))).join('');

const childrenOf = ({content}: Element, name: string) =>
  content.filter((part): part is Element => typeof part !== 'string' && part.name === name);

/** Returns the content as HTML. Tags that weren't escaped in the feed have become elements, and are restored. */
const markupOf = ({content}: Element): string =>
  content.map((part) => (typeof part === 'string' ? part : `<${part.name}>${markupOf(part)}</${part.name}>`)).join('');

const descriptionOf = (element: Element, name: string) =>
  cleanDescription(childrenOf(element, name).slice(0, 1).map(markupOf).join(''));

/** Returns the text of the first child with one of the names, which are tried in order. */
const firstText = (element: Element, ...names: string[]) => {
  const found = names.map((name) => childrenOf(element, name)[0]).find(Boolean);
  return found ? textOf(found) : '';
};

/** Returns an enclosure's URL if it is a picture on the web. */
const pictureAt = (address = '', type = '') => (type.includes('image') && isAbsolute(address) ? address : '');

export const readRssItem = (item: Element): Article => {
  const enclosure = childrenOf(item, 'enclosure')[0]?.attributes;
  return {
    title: cleanTitle(firstText(item, 'title')),
    category: cleanCategory(firstText(item, 'category', 'dc:subject')),
    description: descriptionOf(item, 'description'),
    author: firstText(item, 'author', 'dc:creator').trim(),
    published: firstText(item, 'pubDate', 'dc:date').trim(),
    link: firstText(item, 'link').trim(),
    picture: pictureAt(enclosure?.url, enclosure?.type),
  };
};

export const readAtomEntry = (entry: Element): Article => {
  const links = childrenOf(entry, 'link').map(({attributes}) => attributes);
  const enclosure = links.find(({rel}) => rel === 'enclosure');
  const pages = links.filter(({rel}) => rel !== 'enclosure');
  // Some entries link to other feeds, such as that of their comments, before they link to the page.
  const page = pages.find(({rel = 'alternate'}) => rel === 'alternate') ?? pages[0];
  const [author] = childrenOf(entry, 'author');
  return {
    title: cleanTitle(firstText(entry, 'title')),
    category: cleanCategory(childrenOf(entry, 'category')[0]?.attributes.term ?? ''),
    description: descriptionOf(entry, 'summary'),
    author: author ? firstText(author, 'name').trim() : '',
    published: firstText(entry, 'updated', 'published').trim(),
    link: page?.href?.trim() ?? '',
    picture: pictureAt(enclosure?.href, enclosure?.type),
  };
};
