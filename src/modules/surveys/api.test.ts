import {RestApi} from '#/core/api/RestApi';
import {setupConfig} from '#/core/config/setupConfig';
import {startTestServer, type TestServer} from '#/testing/startTestServer';

import {SurveysApi} from './api';
import {surveysConfig} from './config';

let site: TestServer;
let api: SurveysApi;

beforeAll(async () => {
  setupConfig({modules: {surveys: surveysConfig}});
  site = await startTestServer();
  site.answer('*', {values: []});
  api = new SurveysApi(new RestApi({server: site.url}, () => {}));
});
afterAll(() => site.close());

const lastRequest = () => JSON.stringify(site.requests.at(-1)?.json);

test.each([
  ['all types except petitions', [], '{"!=":"Petition"}'],
  ['the chosen types', ['31'], '{"IN":["31"]}'],
])('requests surveys of %s', async (_, activity_type_id, types) => {
  await api.getSurveysList({title: 'roof', activity_type_id});
  expect(lastRequest()).toBe(
    `{"sequential":1,"limit":0,"title":{"LIKE":"roof"},"activity_type_id":${types},"is_active":1}`,
  );
});

const filter = {display_name: '', contact_type: '', group: [], street_address: '', city: 'Leeds'};

test.each([
  [['GOTV' as const], '"GOTV"'],
  [['Reserved' as const, 'GOTV' as const], '["Reserved","GOTV"]'],
  [[], '[]'],
])('requests respondents with the statuses %j', async (survey_status, sent) => {
  await api.getSurveyRespondents(5, '', {...filter, survey_status});
  expect(lastRequest()).toBe(
    '{"sequential":1,"limit":0,"survey_id":5,"interviewer_id":"","display_name":"","contact_type":"","group":[],' +
      `"street_address":"","city":"Leeds","survey_status":${sent}}`,
  );
});
