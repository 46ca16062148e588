import {makeDescriptionPage} from './descriptionPage';

const body = (html: string) => html.slice(html.indexOf('<body>') + 6, html.indexOf('</body>')).trim();

test.each([
  ['headings for both texts', {summary: '<b>Soon</b>', description: 'Bring friends'}, ['Summary: ', 'Description: ']],
  ['one heading if there is only a summary', {summary: 'Soon'}, ['Summary: ']],
  ['one heading if there is only a description', {summary: '', description: 'It&#39;s free'}, ['Description: ']],
  ['no heading without a text', {summary: '', description: null}, []],
])('a page has %s', (_, texts, headings) => {
  const page = body(makeDescriptionPage(texts));
  expect([...page.matchAll(/<h3>(.*?)<\/h3>/g)].map(([, heading]) => heading)).toEqual(headings);
});

test("the site's HTML is kept as it is, except for escaped apostrophes", () => {
  const page = body(makeDescriptionPage({summary: '<b>Soon</b>', description: '<p>It&#39;s free, it&#39;s fun</p>'}));
  expect(page).toContain('<b>Soon</b>');
  expect(page).toContain("<p>It's free, it's fun</p>");
});
