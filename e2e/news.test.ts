/*
 * These tests cover the news, which visitors can read without a login and users reach from the
 * More menu. Each test starts a site, enters it by a visit or a login, and opens the news.
 * Different feeds and failures are produced by a route on the feed's address in the browser, so
 * the app keeps asking for the same file. Links that the app opens are collected in the page and
 * compared from there.
 */
import type {Route} from 'playwright-core';

import {usePhone} from './usePhone';
import {visit} from './visit';

const stage = usePhone();
beforeEach(() => stage.switchOn());

const openTab = () => stage.page.getByRole('tab', {name: 'News'}).click();
/**
 * The fallback covers a page without a list of links, so that 'nothing opened' can be compared
 * with an empty list.
 */
const openedLinks = () => stage.page.evaluate(() => window.fernhopPlatform.links?.opened ?? []);
const expectText = (text: string) => stage.text(text, {exact: true}).waitFor();

test('a visitor reads the news, opens an article in the browser and goes on to the login', async () => {
  await stage.startSite({contacts: 10});
  await visit(stage.phone, stage.site);
  await openTab();
  const {page} = stage;
  const first = page.getByTestId('news.item').first();
  await first.waitFor();
  // innerText gives the words as they are displayed, with line breaks between the parts, which the
  // pattern allows for. The time is left open and the day may be either of two, as both depend on
  // when the test runs.
  expect(await first.innerText()).toMatch(
    /^Summer fair: who bakes a cake\?\s+EVENTS \| VOLUNTEERING, FOOD\s+We need 40 cakes & a few tables. Write to the café team!\s+(Today|Yesterday) at .+ ∙ Imogen Whitaker$/,
  );
  await first.click();
  expect(await openedLinks()).toEqual([`${stage.site.url}/news/articles/1`]);

  await page.bringToFront();
  await page.getByTestId('publicEvents-back').filter({visible: true}).click();
  await expectText('Change server?');
  // Cancel must leave the visitor on the news page, where the login button is pressed next.
  await page.getByRole('button', {name: 'Cancel'}).click();
  await page.getByTestId('news.nav-login-button').click();
  await page.getByTestId('auth.fieldLabels.login').waitFor();
});

test('Back leads a visitor from the news to the selection of a site', async () => {
  await stage.startSite({contacts: 10});
  await visit(stage.phone, stage.site);
  await openTab();
  await stage.page.getByTestId('news.item').first().waitFor();
  // The phone's own Back leads to the address field without a question, unlike the Back button of
  // the page in the test above.
  await stage.phone.pressBack();
  await stage.page.getByTestId('auth.websiteUrlInputFirst').waitFor();
});

test('feeds of all kinds lead to their articles or to a clear message', async () => {
  await stage.startSite({contacts: 10});
  const {page} = stage;
  let file = 'rss.xml';
  // The handler reads the variable at each request, so a new value of file changes the feed
  // without another route.
  await page.route('**/news/rss.xml', (route) => route.continue({url: `${stage.site.url}/news/${file}`}));
  const article = page.getByTestId('news.item').first();
  await visit(stage.phone, stage.site);
  await openTab();
  await article.waitFor();

  const outcomes: Record<string, string> = {};
  const words = page.getByText(/^(Wrong news source|No news found)$/);
  const files = ['rss-0.91.xml', 'rss-1.0.xml', 'atom.xml', 'wrapped.html', 'untyped.xml', 'dateless.xml'];
  const odd = ['entities.xml', 'large.xml', 'empty.xml', 'broken.xml', 'atom-as-page.html', 'page.html'];
  // The loop assigns to the variable declared above and doesn't declare one of its own. With a new
  // variable here, the route would go on serving rss.xml.
  for (file of [...files, ...odd]) {
    await page.reload();
    await openTab();
    // A feed ends in either an article or a message, so the wait is for whichever comes. first()
    // is needed because a locator that matches several elements can't be waited for.
    await article.or(words).first().waitFor();
    // An article has several lines and the first is its title, while a message has just one line.
    // Both can thus be kept in the same form.
    outcomes[file] = (await article.or(words).first().innerText()).split('\n')[0];
  }
  // All twelve files need an entry here. The six usual ones and large.xml share one title, and the
  // other five are listed singly. In entities.xml the reference &l9; stays in the title as it was
  // written.
  expect(outcomes).toEqual({
    ...Object.fromEntries([...files, 'large.xml'].map((name) => [name, 'Summer fair: who bakes a cake?'])),
    'entities.xml': '&l9; Summer fair: who bakes a cake?',
    'empty.xml': 'No news found',
    'broken.xml': 'Wrong news source',
    'atom-as-page.html': 'Wrong news source',
    'page.html': 'Wrong news source',
  });

  file = 'scripts.xml';
  await page.reload();
  await openTab();
  await article.waitFor();
  await article.click();
  await page.getByTestId('news.item').nth(1).click();
  // The first two articles of this feed were pressed, and neither press may have opened a link.
  expect(await openedLinks()).toEqual([]);
}, 90_000);

/**
 * An aborted request fails without any answer, as with a lost connection. The handler below does
 * answer, but with an error status and a page instead of a feed.
 */
const cut = (route: Route) => route.abort();
const breakDown = (route: Route) =>
  route.fulfill({status: 502, contentType: 'text/html', body: '<h1>Bad gateway</h1>'});

// A row holds a name, the way in which the feed fails, and the action that must bring the news.
test.each([
  ['a press on Retry', cut, () => stage.page.getByRole('button', {name: 'Retry'}).click()],
  [
    'a press on Retry when the server is back',
    breakDown,
    () => stage.page.getByRole('button', {name: 'Retry'}).click(),
  ],
  [
    'the return of the connection',
    cut,
    async () => {
      await stage.phone.setOnline(false);
      // The app must have noticed the loss before the connection is restored, or there would be no
      // return to react to.
      await expectText('No network connection');
      await stage.phone.setOnline(true);
    },
  ],
])("news that couldn't be fetched appear after %s", async (_, fail, ask) => {
  await stage.startSite({contacts: 10});
  await stage.page.route('**/news/rss.xml', fail);
  await visit(stage.phone, stage.site);
  await openTab();
  await expectText('Failed to retrieve data');
  // The failure is removed before the action, so that the request caused by it gets the real feed.
  // Nothing but that action may be needed for the news to appear.
  await stage.page.unrouteAll();
  await ask();
  await stage.page.getByTestId('news.item').first().waitFor();
});

test('a user opens the news from the More menu and closes them again', async () => {
  await stage.startSite({contacts: 10, site: 'private'});
  await stage.logIn();
  const {page} = stage;
  await page.getByRole('tab', {name: 'More'}).click();
  await page.getByTestId('MoreScreen.News').click();
  await page.getByTestId('news.item').first().waitFor();
  // The search for the button is limited to the news page, as other pages in the document may use
  // the same short test id.
  await page.getByTestId('page-fernhop.news.News').getByTestId('back').click();
  await page.getByTestId('news.item').first().waitFor({state: 'detached'});
});
