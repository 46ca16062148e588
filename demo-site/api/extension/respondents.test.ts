/*
 * Follows one interviewer through a survey: reserving contacts, releasing two, marking one as GOTV
 * and signing for another. The steps build on each other, and the final counts depend on all of
 * them.
 */
import {startDemoSite, type DemoSite} from '../../server';
import {connect, type Client} from '../../testClient';

let demo: DemoSite;
let staff: Client;

beforeAll(async () => {
  demo = await startDemoSite({contacts: 60});
  staff = connect(demo);
});
afterAll(() => demo.close());

const Respondent = 'FernhopSurveyRespondent';

test('an interviewer reserves contacts up to the limit, interviews some and releases others', async () => {
  const survey_id = demo.site.tables.where('Survey', 'title', 'How Riverbend gets about')[0].id;
  const own = {survey_id, interviewer_id: staff.contactId};
  const rows = async (params = {}) =>
    (await staff.get(Respondent, {limit: 0, ...own, ...params})).values as Record<string, string>[];
  const statuses = async () => (await rows()).map(({survey_status}) => survey_status).sort();
  // The API takes the contacts as one comma-separated text.
  const change = (action: string, ids: unknown[]) =>
    staff.post(Respondent, {...own, contact_ids: ids.join(',')}, action);
  const reserved = await rows({survey_status: 'Reserved'});
  expect(reserved.length).toBe(5);

  const free: Record<string, string>[] = (await staff.get(Respondent, {survey_id, limit: 0}, 'get_to_reserve')).values;
  const ids = free.map(({contact_id}) => contact_id);
  // The interviewer already has nine contacts: four more exceed the limit, three do not.
  expect((await change('reserve', ids.slice(0, 4))).error_code).toBe('too_much_contacts_per_interviewer');
  await change('reserve', ids.slice(0, 3));
  await change('release', [reserved[0].contact_id, reserved[1].contact_id]);
  await change('gotv', [reserved[2].contact_id]);
  const answers = {custom_201: 'Old Road', custom_205: '1', custom_208: ['1']};
  await staff.post(
    'FernhopSurvey',
    {survey_id, contact_id: ids[0], values: answers, note: '', result: 'undecided'},
    'sign',
  );

  // Sorted by name, so the groups come in this order. Of 5 + 3 reserved contacts, two were
  // released, one became GOTV and one was interviewed, which leaves 4.
  expect(await statuses()).toEqual([
    ...Array(2).fill('GOTV'),
    ...Array(4).fill('Interviewed'),
    ...Array(4).fill('Reserved'),
  ]);
  // The result was sent as 'undecided' and comes back as its label.
  expect((await rows()).find(({contact_id}) => contact_id === ids[0])?.result).toBe('Undecided');
  // An interviewer_id of 0 lifts the filter, so other interviewers' contacts count too.
  expect((await rows({interviewer_id: '0'})).length).toBe(13);
});
