import {Parser} from 'htmlparser2';

import type {Article} from '../types';
import {readAtomEntry, readRssItem, type Element} from './readArticle';

/** A feed's own elements lie four or five deep; only a text made to harm goes further. */
const DEEPEST = 1000;
/** Long feeds are read in pieces, and every few milliseconds the app gets its turn. */
const PIECE = 16 * 1024;
const LONGEST_TURN_MS = 10;

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 0));

/** Collects the articles while the parser goes through the feed, and keeps nothing else of it. */
const createCollector = () => {
  const articles: Article[] = [];
  let kind: 'rss' | 'atom' | undefined;
  /** `atom:` where the feed writes `<atom:entry>`. */
  let prefix = '';
  let depth = 0;
  /** The entry that is being read, and within it the elements that are open. */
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
