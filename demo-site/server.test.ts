/*
 * Starts one demo site on a free port and tests it from outside, through real HTTP requests and a
 * client for its API. All tests share that site, so each one begins with a reset that restores the
 * data and drops recorded requests and pending failures; a test may therefore delete or add rows
 * freely. Failures are queued either directly with `demo.next` or over HTTP under `/_demo/`.
 */
import {XMLValidator} from 'fast-xml-parser';

import {startDemoSite, type DemoSite} from './server';
import {connect, type Client} from './testClient';

let demo: DemoSite;
let staff: Client;

beforeAll(async () => {
  demo = await startDemoSite({contacts: 40});
});
afterAll(() => demo.close());
beforeEach(() => {
  demo.reset();
  staff = connect(demo);
});

describe('a simulated failure', () => {
  test('affects the next matching request, once', async () => {
    demo.next({entity: 'Contact', answer: 'error', message: 'Out of order', code: 7});
    // A request for another entity must leave the failure in place for the Contact request that
    // follows.
    expect((await staff.get('Group')).is_error).toBe(0);
    expect(await staff.get('Contact')).toEqual({is_error: 1, error_message: 'Out of order', error_code: 7});
    expect((await staff.get('Contact')).is_error).toBe(0);
  });

  test.each(['html', 'half-json', 'empty', 'nothing', 503] as const)('"%s" can’t be read as data', async (answer) => {
    demo.next({answer});
    await expect(staff.get('Contact')).rejects.toThrow();
  });

  test('can lose a response after the request was carried out', async () => {
    const count = async () => (await staff.get('Note', {options: {limit: 0}})).count;
    const before = await count();
    // With `afterwards` the server carries out the request before it withholds the response, so
    // the client sees an error although the note exists.
    demo.next({entity: 'Note', action: 'create', answer: 'nothing', afterwards: true});
    await expect(staff.post('Note', {entity_id: 2, note: 'Hello'})).rejects.toThrow();
    expect(await count()).toBe(before + 1);
  });

  test('can also be requested over HTTP, until the next reset', async () => {
    // `times: 0` keeps the failure active instead of using it up, which is why two requests in a
    // row have to fail below.
    const body = JSON.stringify({entity: 'Contact', answer: 500, times: 0});
    await fetch(`${demo.url}/_demo/next`, {method: 'POST', body, headers: {'Content-Type': 'application/json'}});
    await expect(staff.get('Contact')).rejects.toThrow();
    await expect(staff.get('Contact')).rejects.toThrow();
    await fetch(`${demo.url}/_demo/reset`);
    expect((await staff.get('Contact')).is_error).toBe(0);
  });
});

test('requests are recorded in order, with their parameters', async () => {
  await staff.get('Group', {is_hidden: '0'});
  await staff.post('Note', {entity_id: 2, note: 'Hello'});
  // Requests to `/_demo/` are answered before recording starts, so this one doesn't appear in its
  // own result.
  const kept = (await (await fetch(`${demo.url}/_demo/requests`)).json()) as DemoSite['requests'];
  expect(kept.map(({method, query}) => [method, query.entity, query.action])).toEqual([
    ['GET', 'Group', 'get'],
    ['POST', 'Note', 'create'],
  ]);
  expect(JSON.parse(kept[0].query.json)).toEqual({sequential: 1, is_hidden: '0'});
});

test('a reset undoes changes, and every start creates the same people', async () => {
  const people = () => staff.get('Contact', {return: 'display_name,phone,city', options: {limit: 0}});
  const before = await people();
  await staff.post('Contact', {id: 9}, 'delete');
  // Without this check the last comparison would also pass if the deletion had done nothing.
  expect(await people()).not.toEqual(before);
  demo.reset();
  expect(await people()).toEqual(before);
});

test.each([
  ['rss.xml', true],
  ['rss-0.91.xml', true],
  ['rss-1.0.xml', true],
  ['atom.xml', true],
  ['empty.xml', true],
  ['broken.xml', false],
])('the feed %s is well-formed: %s', async (file, isWellFormed) => {
  const feed = await (await fetch(`${demo.url}/news/${file}`)).text();
  // `validate` returns an error object for faulty XML, which is truthy, hence the comparison with
  // `true`.
  expect(XMLValidator.validate(feed) === true).toBe(isWellFormed);
});

test('the front page shows an address that the app accepts', async () => {
  const home = await (await fetch(demo.url.replace('127.0.0.1', 'localhost'))).text();
  expect(home).toContain(demo.url);
  expect(home).not.toContain('localhost');
});

test('a renewal extends the membership that was chosen', async () => {
  const {tables, accounts} = demo.site;
  const {contactId} = accounts.find(({login}) => login === 'member')!;
  const ends = () => tables.where('Membership', 'contact_id', contactId).map(({end_date}) => String(end_date));
  const before = ends();
  const form = await (await fetch(`${demo.url}/pay/renewal?reset=1&cid=${contactId}`)).text();
  // Takes the id from the option whose label starts with "Friend", as a visitor's choice in the
  // form would.
  const friend = /<option value="(\d+)">Friend/.exec(form)![1];
  await fetch(`${demo.url}/pay/renewal?cid=${contactId}&membership=${friend}&amount=15&card=good`);
  // Raises only the year: "2026-03-01" becomes "2027-03-01".
  const oneYearOn = `${Number(before[0].slice(0, 4)) + 1}${before[0].slice(4)}`;
  expect(ends()).toEqual([oneYearOn, ...before.slice(1)]);
});
