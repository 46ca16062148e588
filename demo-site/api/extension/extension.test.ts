/*
 * Tests the extension's entities over HTTP against one demo site that is started once and shared.
 * What a test saves is still there for the tests after it, so new tests should use contacts,
 * groups or surveys whose state they know. Within a test the order of the requests matters too, as
 * later expectations build on earlier posts.
 */
import {startDemoSite, type DemoSite} from '../../server';
import {connect, postForm, type Client} from '../../testClient';

let demo: DemoSite;
let staff: Client;

beforeAll(async () => {
  // The clock is fixed because the tests name dates around it, such as the calendar day
  // 2027-03-22.
  demo = await startDemoSite({contacts: 100, now: new Date('2027-03-10T12:00:00Z')});
  staff = connect(demo);
});
afterAll(() => demo.close());

const titles = (body: Record<string, any>) => body.values.map((row: any) => row.title);

test('a contact joins groups, leaves one and rejoins it', async () => {
  const contact = {contact_id: 12};
  const groups = async (status: string) => titles(await staff.get('GroupContact', {...contact, status})).sort();
  const available = async () => titles(await staff.get('FernhopAvailableContactGroup', contact));

  const free = (await staff.get('FernhopAvailableContactGroup', contact)).values;
  // All free groups are joined in a single call, with group_id as a list.
  await staff.post('GroupContact', {...contact, group_id: free.map((row: any) => row.id)});
  expect(await available()).toEqual([]);
  expect((await groups('Added')).length).toBe(7);

  await staff.post('GroupContact', {...contact, group_id: 1, status: 'Removed'});
  // A group that was left is listed twice: among the past groups, and again among those that can
  // be joined.
  expect([await groups('Removed'), await available()]).toEqual([['Volunteers'], ['Volunteers']]);
  await staff.post('GroupContact', {...contact, group_id: 1, status: 'Added'});
  // Rejoining changes the existing entry instead of adding one, so seven groups are joined again
  // and no past one is left.
  expect([(await groups('Added')).length, await groups('Removed')]).toEqual([7, []]);
});

test('a tag can be added twice without harm, and removed', async () => {
  const tag = {contact_id: 12, tag_id: 2};
  const isChecked = async () => {
    const [{tag_tree}] = (await staff.get('FernhopTagStructure', {entity: 'Contacts', entity_id: 12})).values;
    // This position must hold tag 2 in the demo data. Reordering the tags there would make the
    // test look at another one.
    return tag_tree[0].child_tags[0].is_tag_checked;
  };
  await staff.post('EntityTag', tag);
  // The second post must find the first one's row. The later delete removes a single row, so a
  // duplicate would leave the tag checked.
  await staff.post('EntityTag', tag);
  expect(await isChecked()).toBe('1');
  expect((await staff.get('Contact', {id: 12, tag: [2]})).count).toBe(1);
  await staff.post('EntityTag', tag, 'delete');
  expect(await isChecked()).toBe('0');
});

test('the calendar has the activities and events that overlap the requested time', async () => {
  const day = {contact_id: staff.contactId, start: '2027-03-22 00:00:00', end: '2027-03-22 23:59:59'};
  const {values} = await staff.get('FernhopCalendar', day);
  expect(values).toContainEqual(expect.objectContaining({type: 'event', title: 'Summer fair'}));
  // Two spans overlap if each starts no later than the other ends. Comparing text works because
  // both sides write the date from year to second with fixed widths.
  expect(values.every(({start, end}: any) => start <= day.end && end >= day.start)).toBe(true);
  const week = await staff.get('FernhopCalendar', {...day, end: '2027-03-29 00:00:00', options: {limit: 0}});
  expect(week.values.some(({type}: any) => type === 'activity')).toBe(true);
});

test('an ended relationship is not active', async () => {
  const ask = {contact_id: staff.contactId, end_date: {'>=': '2027-03-10 12:00:00'}, case: {'IS NULL': 1}};
  const active = async () => (await staff.get('FernhopActiveRelationship', ask)).values.map((row: any) => row.id);
  // With sequential, values is a list, which the destructuring in the next statement needs.
  const pair = {contact_id_a: staff.contactId, contact_id_b: 3, relationship_type_id: 5, is_active: 1, sequential: 1};
  const [{id}] = (await staff.post('Relationship', pair)).values;
  expect(await active()).toContain(id);
  // Only the end date changes; is_active is not sent. The row must therefore drop out because of
  // its date.
  await staff.post('Relationship', {id, end_date: '2020-01-01'});
  expect(await active()).not.toContain(id);
});

test("a member can't read what belongs to others", async () => {
  const member = connect(demo, 'member');
  // Each entity is asked twice, since a refusal alone could also come from an entity that refuses
  // everybody.
  for (const entity of ['FernhopCalendar', 'FernhopAvailableContactGroup', 'MyEvent', 'FernhopActiveRelationship']) {
    expect((await member.get(entity, {contact_id: staff.contactId})).error_code).toBe('unauthorized');
    expect((await member.get(entity, {contact_id: member.contactId})).is_error).toBe(0);
  }
});

test('a user or visitor can sign a petition once, and read the answers afterwards', async () => {
  const titlesOf = async (is_signed: number) =>
    titles(await staff.get('FernhopSurvey', {contact_id: staff.contactId, is_signed}, 'get_contact_surveys'));
  const values = {custom_101: '1', first_name: 'Imogen', last_name: 'Whitaker', 'email-Primary': 'ada@river.example'};
  const submission = {survey_id: 1, contact_id: staff.contactId, values};
  // The empty submission comes first: the same user can sign right after it, so a refused attempt
  // must not count as a signature.
  expect(await staff.post('FernhopSurvey', {...submission, values: {}}, 'sign')).toMatchObject({is_error: 1});
  expect(await staff.post('FernhopSurvey', submission, 'sign')).toMatchObject({is_error: 0});
  expect(await staff.post('FernhopSurvey', submission, 'sign')).toMatchObject({error_code: 'survey_already_signed'});
  expect(await titlesOf(1)).toContain('Keep the library open on Saturdays');
  expect(await titlesOf(0)).not.toContain('Keep the library open on Saturdays');
  const signed = await staff.get('FernhopSurvey', submission, 'get_signed_values');
  expect(signed.values[0].activity_profile.custom_101.value).toBe('1');

  // A visitor signs through the public address without a contact id. Survey 1 still refuses, as
  // the values are those that were signed with above, while survey 6 accepts them.
  const visit = (survey_id: number) =>
    postForm(`${demo.url}/index.php/quillery?page=Quillery&q=quillery/fernhop/public/api`, {
      entityName: 'FernhopSurvey',
      actionName: 'sign',
      entityData: JSON.stringify({survey_id, contact_id: null, values}),
    });
  expect(await visit(1)).toMatchObject({error_code: 'survey_already_signed'});
  expect(await visit(6)).toMatchObject({is_error: 0});
});
