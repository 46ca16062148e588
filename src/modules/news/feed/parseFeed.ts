import {Parser} from 'htmlparser2';

import type {Article} from '../types';
import {readAtomEntry, readRssItem, type Element} from './readArticle';

/** Maximum depth of elements. Feeds have four or five levels, so only a malicious one exceeds it. */
const MAX_DEPTH = 1000;
/** Long feeds are parsed in pieces, with a pause every few milliseconds so that the app stays responsive. */
const PIECE = 16 * 1024;
const MAX_BLOCKING_MS = 10;

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));

/** Collects the articles during parsing and discards the rest of the feed. */
const createCollector = () => {
  const articles: Article[] = [];
  let kind: 'rss' | 'atom' | undefined;
  /** The feed's own prefix, such as `atom:` if its entries are `<atom:entry>`. */
  let prefix = '';
  let depth = 0;
  /** The current entry, followed by the open elements within it. */
  const open: Element[] = [];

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
        if (depth > MAX_DEPTH) throw new Error('The feed is nested too deeply');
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
 * Parses an RSS or Atom feed. Throws if the text isn't a feed or is truncated, but tolerates smaller errors, which are
 * common in feeds (a lone `&`, an unclosed tag in a description). Entities that a feed defines are never resolved.
 */
export const parseFeed = async (text: string, signal?: AbortSignal): Promise<Article[]> => {
  const collector = createCollector();
  const parser = new Parser(collector.events, {xmlMode: true});
  let blockedSince = performance.now();
  for (let start = 0; start < text.length; start += PIECE) {
    parser.write(text.slice(start, start + PIECE));
    if (performance.now() - blockedSince < MAX_BLOCKING_MS) continue;
    await nextTurn();
    if (signal?.aborted) throw new Error('Nobody waits for the feed any more');
    blockedSince = performance.now();
  }
  // Checked before `end`, which closes all open elements.
  if (!collector.isFeed() || !collector.isComplete()) throw new Error('This is no whole feed');
  parser.end();
  return collector.articles;
};
