import {Parser} from 'htmlparser2';

import {isAbsolute} from '#/core/api/http';

import type {Article} from '../types';
import {cleanCategory, cleanDescription, cleanTitle} from './texts';

type Element = {name: string; attributes: Record<string, string>; content: (Element | string)[]};

/** A feed's own elements lie four or five deep; only a text made to harm goes further. */
const DEEPEST = 100;
/** Long feeds are read in pieces, and every few milliseconds the app gets its turn. */
const PIECE = 16 * 1024;
const LONGEST_TURN_MS = 10;

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));

const textOf = ({content}: Element): string =>
  content.map((part) => (typeof part === 'string' ? part : textOf(part))).join('');

const childrenOf = ({content}: Element, name: string) =>
  content.filter((part): part is Element => typeof part !== 'string' && part.name === name);

/** The text of the first child that has one of the names; the first name that is there at all counts. */
const firstText = (element: Element, ...names: string[]) => {
  const found = names.map((name) => childrenOf(element, name)[0]).find(Boolean);
  return found ? textOf(found) : '';
};

const isPicture = ({attributes}: Element) =>
  attributes.type?.includes('image') && isAbsolute(attributes.url ?? attributes.href ?? '');

const readRssItem = (item: Element): Article => {
  const [enclosure] = childrenOf(item, 'enclosure');
  return {
    title: cleanTitle(firstText(item, 'title')),
    category: cleanCategory(firstText(item, 'category', 'dc:subject')),
    description: cleanDescription(firstText(item, 'description')),
    author: firstText(item, 'author', 'dc:creator').trim(),
    published: firstText(item, 'pubDate', 'dc:date').trim(),
    link: firstText(item, 'link').trim(),
    picture: enclosure && isPicture(enclosure) ? enclosure.attributes.url : '',
  };
};

const readAtomEntry = (entry: Element): Article => {
  const links = childrenOf(entry, 'link');
  const [enclosure] = links.filter(({attributes}) => attributes.rel === 'enclosure');
  const pages = links.filter(({attributes}) => attributes.rel !== 'enclosure');
  // Some list their comments and the entry itself as further feeds before the page.
  const page = pages.find(({attributes: {rel = 'alternate'}}) => rel === 'alternate') ?? pages[0];
  const [author] = childrenOf(entry, 'author');
  return {
    title: cleanTitle(firstText(entry, 'title')),
    category: cleanCategory(childrenOf(entry, 'category')[0]?.attributes.term ?? ''),
    description: cleanDescription(firstText(entry, 'summary')),
    author: author ? firstText(author, 'name').trim() : '',
    published: firstText(entry, 'updated', 'published').trim(),
    link: page?.attributes.href ?? '',
    picture: enclosure && isPicture(enclosure) ? enclosure.attributes.href : '',
  };
};

/** Collects the articles while the parser goes through the feed, and keeps nothing else of it. */
const createCollector = () => {
  const articles: Article[] = [];
  let kind: 'rss' | 'atom' | undefined;
  /** `atom:` where the feed writes `<atom:entry>`. */
  let prefix = '';
  let depth = 0;
  /** The entry that is being read, and within it the elements that are open. */
  let open: Element[] = [];

  const ownName = (name: string) => (name.startsWith(prefix) ? name.slice(prefix.length) : name);

  const findKind = (name: string) => {
    const [, ownPrefix = '', root] = /^(.+:)?(channel|feed)$/.exec(name) ?? [];
    if (!root) return;
    kind = root === 'channel' ? 'rss' : 'atom';
    prefix = ownPrefix;
  };

  return {
    articles,
    isFeed: () => kind !== undefined,
    isComplete: () => depth === 0,
    events: {
      onopentag(fullName: string, attributes: Record<string, string>) {
        depth++;
        if (depth > DEEPEST) throw new Error('The feed is nested too deeply');
        if (!kind) findKind(fullName);
        const name = ownName(fullName);
        const isEntry = name === (kind === 'atom' ? 'entry' : 'item');
        if (!open.length && !(kind && isEntry)) return;
        const element = {name, attributes, content: []};
        open.at(-1)?.content.push(element);
        open.push(element);
      },
      ontext(text: string) {
        open.at(-1)?.content.push(text);
      },
      onclosetag() {
        depth--;
        const closed = open.pop();
        if (closed && !open.length) articles.push(kind === 'atom' ? readAtomEntry(closed) : readRssItem(closed));
      },
    },
  };
};

/**
 * Reads an RSS or Atom feed. Fails when the text is no feed or breaks off; smaller mistakes, which feeds are full of
 * (an `&` that stands alone, an unclosed tag in a description), cost nothing. Entities that a feed defines itself
 * are never resolved.
 */
export const parseFeed = async (text: string, signal?: AbortSignal): Promise<Article[]> => {
  const collector = createCollector();
  const parser = new Parser(collector.events, {xmlMode: true});
  let turnStart = performance.now();
  for (let start = 0; start < text.length; start += PIECE) {
    parser.write(text.slice(start, start + PIECE));
    if (performance.now() - turnStart < LONGEST_TURN_MS) continue;
    await nextTurn();
    if (signal?.aborted) throw new Error('Nobody waits for the feed any more');
    turnStart = performance.now();
  }
  // Asked before the end, where the parser closes what is still open.
  if (!collector.isFeed() || !collector.isComplete()) throw new Error('This is no whole feed');
  parser.end();
  return collector.articles;
};
