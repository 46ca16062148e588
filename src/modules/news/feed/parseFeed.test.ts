import type {Article} from '../types';
import {parseFeed} from './parseFeed';

const nothing: Article = {
  title: '',
  category: '',
  description: '',
  author: '',
  published: '',
  link: '',
  picture: '',
};

const rss = (item: string, attributes = '') =>
  `<?xml version="1.0"?><rss version="2.0" ${attributes}><channel><title>Oak</title><item>${item}</item></channel></rss>`;
const atom = (entry: string) =>
  `<feed xmlns="http://www.w3.org/2005/Atom"><title>Oak</title><entry>${entry}</entry></feed>`;

test.each<[string, string, Partial<Article>[]]>([
  [
    'RSS 2.0',
    rss(`
      <title>Summer fair</title><link> https://oak.example/1 </link><guid>1</guid>
      <description><![CDATA[<p>Come &amp; <b>see</b>,<br>walk a<i>long</i></p><p>we
               go</p>]]></description>
      <category>Events, Town, Summer</category><category>Second</category>
      <author>ann@oak.example</author><pubDate>Tue, 05 Jan 2027 10:00:00 GMT</pubDate>
      <enclosure url="https://oak.example/1.png" length="9" type="image/png"/>`),
    [
      {
        title: 'Summer fair',
        link: 'https://oak.example/1',
        description: 'Come & see, walk along we go',
        category: 'EVENTS | TOWN, SUMMER',
        author: 'ann@oak.example',
        published: 'Tue, 05 Jan 2027 10:00:00 GMT',
        picture: 'https://oak.example/1.png',
      },
    ],
  ],
  [
    'RSS 0.91 with a DTD',
    `<!DOCTYPE rss PUBLIC "-//Netscape Communications//DTD RSS 0.91//EN" "http://my.netscape.com/rss-0.91.dtd">
     <rss version="0.91"><channel><item><title>Old</title><link>http://oak.example/old</link></item></channel></rss>`,
    [{title: 'Old', link: 'http://oak.example/old'}],
  ],
  [
    'RSS 1.0, with prefixes and with the items outside the channel',
    `<rdf:RDF xmlns:rdf="http://www.w3.org/1999/02/22-rdf-syntax-ns#" xmlns:rss="http://purl.org/rss/1.0/">
       <rss:channel><rss:items><rdf:Seq/></rss:items></rss:channel>
       <rss:item><rss:title>One</rss:title><dc:subject>Town</dc:subject><dc:creator>Ann</dc:creator>
         <dc:date>2027-01-05T10:00:00Z</dc:date></rss:item>
       <rss:item><rss:title>Two</rss:title></rss:item>
     </rdf:RDF>`,
    [{title: 'One', category: 'TOWN', author: 'Ann', published: '2027-01-05T10:00:00Z'}, {title: 'Two'}],
  ],
  [
    'Atom, with the link to the comments before that to the article',
    atom(`
      <link rel="enclosure" type="image/jpeg" href="https://oak.example/1.jpg"/>
      <link rel="replies" href="https://oak.example/1/comments.xml"/><link href="https://oak.example/1"/>
      <title type="html">Fish &amp;amp; chips</title>
      <summary type="xhtml"><div xmlns="http://www.w3.org/1999/xhtml"><p>Fresh <b>today</b>!</p><p>Hot</p></div></summary>
      <published>2027-01-01T00:00:00Z</published><updated>2027-01-05T10:00:00Z</updated>
      <category term="Food"/><author><name>Ann</name><email>ann@oak.example</email></author>`),
    [
      {
        title: 'Fish & chips',
        link: 'https://oak.example/1',
        description: 'Fresh today! Hot',
        category: 'FOOD',
        author: 'Ann',
        published: '2027-01-05T10:00:00Z',
        picture: 'https://oak.example/1.jpg',
      },
    ],
  ],
  [
    'Atom with a prefix',
    '<a:feed xmlns:a="http://www.w3.org/2005/Atom"><a:entry><a:title>One</a:title></a:entry></a:feed>',
    [{title: 'One'}],
  ],
  [
    "an article's own title and link, not those of embedded formats",
    rss(`<media:title>Photo</media:title><atom:link href="https://oak.example/feed"/><title>Own</title>
         <media:group><title>Inner</title><link>https://oak.example/inner</link></media:group>`),
    [{title: 'Own'}],
  ],
  [
    'a title in two lines, joined without a space',
    rss('<title>\n  Summer\r\nfair&#33; &amp;hellip;\t</title>'),
    [{title: 'Summerfair! …'}],
  ],
  [
    'an escaped tag as part of the text',
    rss('<description>Use &amp;lt;b&amp;gt; &lt;i&gt;here&lt;/i&gt;</description>'),
    [{description: 'Use <b> here'}],
  ],
  ['a category with a named entity', rss('<category>Caf&amp;eacute;</category>'), [{category: 'CAFÉ'}]],
  [
    'no picture if the first enclosure is a sound',
    rss(
      '<enclosure url="https://oak.example/a.mp3" type="audio/mpeg"/><enclosure url="https://oak.example/b.png" type="image/png"/>',
    ),
    [{}],
  ],
  ['no picture from a file on the phone', rss('<enclosure url="file:///photos/1.png" type="image/png"/>'), [{}]],
  [
    'a lone & and an unclosed tag',
    rss('<title>Fish & chips</title><description>One<br>two</description>'),
    [{title: 'Fish & chips', description: 'One two'}],
  ],
  ['an empty item', rss(''), [{}]],
  ['a feed without items', '<rss><channel><title>Oak</title></channel></rss>', []],
])('reads %s', async (_, text, articles) => {
  expect(await parseFeed(text)).toEqual(articles.map((article) => ({...nothing, ...article})));
});

test.each([
  ['an empty text', ''],
  ['a web page', '<!doctype html><html><body><p>Soon.</p></body></html>'],
  ['another kind of XML', '<urlset><url><loc>https://oak.example</loc></url></urlset>'],
  ['a feed that breaks off', rss('<title>Summer fair</title>').slice(0, -20)],
  ['a feed that breaks off within a text', '<rss><channel><item><description><![CDATA[Come and'],
  ['a million nested tags', `<rss><channel>${'<a>'.repeat(1_000_000)}`],
])('refuses %s', async (_, text) => {
  await expect(parseFeed(text)).rejects.toThrow();
});

test('does not resolve the entities that a feed defines', async () => {
  const levels = Array.from({length: 12}, (_, i) => `<!ENTITY l${i + 1} "${`&l${i};`.repeat(10)}">`).join('');
  const [article] = await parseFeed(`<!DOCTYPE rss [<!ENTITY l0 "ha">${levels}]>${rss('<title>&l12; fair</title>')}`);
  expect(article.title).toBe('&l12; fair');
});

test('lets other code run while it reads a feed of five megabytes', async () => {
  const item = `<item><title>Summer fair</title><description>${'Come and see. '.repeat(20)}</description></item>`;
  const count = Math.ceil((5 * 1024 * 1024) / item.length);
  let turns = 0;
  const watch = setInterval(() => turns++, 1);
  const articles = await parseFeed(`<rss><channel>${item.repeat(count)}</channel></rss>`);
  clearInterval(watch);
  expect(articles).toHaveLength(count);
  expect(turns).toBeGreaterThan(3);
});
