/*
 * Writes the same list of articles as RSS 2.0, 0.91, 1.0 or Atom, by filling string templates. The
 * writers share one signature, so that the feed table can hold them interchangeably, and keep no
 * state. Plain values go through `element`, which escapes them and drops missing ones. An empty
 * list still gives a complete feed without items.
 */
import {escapeHtml as escape} from '../http/exchange';
import {SITE_ADDRESS} from '../site/address';
import {articleAddress, articlePicture, type Article} from './articles';

type Format = (title: string, articles: Article[]) => string;

/**
 * An XML declaration is valid only at the very start of a document, so each template puts this
 * before anything else.
 */
const XML = '<?xml version="1.0" encoding="UTF-8"?>\n';
/**
 * Undefined leaves the element out, as for an article without an author, while an empty string
 * still gives an element with nothing in it.
 */
const element = (name: string, value: string | undefined): string =>
  value === undefined ? '' : `<${name}>${escape(value)}</${name}>`;

/**
 * The article's HTML stands unescaped in a CDATA section, so a text must not contain `]]>`, which
 * would end the section early. The picture's address has to be escaped because its query contains
 * ampersands. Some feeds are made by replacing parts of this output, so `<rss`, the plain `<link>`
 * elements and `<pubDate>` on a line of its own must keep their form.
 */
export const rss2: Format = (title, articles) => `${XML}<rss version="2.0" xmlns:dc="http://purl.org/dc/elements/1.1/">
<channel>${element('title', title)}${element('link', SITE_ADDRESS)}${element('description', 'News of the organisation')}
${articles
  .map(
    (article) => `<item>
  ${element('title', article.title)}
  ${element('link', articleAddress(article))}
  <guid isPermaLink="true">${articleAddress(article)}</guid>
  <description><![CDATA[${article.text}]]></description>
  ${element('category', article.category)}
  ${element('dc:creator', article.author)}
  ${element('pubDate', article.published.toUTCString())}
  ${article.picture ? `<enclosure url="${escape(articlePicture(article.picture))}" length="2048" type="image/png"/>` : ''}
</item>`,
  )
  .join('\n')}
</channel></rss>`;

/** The oldest format, with titles, links and descriptions only. */
export const rss091: Format = (title, articles) => `${XML}<rss version="0.91">
<channel>${element('title', title)}${element('link', SITE_ADDRESS)}<language>en</language>
${articles
  .map(
    (article) =>
      `<item>${element('title', article.title)}${element('link', articleAddress(article))}${element('description', article.text)}</item>`,
  )
  .join('\n')}
</channel></rss>`;

/** In this format, the items are beside the channel, not inside it. */
export const rss1: Format = (title, articles) => `${XML}<rdf:RDF xmlns="http://purl.org/rss/1.0/"
  xmlns:rdf="http://www.w3.org/1999/02/22-rdf-syntax-ns#" xmlns:dc="http://purl.org/dc/elements/1.1/">
<channel rdf:about="${SITE_ADDRESS}/">${element('title', title)}${element('link', SITE_ADDRESS)}</channel>
${articles
  .map(
    (article) => `<item rdf:about="${articleAddress(article)}">
  ${element('title', article.title)}${element('link', articleAddress(article))}${element('description', article.text)}
  ${element('dc:subject', article.category)}${element('dc:creator', article.author)}
  ${element('dc:date', article.published.toISOString())}
</item>`,
  )
  .join('\n')}
</rdf:RDF>`;

/**
 * Atom takes links as `href` attributes and dates in ISO format, unlike RSS 2.0 above. The summary
 * is HTML escaped once, as `type="html"` requires: a reader decodes the XML first and then gets
 * the markup.
 */
export const atom: Format = (title, articles) => `${XML}<feed xmlns="http://www.w3.org/2005/Atom">
${element('title', title)}<id>${SITE_ADDRESS}/</id><link rel="self" href="${SITE_ADDRESS}/news/atom.xml"/>
${articles
  .map(
    (article) => `<entry>
  ${element('title', article.title)}<id>${articleAddress(article)}</id>
  ${article.picture ? `<link rel="enclosure" type="image/png" length="2048" href="${escape(articlePicture(article.picture))}"/>` : ''}
  <link rel="alternate" href="${articleAddress(article)}"/>
  <updated>${article.published.toISOString()}</updated>
  <summary type="html">${escape(article.text)}</summary>
  <category term="${escape(article.category)}"/>
  ${article.author ? `<author>${element('name', article.author)}</author>` : ''}
</entry>`,
  )
  .join('\n')}
</feed>`;
