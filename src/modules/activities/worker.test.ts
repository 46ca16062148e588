import {followRequest} from '#/core/store/followRequest';
import {GlobalActionTypes} from '#/core/store/globalActions';
import {DateUtils} from '#/core/utils/DateUtils';
import auth from '#/modules/auth';
import contacts from '#/modules/contacts';
import globalModule, {Actions as GlobalActions} from '#/modules/global';
import {setUpTestSite, type TestApp} from '#/testing/setUpTestSite';

import {EMPTY_FILTER, Selectors} from './slice';
import type {ActivitySaveParams} from './types';

import activities, {Actions} from '.';

jest.mock('#/core/navigation/NavigationService', () => ({NavigationService: {}}));

const site = setUpTestSite([globalModule, auth, contacts, activities]);

const USER = '7';
const CALENDAR = 'QUIL/CALENDAR/FETCH_SNAPSHOT';

const rows = (from: number, count: number) =>
  Array.from({length: count}, (_, i) => ({id: String(from + i), subject: `Activity ${from + i}`, status_id: '1'}));

/** A response for one activity, which must include the requested attachments. */
const single = (fields: object) => ({'api.Attachment.get': {is_error: 0, values: []}, ...fields});

const start = async () => {
  const app = await site.startApp({userId: USER});
  app.dispatch(GlobalActions.fetchTimezoneUtcOffsetSuccess(0));
  DateUtils.setServerOffset(0);
  return app;
};

const refreshed = ({actions}: TestApp) =>
  actions.filter(({type}) => type === CALENDAR).map(({contactId}) => contactId ?? 'the user');

const fetchPage = async (app: TestApp, reset = false) => {
  app.dispatch(Actions.fetchActivitiesPageRequest(reset));
  await app.until((state) => !state.activities.fetchActivitiesPageInProgress);
};

beforeEach(() => {
  site.answer('*', {values: []});
  site.answer('OptionValue.get', {values: [{id: '1', label: 'Option', name: 'Option', value: '1'}]});
});

describe('the list', () => {
  test('loads page by page, and is refreshed with one row more than it has', async () => {
    site.answer('Activity.get', {values: rows(1, 20)});
    site.answer('Activity.get', {values: rows(21, 3)});
    site.answer('Activity.get', {values: rows(1, 22)});
    const app = await start();
    await fetchPage(app);
    await app.until((state) => '1' in state.activities.activityStatuses);
    await fetchPage(app);
    app.dispatch({type: GlobalActionTypes.ON_APP_FG, appLaunch: false} as {type: string});
    await app.until((state) => state.activities.activityIds.length === 22);

    const always = {
      is_deleted: 0,
      is_current_revision: 1,
      is_test: 0,
      contact_id: USER,
      status_id: {'NOT IN': ['2', '3']},
    };
    const sort = 'activity_date_time DESC';
    expect(site.requestsOf('Activity.get')).toMatchObject([
      {...always, options: {limit: 20, sort}},
      {...always, options: {limit: 20, offset: 20, sort}},
      {...always, options: {limit: 24, sort}},
    ]);
    expect(app.getState().activities.activitiesLastPageLoaded).toBe(true);
    // The second page has no unknown options, so they are only fetched once.
    expect(site.requestsOf('OptionValue.get')).toHaveLength(1);
  });

  test('shows changes after a refresh, and keeps fields that the refresh lacks', async () => {
    const [first] = rows(1, 1);
    site.reset();
    site.answer('*', {values: []});
    const option = (value: string, name: string) => ({id: value, value, name, label: `The ${name}`});
    site.answer('OptionValue.get', {values: [option('1', 'Scheduled'), option('4', 'Left Message')]});
    site.answer('Activity.get', {
      values: [{...first, details: 'Long', status: 'The Scheduled', 'status_id.name': 'Scheduled'}],
    });
    // Sites leave out empty fields, such as a subject that was removed.
    site.answer('Activity.get', {values: [{id: '1', status_id: '4'}]});
    const app = await start();
    await fetchPage(app);
    app.dispatch(Actions.fetchActivitiesSnapshotRequest());
    await app.until((state) => state.activities.activitiesById['1'].status_id === '4');
    expect(app.getState().activities.activitiesById['1']).toMatchObject({
      subject: '',
      details: 'Long',
      status: 'The Left Message',
      'status_id.name': 'Left Message',
    });
  });

  test('and its activities are shown even if the site refuses everything else', async () => {
    site.reset();
    site.answer('*', {is_error: 1, error_message: 'Not for you'});
    site.answer('Activity.get', {values: rows(1, 2)});
    site.answer('Activity.getsingle', single({id: '1', subject: 'Alone'}));
    const app = await start();
    await fetchPage(app);
    const read = Actions.fetchOneRequest('1');
    app.dispatch(read);
    await app.until(() => app.statusOf(read.requestKey) === 'success');
    expect(app.getState().activities).toMatchObject({
      activityIds: ['1', '2'],
      activitiesPageFailed: false,
      activitiesById: {1: {subject: 'Alone'}},
    });
  });

  test('keeps the details of an open activity that its rows lack', async () => {
    site.answer('Activity.getsingle', single({id: '1', source_record_id: '31', source_record_type: 'event'}));
    site.answer('Participant.getsingle', {event_title: 'Summer fair'});
    site.answer('Activity.get', {values: rows(1, 2)});
    const app = await start();
    app.dispatch(Actions.fetchOneRequest('1'));
    await app.until((state) => state.activities.activitiesById['1']);
    await fetchPage(app, true);
    expect(app.getState().activities.activitiesById['1']).toMatchObject({
      subject: 'Activity 1',
      relatedEvent: {event_title: 'Summer fair'},
      'api.Attachment.get': {},
    });
  });

  test('contains only what its pages bring, not other activities that were opened', async () => {
    site.answer('Activity.getsingle', single({id: '99', subject: 'Of others', status_id: '1'}));
    site.answer('Activity.get', {values: rows(1, 20)});
    const app = await start();
    app.dispatch(Actions.fetchOneRequest('99'));
    await app.until(() => app.statusOf(Actions.fetchOneRequest('99').requestKey) === 'success');
    expect(app.getState().activities.activityIds).toEqual([]);
    await fetchPage(app);
    expect(site.requestsOf('Activity.get')[0].options.offset).toBeUndefined();
  });

  test('is restored at the start, together with the hundred activities opened last', async () => {
    const stored = {activityIds: ['2'], activitiesById: {1: {id: '1', subject: 'Done'}, 2: {id: '2'}}};
    const first = await site.startApp({stored: {'activities-data': stored}});
    // Opened from the highest id to the lowest, so that the order of the ids isn't mistaken for that of opening.
    for (let id = 300; id >= 200; id--) first.dispatch(Actions.fetchOneSuccess({id: String(id)}, null));
    const next = await site.startApp({stored: {'activities-data': Selectors.rehydration(first.getState())}});
    const kept = Object.keys(next.getState().activities.activitiesById);
    expect([kept[0], kept[1], kept.at(-1), kept.length]).toEqual(['2', '200', '299', 101]);
  });

  test.each([
    ['leaves the list', EMPTY_FILTER, ['2']],
    ['stays in the list if completed ones are shown', {...EMPTY_FILTER, statusActive: false}, ['1', '2']],
  ])('an activity that turns out to be completed %s', async (_, filter, expected) => {
    site.answer('Activity.get', {values: rows(1, 2)});
    site.answer('Activity.getsingle', single({id: '1', status_id: '2', 'status_id.label': 'Completed'}));
    const app = await start();
    app.dispatch(Actions.applyFilter(filter));
    await fetchPage(app, true);
    app.dispatch(Actions.fetchOneRequest('1'));
    await app.until(({activities: state}) => state.activitiesById['1'].status === 'Completed');
    expect(app.getState().activities.activityIds).toEqual(expected);
  });
});

describe('an activity', () => {
  test('has its people, files and event, and is shown even if the event is gone', async () => {
    const activity = {
      id: '5',
      status_id: '1',
      source_contact_id: '7',
      assignee_contact_id: ['7', '8'],
      target_contact_id: ['9'],
      source_record_id: '31',
      source_record_type: 'event',
    };
    site.answer('Activity.getsingle', single(activity));
    site.answer('Participant.getsingle', {event_id: '3', event_title: 'Summer fair'});
    site.answer('Participant.getsingle', {is_error: 1, error_message: 'Expected one Participant but found 0'});
    const app = await start();
    const read = async () => {
      app.dispatch(Actions.fetchOneRequest('5'));
      await app.until(() => app.statusOf(Actions.fetchOneRequest('5').requestKey) === 'inprogress');
      await app.until(() => app.statusOf(Actions.fetchOneRequest('5').requestKey) === 'success');
      return app.getState().activities.activitiesById['5'].relatedEvent;
    };
    expect(await read()).toMatchObject({event_title: 'Summer fair'});
    expect(await read()).toBeNull();
    expect(site.requestsOf('Activity.getsingle')[0]).toMatchObject({
      id: '5',
      'api.Attachment.get': {entity_table: 'quillery_activity', entity_id: '5'},
    });
    expect(site.requestsOf('Contact.get')[0].contact_id).toEqual({IN: ['7', '8', '9']});
  });

  test('whose people were lost can be edited, but its page offers to try again, even if its event is hidden', async () => {
    const event = {source_record_id: '3', source_record_type: 'event'};
    site.answer('Activity.getsingle', single({id: '5', assignee_contact_id: ['8'], ...event}));
    site.answer('Participant.getsingle', {is_error: 1, error_message: 'Not for you'});
    site.answer('Contact.get', '', {status: 500});
    const app = await start();
    const read = Actions.fetchOneRequest('5');
    const onEnd = jest.fn();
    followRequest(app.store, read, onEnd);
    await app.until(() => app.statusOf(read.requestKey) === 'failed');
    expect(app.getState().activities.activitiesById).toHaveProperty('5');
    expect(onEnd.mock.calls[0][0]).toBe('success');
  });

  test.each([
    ['that somebody else has deleted leaves the list', [], ['6']],
    ["that exists but couldn't be fetched stays in the list", [{id: '5'}], ['5', '6']],
  ])('%s', async (_, found, left) => {
    site.answer('Activity.get', {values: rows(5, 2)});
    site.answer('Activity.getsingle', {is_error: 1, error_message: 'Not found'});
    site.answer('Activity.get', {values: found});
    const app = await start();
    await fetchPage(app);
    app.dispatch(Actions.fetchOneRequest('5'));
    await app.until(() => app.statusOf(Actions.fetchOneRequest('5').requestKey) === 'failed');
    expect(app.getState().global.requestError[Actions.fetchOneRequest('5').requestKey]).toMatchObject({
      message: 'Not found',
    });
    expect(app.getState().activities.activityIds).toEqual(left);
  });

  test('without an id counts as a failed request, since its form would wait for ever', async () => {
    site.answer('Activity.getsingle', single({subject: 'Call Ann'}));
    const app = await start();
    const read = Actions.fetchOneRequest('5');
    app.dispatch(read);
    await app.until(() => app.statusOf(read.requestKey) === 'failed');
    expect(app.getState().activities.activitiesById).toEqual({});
  });
});

const params: ActivitySaveParams = {
  activityId: '',
  formId: 'form',
  caseId: '',
  contactId: USER,
  assigneeContacts: ['7'],
  targetContacts: ['9'],
  statusId: 'Scheduled',
  typeId: 'Meeting',
  priorityId: 'Normal',
  subject: 'Plan the fair',
  details: 'Who brings what?',
  duration: '90',
  date: Date.UTC(2027, 4, 3, 10),
};

describe('a save', () => {
  const save = async (app: TestApp, ...request: Parameters<typeof Actions.updateActivityRequest>) => {
    const action = Actions.updateActivityRequest(...request);
    app.dispatch(action);
    await app.until(() => app.statusOf(action.requestKey) !== 'inprogress');
    return app.statusOf(action.requestKey);
  };

  test('sends the form, and refreshes the list and the calendar', async () => {
    site.answer('Activity.create', {values: {57: {id: '57'}}});
    const app = await start();
    await fetchPage(app);
    expect(await save(app, params)).toBe('success');
    expect(site.requestsOf('Activity.create')).toEqual([
      {
        case_id: '',
        activity_id: '',
        source_contact_id: USER,
        assignee_contact_id: ['7'],
        target_contact_id: ['9'],
        status_id: 'Scheduled',
        activity_type_id: 'Meeting',
        priority_id: 'Normal',
        subject: 'Plan the fair',
        details: 'Who brings what?',
        duration: '90',
        activity_date_time: '2027-05-03 10:00:00',
      },
    ]);
    expect(refreshed(app)).toEqual(['the user']);
    // The list was empty, so its first page is fetched to show the new activity.
    await app.until(() => site.requestsOf('Activity.get')[1]?.options.limit === 20);
  });

  test('waits for an older save of the same activity, which could otherwise undo it', async () => {
    const answerOlder = site.answerLate('Activity.create', {values: {5: {id: '5'}}});
    const app = await start();
    app.dispatch(Actions.updateActivityRequest({...params, activityId: '5'}));
    const change = Actions.updateActivityStatus('5', 'Completed');
    app.dispatch(change);
    await app.until(() => site.requestsOf('Activity.create').length);
    await app.settle();
    expect(site.requestsOf('Activity.create')).toHaveLength(1);
    answerOlder();
    await app.until(() => app.statusOf(change.requestKey) === 'success');
    expect(site.requestsOf('Activity.create')).toHaveLength(2);
  });

  test('shows its texts at once, even if the site is slow to return them', async () => {
    site.answer('Activity.getsingle', single({id: '5', subject: 'Old', short_description: 'Why?', location: 'Hall'}));
    site.answerLate('Activity.getsingle', single({id: '5', subject: 'Late'}));
    site.answer('Activity.create', {values: {5: {id: '5'}}});
    const app = await start();
    app.dispatch(Actions.fetchOneRequest('5'));
    await app.until(({activities: {activitiesById}}) => '5' in activitiesById);
    expect(await save(app, {...params, activityId: '5', details: ''})).toBe('success');
    expect(app.getState().activities.activitiesById[5]).toMatchObject({
      ...{subject: 'Plan the fair', short_description: '', location: 'Hall'},
    });
  });

  test('whose response was lost creates no second activity when it is repeated', async () => {
    site.answer('Activity.create', {}, {breaks: 'half'});
    site.answer('Activity.create', {values: {57: {id: '57'}}});
    const created_date = new Date().toISOString().slice(0, 19).replace('T', ' ');
    const app = await start();
    expect(await save(app, params)).toBe('failed');
    site.answer('Activity.get', {values: [{id: '57', created_date}]});
    expect(await save(app, params)).toBe('success');
    expect(site.requestsOf('Activity.create').map(({activity_id}) => activity_id)).toEqual(['', '57']);
  });

  test('of additional information changes nothing else', async () => {
    site.answer('Activity.create', {values: {5: {id: '5'}}});
    const app = await start();
    const edited = {activity_id: '5', custom_3: 'Red'};
    app.dispatch(Actions.updateActivityCustomFieldsRequest(edited));
    await app.until(() => app.statusOf(Actions.updateActivityCustomFieldsRequest(edited).requestKey) === 'success');
    expect(site.requestsOf('Activity.create')).toEqual([edited]);
    expect(refreshed(app)).toEqual(['the user']);
  });

  test('of a status sends only that, and refreshes the activity and its lists', async () => {
    site.answer('Activity.create', {values: {5: {id: '5'}}});
    site.answer('Activity.getsingle', single({id: '5', status_id: '2', 'status_id.label': 'Completed'}));
    site.answer('Activity.get', {values: rows(1, 1)});
    site.answer('Activity.get', {values: rows(1, 2)});
    const app = await start();
    await fetchPage(app);
    app.dispatch(Actions.updateActivityStatus('5', 'Completed'));
    await app.until((state) => state.activities.activitiesById['5']?.status === 'Completed');
    expect(site.requestsOf('Activity.create')).toEqual([{id: '5', status_id: 'Completed'}]);
    await app.until((state) => state.activities.activityIds.length === 2);
    expect(refreshed(app)).toEqual(['the user']);
  });
});

test('a deleted activity leaves all lists, and stays if the site refuses', async () => {
  for (const left of [rows(1, 2), rows(1, 2), rows(2, 1)]) site.answer('Activity.get', {values: left});
  site.answer('Activity.delete', {is_error: 1, error_message: 'No'});
  site.answer('Activity.delete', {values: 1});
  const app = await start();
  await fetchPage(app);
  const remove = async () => {
    app.dispatch(Actions.deleteActivityRequest('1'));
    await app.until(() => app.statusOf(Actions.deleteActivityRequest('1').requestKey) !== 'inprogress');
    return app.statusOf(Actions.deleteActivityRequest('1').requestKey);
  };
  expect(await remove()).toBe('failed');
  expect(app.getState().activities.activityIds).toEqual(['1', '2']);
  expect(await remove()).toBe('success');
  await app.until((state) => !state.activities.fetchActivitiesSnapshotInProgress);
  expect(app.getState().activities.activityIds).toEqual(['2']);
  expect(app.getState().activities.activitiesById).not.toHaveProperty('1');
});

test("a contact's activities are never shown for another contact", async () => {
  site.answer('Activity.get', {values: rows(1, 2)});
  site.answer('Activity.get', {is_error: 1, error_message: 'No'});
  const app = await start();
  const read = async (id: string) => {
    app.dispatch(Actions.fetchActivitiesForContact(id));
    await app.until((state) => !state.activities.fetchActivitiesForContactInProgress);
    return app.getState().activities.fetchActivitiesForContact.length;
  };
  expect(await read('8')).toBe(2);
  expect(await read('9')).toBe(0);
  expect(site.requestsOf('Activity.get')[0]).not.toHaveProperty('status_id');
});
