/*
 * Tests the API from the outside, through a client that sends requests to a demo site as one of
 * its users. The site is started once for all tests and reset before each, so a test may write,
 * delete or revoke keys freely. The effects of writes are read back through the API rather than
 * from the site's tables.
 */
import {startDemoSite, type DemoSite} from '../server';
import {connect, type Client} from '../testClient';

let demo: DemoSite;
let staff: Client;

beforeAll(async () => {
  demo = await startDemoSite({contacts: 300});
});
afterAll(() => demo.close());
beforeEach(() => {
  // Expected values such as the 300 contacts, or the contact with id 9, hold only while the data
  // is as it was at the start.
  demo.reset();
  staff = connect(demo);
});

/**
 * Both helpers need `values` to be an array, so they work only on replies in list form, not on
 * those keyed by id.
 */
const names = (body: Record<string, any>) => body.values.map((row: any) => row.display_name);
const ids = (body: Record<string, any>) => body.values.map((row: any) => row.id);

describe('reading', () => {
  const sorted = {return: 'display_name', options: {sort: 'display_name ASC'}};

  test('pages follow each other without gaps, with 25 rows by default', async () => {
    // A limit of 0 lifts the limit, which gives the full order to compare the pages with.
    const all = names(await staff.get('Contact', {...sorted, options: {sort: 'display_name ASC', limit: 0}}));
    const page = (offset: number) =>
      staff.get('Contact', {...sorted, options: {sort: 'display_name ASC', limit: 20, offset}}).then(names);

    expect(all.length).toBe(300);
    // Offsets 0 and 20 with 20 rows each must give exactly the first 40 names. A row skipped or
    // repeated at the border would break the equality.
    expect([...(await page(0)), ...(await page(20))]).toEqual(all.slice(0, 40));
    expect(names(await staff.get('Contact', sorted))).toEqual(all.slice(0, 25));
  });

  test('empty fields of a search form are ignored', async () => {
    // If the empty text or the empty lists counted as conditions, hardly a contact could match.
    // The name is in capitals and cut short to show that case is ignored and part of a name is
    // enough.
    const search = {display_name: 'WHITAK', contact_type: '', tag: [], group: []};
    const found = names(await staff.get('Contact', {...search, return: 'display_name'}));
    // Needed beside the next check, because `every` is also true of an empty list.
    expect(found).toContain('Imogen Whitaker');
    expect(found.every((name: string) => /whitak/i.test(name))).toBe(true);
  });

  // Ids come back as texts, whether they were asked for as texts or numbers. BETWEEN includes both
  // ends. Compared as texts, '10' would also be below '3', so the third case fails unless the
  // values are compared as numbers. In the last case `is_active` is no field of a contact and must
  // be dropped instead of emptying the result.
  test.each([
    ['a list', {contact_id: {IN: ['2', 3]}}, ['2', '3']],
    ['a range', {contact_id: {BETWEEN: [9, 11]}}, ['9', '10', '11']],
    ['numbers, even if sent as texts', {contact_id: {'<=': '3'}}, ['1', '2', '3']],
    ['a pattern', {last_name: {LIKE: 'Whit%'}, contact_id: {'<': 8}}, ['2']],
    ['known fields only', {is_active: 1, contact_id: {IN: [2]}}, ['2']],
  ])('filters by %s', async (_, filter, expected) => {
    expect(ids(await staff.get('Contact', {...filter, return: 'id'}))).toEqual(expected);
  });

  test('conditions joined by OR are combined with the other conditions', async () => {
    const past = {start_date: {'<': '2000-01-01'}, end_date: {'>=': '2000-01-01'}};
    const count = async (params: object) =>
      (await staff.get('Event', {...params, options: {limit: 0, ...params}})).count;
    // No event meets both conditions at once, so whatever the next request finds is due to the OR.
    expect(await count(past)).toBe(0);
    // `is_public` isn't named in `or`, so it must still hold for each event found.
    const joined = await staff.get('Event', {...past, is_public: 0, options: {or: ['start_date', 'end_date']}});
    expect(joined.values.map((row: any) => row.title)).toEqual(['Annual meeting']);
  });

  test('options are found by name, and dates with or without separators', async () => {
    const meetings = await staff.get('Activity', {
      activity_type_id: {IN: ['Meeting']},
      return: 'activity_type_id.label',
    });
    // The set folds equal labels into one. It also fails if no meeting is found, since an empty
    // set differs from the expected one.
    expect(new Set(meetings.values.map((row: any) => row['activity_type_id.label']))).toEqual(new Set(['Meeting']));
    const [first] = (await staff.get('Event', {options: {limit: 1}})).values;
    // Removing all but the digits turns a time like 2027-03-01 10:00:00 into 20270301100000, which
    // must find the same event.
    expect(ids(await staff.get('Event', {start_date: first.start_date.replace(/\D/g, '')}))).toEqual([first.id]);
  });

  test('chained requests are answered inside each row', async () => {
    // The second entity doesn't exist. Its error has to stay under its own key and leave the
    // contact and the e-mails intact.
    const chained = {'api.Email.get': {return: 'email, is_primary'}, 'api.Nonsense.get': {}};
    const body = await staff.get('Contact', {id: staff.contactId, return: 'gender,country', ...chained}, 'getsingle');
    // `getsingle` returns the row itself, without `values` around it. `contact_id` is there
    // although `return` doesn't ask for it.
    expect(body).toMatchObject({gender: 'Female', country: 'United Kingdom', contact_id: staff.contactId});
    expect(body['api.Email.get'].values).toEqual([expect.objectContaining({email: 'staff@riverbend.example.org'})]);
    expect(body['api.Nonsense.get'].is_error).toBe(1);
  });

  test('without `sequential` the rows are keyed by id', async () => {
    const body = await staff.get('LocationType', {sequential: 0, name: 'Home'});
    // The key is the id of the location type. A list would have the key '0' here.
    expect(Object.keys(body.values)).toEqual(['1']);
  });
});

describe('writing', () => {
  // Returns a list rather than the first match, so that having no primary address, or two, fails
  // the test as well.
  const primaries = async () => {
    const {values} = await staff.get('Email', {contact_id: staff.contactId});
    return values.filter((row: any) => row.is_primary === '1').map((row: any) => row.email);
  };

  test('a new contact gets its names and takes options by name', async () => {
    const fields = {
      contact_type: 'Individual',
      first_name: 'Ada',
      last_name: 'Núñez',
      gender_id: 'Female',
      employer_id: 1,
    };
    const created = await staff.post('Contact', {...fields, storeContact: true});
    // This reply is keyed by id, so its only key is the id of the new contact.
    const [id] = Object.keys(created.values);
    const read = await staff.get(
      'Contact',
      {id, return: 'display_name,sort_name,gender,current_employer'},
      'getsingle',
    );
    expect(read).toMatchObject({
      display_name: 'Ada Núñez',
      sort_name: 'Núñez, Ada',
      gender: 'Female',
      current_employer: 'Riverbend Neighbours',
    });
    // Sending `employer_id` must also have created an active relationship from the person (a) to
    // the employer (b).
    const jobs = await staff.get('Relationship', {contact_id_a: id, contact_id_b: 1, is_active: 1});
    expect(jobs.total_count).toBe(1);
  });

  test('a contact always has one primary e-mail, whatever is added, chosen or deleted', async () => {
    // Four steps, each building on the one before: an added address doesn't take over, a chosen
    // one replaces the former, a changed one stays primary though `is_primary` isn't sent again,
    // and deleting it hands the role back to the remaining address.
    const {values} = await staff.post('Email', {contact_id: staff.contactId, email: 'new@x.example', sequential: 1});
    expect(await primaries()).toEqual(['staff@riverbend.example.org']);
    await staff.post('Email', {id: values[0].id, is_primary: 1});
    expect(await primaries()).toEqual(['new@x.example']);
    await staff.post('Email', {id: values[0].id, email: 'newer@x.example'});
    expect(await primaries()).toEqual(['newer@x.example']);
    await staff.post('Email', {id: values[0].id}, 'delete');
    expect(await primaries()).toEqual(['staff@riverbend.example.org']);
  });

  test('an activity belongs to the user who creates it, and can be changed by its `activity_id`', async () => {
    // An empty `activity_id` has to count as absent, so that the request creates an activity
    // instead of looking for one to change.
    const fields = {activity_id: '', activity_type_id: 'Meeting', activity_date_time: '20270301100000', case_id: ''};
    const [{id}] = (await staff.post('Activity', {...fields, subject: 'Tea', sequential: 1})).values;
    await staff.post('Activity', {activity_id: id, subject: 'Tea and cake'});
    // The time and the author weren't part of the second request: the change must keep the first,
    // and the author comes from the user who created the activity.
    expect(await staff.get('Activity', {id}, 'getsingle')).toMatchObject({
      subject: 'Tea and cake',
      activity_date_time: '2027-03-01 10:00:00',
      source_contact_id: staff.contactId,
    });
  });

  test('a deleted contact is left out of lists', async () => {
    await staff.post('Contact', {id: 9}, 'delete');
    expect((await staff.get('Contact', {id: 9})).count).toBe(0);
    expect((await staff.get('Contact', {id: 9}, 'getsingle')).error_message).toBe('Expected one Contact but found 0');
  });

  // The codes differ by a single character: `not-found` stands for an unknown entity, `not_found`
  // for a missing record. `constructor` is a property that plain objects inherit, so looking it up
  // by a bare index would find something.
  test.each([
    [
      'an unknown option',
      'Contact',
      {contact_type: 'Individual', first_name: 'A', gender_id: 'Purple'},
      'invalid_option',
    ],
    ['a missing field', 'Email', {contact_id: 2}, 'mandatory_missing'],
    ['a contact without a name', 'Contact', {contact_type: 'Individual'}, 'mandatory_missing'],
    ['an entity the site does not have', 'constructor', {id: 1}, 'not-found'],
    ['a record that does not exist', 'Contact', {id: 99999, first_name: 'A'}, 'not_found'],
  ])('%s is refused', async (_, entity, fields, code) => {
    expect(await staff.post(entity, fields)).toMatchObject({is_error: 1, error_code: code});
  });

  test('an uploaded picture is served from the address in the record', async () => {
    const form = new FormData();
    form.append('image_file', new Blob([new Uint8Array([1, 2, 3])], {type: 'image/png'}), 'me.png');
    form.append('method', 'UploadPic');
    await staff.post('FernhopContact', {contact_id: staff.contactId}, 'create', form);
    const {image_URL} = await staff.get('Contact', {id: staff.contactId, return: 'image_URL'}, 'getsingle');
    // The record holds the address with `&` written as `&amp;`, which must be undone before it can
    // be fetched.
    const picture = await fetch(image_URL.replaceAll('&amp;', '&'));
    expect([...new Uint8Array(await picture.arrayBuffer())]).toEqual([1, 2, 3]);
  });
});

describe('permissions', () => {
  test('a member can read and change only their own records', async () => {
    const member = connect(demo, 'member');
    // Of the 300 contacts only the member's own may appear, without an error for the others.
    expect(ids(await member.get('Contact', {return: 'can_edit'}))).toEqual([member.contactId]);
    expect((await member.post('Contact', {id: 2, job_title: 'Boss'})).error_code).toBe('unauthorized');
    expect((await member.post('Email', {contact_id: 2, email: 'a@b.example'})).error_code).toBe('unauthorized');
    expect((await member.post('Country', {name: 'Atlantis'})).error_code).toBe('unauthorized');
    // The same field was refused for contact 2 above, so it is the record that decides, not the
    // field.
    expect((await member.post('Contact', {id: member.contactId, job_title: 'Baker'})).is_error).toBe(0);
  });

  test('a user without access can read their permissions, and nothing else', async () => {
    const outsider = connect(demo, 'outsider');
    const [permission] = (await outsider.get('FernhopPermission')).values;
    expect(permission.access.accessQuillery).toBe('0');
    expect((await outsider.get('Contact')).is_error).toBe(1);
  });

  test('a revoked key is reported as such', async () => {
    // The client was connected before this and goes on sending the key it was given.
    demo.site.revokeKeys('staff');
    expect((await staff.get('Contact')).error_message).toBe('ERROR: No CMS user associated with given api-key');
  });
});
