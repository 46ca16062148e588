import type {TrackedAction} from '#/core/store/requestActions';
import activities, {Actions as ActivitiesActions} from '#/modules/activities';
import auth from '#/modules/auth';
import calendar from '#/modules/calendar';
import globalModule from '#/modules/global';
import {setUpTestSite, type TestApp} from '#/testing/setUpTestSite';

import cases, {Actions} from '.';

const site = setUpTestSite([globalModule, auth, activities, calendar, cases]);

const start = (extVersion = '5.0') =>
  site.startApp({stored: {'global-data': {system: {ext_version: extVersion}, serverTimeZoneUTCOffset: 2}}});

const ended = ({until}: TestApp, {requestKey}: TrackedAction, status = 'success') =>
  until(({global}) => global.requestStatus[requestKey] === status);

beforeEach(() => {
  site.answer('*', {values: []});
});

const rows = (from: number, count: number) =>
  Array.from({length: count}, (_, i) => ({id: String(from + i), subject: `Case ${from + i}`}));

test("the user's own cases and everybody's load in parallel, each with its own filter", async () => {
  const app = await start();
  const filter = {types: [], status: ['1'], term: 'old roof', dateFilter: {startDate: 0, endDate: 0}};
  app.dispatch(Actions.applyFilter(filter, true));
  site.answer('Case.get', {values: rows(1, 20)});
  site.answer('Case.get', {values: rows(11, 3)});
  app.dispatch(Actions.fetchCasesPageRequest(true));
  app.dispatch(Actions.fetchCasesPageRequest(true, true));
  await app.until(({cases: {casesIds}}) => casesIds.my && casesIds.all);

  const [own, all] = site.requestsOf('Case.get');
  expect(own).toMatchObject({is_deleted: 0, contact_id: 7, options: {sort: 'start_date ASC'}});
  expect(own).not.toHaveProperty('status_id');
  expect(all).toMatchObject({
    contact_id: {'IS NOT NULL': 1},
    status_id: {IN: ['1']},
    subject: {LIKE: '%old%roof%'},
  });
  expect(app.getState().cases.casesLastPageLoaded).toEqual({my: false, all: true});
});

test('a case keeps its details when a list is fetched, and follows changes of its activities', async () => {
  const app = await start();
  site.answer('Case.getsingle', {id: '5', subject: 'Roof', details: 'Leaks', contact_id: {1: '20'}, activities: ['8']});
  site.answer('Activity.get', {values: [{id: '8'}]});
  site.answer('FernhopCaseRole.get', {values: [{contact_id: '20', relation: 'Client'}]});
  app.dispatch(Actions.fetchOneRequest('5'));
  await ended(app, Actions.fetchOneRequest('5'));
  // Sites leave out empty fields, such as a subject that was removed.
  site.answer('Case.get', {values: [{id: '5', 'status_id.label': 'Urgent'}]});
  app.dispatch(Actions.fetchCasesPageRequest(true));
  await app.until(({cases: {casesIds}}) => casesIds.my);
  const done = {id: '8', 'status_id.label': 'Completed', source_record_type: 'case', source_record_id: '5'};
  app.dispatch(ActivitiesActions.fetchOneSuccess(done, null));

  expect(site.requestsOf('FernhopCaseRole.get')).toEqual([{sequential: 1, case_id: '5', contact_id: '20'}]);
  expect(app.getState().cases.casesById['5']).toMatchObject({
    subject: '',
    'status_id.label': 'Urgent',
    details: 'Leaks',
    relatedActivities: [{id: '8', 'status_id.label': 'Completed'}],
    participants: [{relation: 'Client'}],
  });
});

test('an older extension is not asked for the roles', async () => {
  const app = await start('1.9');
  site.answer('Case.getsingle', {id: '5'});
  app.dispatch(Actions.fetchOneRequest('5'));
  await ended(app, Actions.fetchOneRequest('5'));
  expect(site.requestsOf('FernhopCaseRole.get')).toEqual([]);
  expect(app.getState().cases.casesById['5']).toMatchObject({relatedActivities: null, participants: []});
});

test('a part of a case that the site refuses stays as it was, and the others are updated', async () => {
  const app = await start();
  site.answer('Case.getsingle', {id: '5', subject: 'Roof', activities: ['8']});
  site.answer('Case.getsingle', {id: '5', subject: 'New roof', activities: ['8']});
  site.answer('Activity.get', {values: [{id: '8', subject: 'First talk'}]});
  site.answer('FernhopCaseRole.get', {values: [{relation: 'Client'}]});
  site.answer('FernhopCaseRole.get', {is_error: 1, error_message: 'Not for you'});
  app.dispatch(Actions.fetchOneRequest('5'));
  await ended(app, Actions.fetchOneRequest('5'));
  app.dispatch(Actions.fetchOneRequest('5'));
  await ended(app, Actions.fetchOneRequest('5'));
  expect(app.getState().cases.casesById['5']).toMatchObject({
    subject: 'New roof',
    relatedActivities: [{subject: 'First talk'}],
    participants: [{relation: 'Client'}],
  });
});

test('a case archived by somebody else leaves the lists when its page is opened', async () => {
  const app = await start();
  site.answer('Case.get', {values: rows(5, 2)});
  site.answer('Case.getsingle', {is_error: 1, error_message: 'Expected one Case but found 0'});
  site.answer('Case.get', {values: []});
  app.dispatch(Actions.fetchCasesPageRequest(true));
  await app.until(({cases: {casesIds}}) => casesIds.my);
  app.dispatch(Actions.fetchOneRequest('5'));
  await ended(app, Actions.fetchOneRequest('5'), 'failed');
  expect(app.getState().cases.casesIds.my).toEqual(['6']);
  expect(site.requestsOf('Case.get')[1]).toMatchObject({id: '5', is_deleted: '0'});
});

test('a change sends only changed fields, and follows the new id that a new client gives the case', async () => {
  const app = await start();
  site.answer('FernhopCase.create', {updated_case_id: '6'});
  site.answer('FernhopCase.create', {});
  const change = {
    caseId: '5',
    formId: 'form',
    contactId: '20',
    reasignContactId: '21',
    subject: 'Roof',
    date: Date.parse('2026-05-10T22:30Z'),
  };
  app.dispatch(Actions.updateCaseRequest(change));
  await ended(app, Actions.updateCaseRequest(change));

  expect(site.requestsOf('FernhopCase.create')).toEqual([
    {
      ...{case_id: '5', contact_id: '20', reassign_contact_id: '21', subject: 'Roof'},
      start_date: '2026-05-11 00:30:00',
    },
  ]);
  expect(app.getState().cases.updatedCaseId).toBe('6');
  await app.until(() => site.requestsOf('Case.getsingle').some(({id}) => id === '6'));

  const other = Actions.updateCaseRequest({...change, caseId: '8', formId: 'other form'});
  app.dispatch(other);
  await ended(app, other);
  expect(app.getState().cases.updatedCaseId).toBeNull();
});

test('no time zone changes the chosen days on a site that stores no times', async () => {
  const app = await start();
  site.answer('Case.get', {values: [{id: '5', start_date: '2026-05-10'}]});
  app.dispatch(Actions.fetchCasesPageRequest(true));
  await app.until(({cases: {casesIds}}) => casesIds.my);
  const [startDate, endDate] = ['2026-05-10', '2026-05-12'].map(Date.parse);
  app.dispatch(Actions.applyFilter({types: [], status: [], term: '', dateFilter: {startDate, endDate}}));
  app.dispatch(Actions.fetchCasesPageRequest(true));
  const creation = Actions.updateCaseRequest({formId: 'form', contactId: '20', date: Date.parse('2026-05-10T22:30Z')});
  app.dispatch(creation);
  await ended(app, creation);
  expect(site.requestsOf('Case.get')[1].start_date).toEqual({BETWEEN: ['2026-05-10 00:00:00', '2026-05-12 23:59:59']});
  expect(site.requestsOf('FernhopCase.create')[0].start_date).toBe('2026-05-10 22:30:00');
});

test('a change, and only that, is shown at once, even if the site is slow to return it', async () => {
  site.answer('Case.getsingle', {id: '5', subject: 'Roof', short_description: 'Leaks', duration: '30'});
  site.answerLate('Case.getsingle', {id: '5'});
  site.answer('FernhopCase.create', {updated_case_id: '5'});
  const app = await start();
  app.dispatch(Actions.fetchOneRequest('5'));
  await ended(app, Actions.fetchOneRequest('5'));
  const change = Actions.updateCaseRequest({caseId: '5', formId: 'form', duration: '45', details: ''});
  app.dispatch(change);
  await ended(app, change);
  expect(app.getState().cases.casesById['5']).toMatchObject({
    ...{subject: 'Roof', details: '', short_description: '', duration: '45'},
  });
});

test.each([
  ['created', Actions.updateCaseRequest({formId: 'form', contactId: '20', subject: 'Roof'})],
  ['archived', Actions.deleteOneRequest('5')],
])('calendar and activities are fetched again after a case was %s', async (_, write) => {
  const app = await site.startApp({
    stored: {
      'activities-data': {activityIds: ['3']},
      'calendar-data': {requestedTimestampsByContactId: {7: {min: 0, max: 1}}},
    },
  });
  app.dispatch(write);
  await app.until(() => site.requestsOf('FernhopCalendar.get').length && site.requestsOf('Activity.get').length);
});

describe('a role given to somebody else', () => {
  const change = {caseId: '5', clientId: '20', contactId: '30', replacedRelationId: '9'};

  test.each([
    ['7', '20', '30'],
    ['7_a_b', '20', '30'],
    ['7_b_a', '30', '20'],
  ])('connects client and holder in the direction of its id %s', async (roleId, contact_id_a, contact_id_b) => {
    const app = await start();
    app.dispatch(Actions.assignCaseRole({...change, roleId}));
    await ended(app, Actions.deleteCaseRole('', '5'));
    expect(site.requestsOf('Relationship.create')).toEqual([
      {contact_id_a, contact_id_b, relationship_type_id: '7', case_id: '5'},
    ]);
    expect(site.requestsOf('Relationship.delete')).toEqual([{id: '9'}]);
  });

  test('is removed from its old holder, even if another role is removed meanwhile', async () => {
    const app = await start();
    app.dispatch(Actions.assignCaseRole({...change, roleId: '7'}));
    app.dispatch(Actions.deleteCaseRole('11', '5'));
    await app.until(() => site.requestsOf('Relationship.delete').length === 2);
    expect(site.requestsOf('Relationship.delete')).toEqual([{id: '9'}, {id: '11'}]);
  });

  test.each([
    ['the response to the new assignment is lost', {breaks: 'half'} as const],
    ['an earlier try has already assigned the role', {}],
  ])('is also removed from its old holder when %s', async (_, options) => {
    const app = await start();
    site.answer('Relationship.create', {is_error: 1, error_message: 'Duplicate Relationship'}, options);
    site.answer('Relationship.get', {values: [{id: '902'}]});
    app.dispatch(Actions.assignCaseRole({...change, roleId: '7'}));
    await ended(app, Actions.assignCaseRole({...change, roleId: '7'}));
    expect(site.requestsOf('Relationship.delete')).toHaveLength(1);
    expect(app.reported).toEqual([]);
  });

  test('stays with its old holder if the site refuses, and the case is fetched again', async () => {
    const app = await start();
    site.answer('Relationship.create', {is_error: 1, error_message: 'No'});
    app.dispatch(Actions.assignCaseRole({...change, roleId: '7'}));
    await ended(app, Actions.deleteCaseRole('', '5'), 'failed');
    expect(site.requestsOf('Relationship.delete')).toEqual([]);
    await app.until(() => site.requestsOf('Case.getsingle').length);
  });
});
