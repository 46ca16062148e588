/*
 * Serves everything under `/news/`: sample feeds, single articles and a list of the feeds. The
 * last part of the address picks an entry of the table, whose `write` gets the site's name and
 * freshly dated articles and returns the whole body. Several entries let `rss2` write a good feed
 * and then alter the resulting string, so they depend on the exact form of its output.
 */
import {escapeHtml, page, text, type SiteReply, type SiteRequest} from '../http/exchange';
import {lookUp} from '../lookUp';
import type {Site} from '../site/site';
import {articlesOf, type Article} from './articles';
import {atom, rss091, rss1, rss2} from './feedFormats';

interface Feed {
  about: string;
  /** Empty if the response is to have no content type. */
  type: string;
  write: (title: string, articles: Article[]) => string;
}

const RSS = 'application/rss+xml';
const FIVE_MEGABYTES = 5 * 1024 * 1024;

/**
 * Repeats the whole list until the feed has about `size` characters. If one feed had 5,000, five
 * megabytes would take 1,049 copies, as the division is rounded up. The copies keep their numbers,
 * so links and guids occur many times.
 */
const repeated = (articles: Article[], size: number): Article[] => {
  const one = rss2('', articles).length;
  return Array.from({length: Math.ceil(size / one)}, () => articles).flat();
};

/** Feeds as real sites send them, good ones first. */
const FEEDS: Record<string, Feed> = {
  'rss.xml': {about: 'RSS 2.0, with pictures and authors', type: RSS, write: rss2},
  'rss-0.91.xml': {about: 'RSS 0.91', type: 'text/xml', write: rss091},
  'rss-1.0.xml': {about: 'RSS 1.0', type: 'application/rdf+xml', write: rss1},
  'atom.xml': {about: 'Atom', type: 'application/atom+xml', write: atom},
  'wrapped.html': {
    about: 'RSS inside a web page',
    type: 'text/html',
    write: (title, articles) => `<!doctype html><body><pre>${rss2(title, articles)}</pre></body>`,
  },
  'empty.xml': {about: 'no articles yet', type: RSS, write: (title) => rss2(title, [])},
  'large.xml': {about: 'five megabytes', type: RSS, write: (title, all) => rss2(title, repeated(all, FIVE_MEGABYTES))},
  'dateless.xml': {
    about: 'dates that are none',
    type: RSS,
    // The dot doesn't match a line break, so each match stays within one item's date line.
    write: (title, articles) => rss2(title, articles).replace(/<pubDate>.*<\/pubDate>/g, '<pubDate>soon</pubDate>'),
  },
  'scripts.xml': {
    about: 'links that would run a script or open a file',
    type: RSS,
    // Without the `g` flag, each pattern changes one link: that of article 1, then that of article
    // 2. `[^<]*` keeps a match from running across into another element.
    write: (title, articles) =>
      rss2(title, articles)
        .replace(/<link>[^<]*\/1<\/link>/, '<link>javascript:alert(1)</link>')
        .replace(/<link>[^<]*\/2<\/link>/, '<link>file:///etc/hosts</link>'),
  },
  'entities.xml': {
    about: 'entities that grow without end when they are resolved',
    type: RSS,
    write: (title, articles) => {
      // Each level names the one below it ten times: `l1` is ten times `l0`, and `l9` stands for
      // 10^9 times "ha", two billion characters from a short text.
      const levels = Array.from({length: 9}, (_, i) => `<!ENTITY l${i + 1} "${`&l${i};`.repeat(10)}">`);
      const doctype = `<!DOCTYPE rss [<!ENTITY l0 "ha">${levels.join('')}]>\n`;
      // The reference is put in after writing, because `element` would have escaped its ampersand.
      // The document type has to stand between the XML declaration and the root element.
      return rss2(title, articles).replace('<rss', `${doctype}<rss`).replace('Summer fair', '&l9; Summer fair');
    },
  },
  'broken.xml': {
    about: 'breaks off in the middle',
    type: RSS,
    // The articles' texts alone make the feed longer than 900 characters, so the closing tags are
    // always lost.
    write: (title, articles) => rss2(title, articles).slice(0, 900),
  },
  'atom-as-page.html': {about: 'Atom that says it is a web page', type: 'text/html', write: atom},
  'untyped.xml': {about: 'RSS without a content type', type: '', write: rss2},
  'page.html': {about: 'a web page without a feed', type: 'text/html', write: () => '<h1>News</h1><p>Soon.</p>'},
};

export function showNews(site: Site, {path}: SiteRequest): SiteReply {
  // Expects a path under `/news/`: `/news/articles/3` gives `articles/3`, and `/news/` gives an
  // empty string, which leads to the list.
  const file = path.slice('/news/'.length);
  const articles = articlesOf(site.now);
  const feed = lookUp(FEEDS, file);
  if (feed) return text(feed.write(site.profile.name, articles), feed.type);
  const article = articles.find(({number}) => file === `articles/${number}`);
  if (article) return page(article.title, article.text);
  return file === '' ? listFeeds() : page('Page not found', '', 404);
}

const listFeeds = (): SiteReply => {
  const rows = Object.entries(FEEDS).map(
    ([file, {about}]) => `<tr><td><a href="/news/${file}">${file}</a></td><td>${escapeHtml(about)}</td></tr>`,
  );
  return page('News feeds', `<table>${rows.join('\n')}</table>`);
};
