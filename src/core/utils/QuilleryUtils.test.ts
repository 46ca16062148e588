import {AppConfig} from '#/core/config/AppConfig';

import {DateUtils} from './DateUtils';
import {QuilleryUtils} from './QuilleryUtils';
import {SurveyUtils} from './SurveyUtils';

// Pictures are replaced by their names, as rendering them needs a phone or a browser.
jest.mock('#/icons/Icons', () => ({Icons: new Proxy({}, {get: (_, name) => name})}));
jest.mock('#/core/assets/ImageAssets', () => ({ImageAssets: {get: (name: string) => name}}));

afterEach(() => jest.restoreAllMocks());

describe('permissions', () => {
  const map = {contact: {view: {my: '1', all: '0'}, edit: {my: 1}}, contribution: {make_contributions: '1'}, tags: []};

  test.each([
    ['contact.view.my', true, true],
    ['contact.view.all', false, false],
    ['contact.view.none.at.all', false, false],
    ['tags', false, false],
    // For unexpected values, the default applies.
    ['contact.edit.my', true, false],
  ])('%s', (key, byDefault, withoutDefault) => {
    expect(QuilleryUtils.isPermission(key, map)).toBe(byDefault);
    expect(QuilleryUtils.isPermission(key, map, false)).toBe(withoutDefault);
  });

  test('without permissions the default applies, and empty ones deny everything', () => {
    expect(QuilleryUtils.isPermission('contact.view.my', undefined)).toBe(true);
    expect(QuilleryUtils.isPermission('contact.view.my', null, false)).toBe(false);
    expect(QuilleryUtils.isPermission('contact.view.my', {})).toBe(false);
  });

  test('of several keys, all are required, or only one', () => {
    const keys = ['contact.view.my', 'contact.view.all'];
    expect(QuilleryUtils.isPermission(keys, map)).toBe(false);
    expect(QuilleryUtils.isPermission(keys, map, true, false)).toBe(true);
    expect(QuilleryUtils.isPermission([], map)).toBe(true);
    expect(QuilleryUtils.isPermission([], map, true, false)).toBe(false);
  });

  test('accessible features', () => {
    const open = ['contacts', 'contributions', 'notes', 'calendar', 'constructor'].filter((feature) =>
      QuilleryUtils.checkPermissions(feature, map, 'my'),
    );
    expect(open).toEqual(['contacts', 'contributions', 'calendar', 'constructor']);
    expect(QuilleryUtils.checkPermissions('contacts', map, 'all')).toBe(false);
    expect(QuilleryUtils.checkPermissions('contributions', map, 'all')).toBe(true);
  });
});

test('versions are compared number by number', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const serves = (ext_version?: string) => QuilleryUtils.isExtensionVersion('5.7', {ext_version});
  expect(['5.10', '5.7', '5.7.0', '6'].map(serves)).toEqual([true, true, true, true]);
  expect(['5.6.9', '4', undefined].map(serves)).toEqual([false, false, false]);
  expect(QuilleryUtils.isExtensionVersion('1.0', null)).toBe(false);
  expect(log).not.toHaveBeenCalled();
  expect(serves('new')).toBe(false);
  expect(log.mock.calls[0][0]).toMatch(/^! isExtensionVersion error: /);
});

describe('contacts', () => {
  test('have a type and a picture for it', () => {
    const types = [null, {contact_type: 'Individual'}, {contact_type: 'Household'}, {}];
    expect(types.map(QuilleryUtils.getContactType)).toEqual(['individual', 'individual', 'household', 'organization']);
    expect(QuilleryUtils.getContactImage('Organization')).toBe('BlankOrganization');
    expect(QuilleryUtils.getContactImage({contact_type: 'Household'})).toBe('BlankHousehold');
    expect(QuilleryUtils.getContactImage('robot')).toBe('BlankProfile');
    expect(['household', 'robot'].map(QuilleryUtils.convertContactTypeToServer)).toEqual(['Household', 'Individual']);
  });

  test('are found by part of their name', () => {
    const matches = (term?: string) => QuilleryUtils.contactMatchesTerm({display_name: 'Ann Oak'}, term);
    expect([matches('n oA'), matches(), matches('bob')]).toEqual([true, true, false]);
    expect(QuilleryUtils.contactMatchesTerm({display_name: null})).toBe(false);
  });

  test('have their gender translated', () => {
    expect(['Ж', 'M', 'Other', 'Agender'].map(QuilleryUtils.getLocaleGender)).toEqual([
      'Female',
      'Male',
      'Other',
      'Agender',
    ]);
  });

  test('have image addresses, which the server escapes', () => {
    expect(QuilleryUtils.fixImageURL('https://oak.example/?a=1&amp;photo=x&amp;%2Fann.png')).toBe(
      'https://oak.example/?a=1&photo=x/ann.png',
    );
    expect(QuilleryUtils.fixImageURL(null)).toBe('');
  });

  test('have their own websites and pages in social networks', () => {
    const website = (id: number, label: string) => ({
      id,
      url: `https://${id}.example`,
      'website_type_id.label': label,
      'website_type_id.value': '4',
    });
    const websites = [website(1, 'Work'), website(2, 'Facebook'), website(3, 'facebook')];
    const ids = (filter?: string) => QuilleryUtils.getWebsites(websites, {filter}).map(({id}) => id);
    expect([ids('all'), ids('general'), ids()]).toEqual([[1, 2, 3], [1, 3], [2]]);
    expect(QuilleryUtils.getWebsites(websites)).toEqual([
      {label: 'Facebook', url: 'https://2.example', id: 2, value: '4'},
    ]);
    expect(QuilleryUtils.getWebsites(undefined)).toEqual([]);
  });
});

test('chained requests can depend on the record', () => {
  const config = {
    'api.Email.get': {return: 'email'},
    files: (id: number) => (id > 5 ? {'api.Attachment.get': {entity_id: id}} : undefined),
  };
  expect(QuilleryUtils.extractRequest(config, 7)).toEqual({
    'api.Email.get': {return: 'email'},
    'api.Attachment.get': {entity_id: 7},
  });
  expect(QuilleryUtils.extractRequest(config, 5)).toEqual({'api.Email.get': {return: 'email'}});
  expect(QuilleryUtils.extractRequest(config)).toEqual({});
});

describe('tabs', () => {
  test("are created from the server's keys", () => {
    expect(QuilleryUtils.getTabsItem('fernhop_tab_events')).toMatchObject({
      label: 'Events',
      screen: 'fernhop.events.Events',
      icon: 'tabs/events',
      selectedIcon: 'tabs/events-active',
      crmComponent: 'QuilEvent',
    });
    expect(QuilleryUtils.getDrawerItem('fernhop_tab_contributions')).toEqual({
      name: 'contributions',
      component: '',
      icon: 'Contributions',
    });
  });

  test('with an unknown key are ignored', () => {
    expect(QuilleryUtils.getTabsItem('fernhop_tab_wiki')).toBeUndefined();
    expect(QuilleryUtils.getDrawerItem('fernhop_tab_wiki')).toBeUndefined();
  });
});

describe('filters', () => {
  const OFFSET = 2;
  const [start, end] = [1, 31].map((day) => new Date(2021, 2, day, 15, 30).getTime());
  const atSite = (time: number) => DateUtils.formatDateToServer(time, OFFSET);
  const startOf = (day: number) => new Date(2021, 2, day).getTime();
  const beforeStart = atSite(startOf(1) - 1000);
  /** Both days are included, from the first second to the last. */
  const span = {BETWEEN: [atSite(startOf(1)), atSite(startOf(32) - 1000)]};

  test('of memberships', () => {
    expect(QuilleryUtils.constructFilterForMemberships({}, OFFSET)).toEqual({});
    expect(
      QuilleryUtils.constructFilterForMemberships(
        {
          dateFilter: {startDate: start, endDate: end},
          memberSince: start,
          memberships_statuses: ['renew', 1],
          memberships_types: [3],
          contact_groups: [],
          contact_tags: ['4'],
          contact_type: 'Individual',
          contact_display_name: '',
        },
        OFFSET,
      ),
    ).toEqual({
      receive_date: span,
      join_date: {'>': '2021-02-28 23:59:59'},
      activity_type_id: 'renew',
      status_id: {IN: [1]},
      membership_type_id: {IN: [3]},
      contact_tags: {IN: ['4']},
      contact_type: 'Individual',
    });
    expect(QuilleryUtils.constructFilterForMemberships({memberships_statuses: ['renew']}, OFFSET)).toEqual({
      activity_type_id: 'renew',
    });
  });

  test('of contributions', () => {
    const priceFilter = {startPrice: 0, endPrice: 500};
    expect(
      QuilleryUtils.constructFilterForContributions(
        {dateFilter: {startDate: start, endDate: end}, contact_type: 'Household', priceFilter},
        OFFSET,
      ),
    ).toEqual({
      receive_date: span,
      contact_type: {IN: ['Household']},
      total_amount: {BETWEEN: [0.01, 500]},
    });
    expect(QuilleryUtils.constructFilterForContributions({dateFilter: {endDate: end}, priceFilter}, OFFSET, 7)).toEqual(
      {receive_date: {'<': atSite(startOf(32))}},
    );
    const withoutEnd = {dateFilter: {startDate: start}, priceFilter: {startPrice: 5, endPrice: -1}};
    expect(QuilleryUtils.constructFilterForContributions(withoutEnd, OFFSET)).toEqual({
      receive_date: {'>': beforeStart},
    });
  });

  test('of the contributions of this year', () => {
    jest.useFakeTimers({now: Date.UTC(2021, 6, 1)});
    const filter = {dateFilter: {dateType: true, startDate: start}};
    const dates = (yearToDate: boolean) =>
      QuilleryUtils.constructFilterForContributions(filter, OFFSET, 7, yearToDate).receive_date;
    expect(dates(false)).toEqual({BETWEEN: ['2021-01-01', '2022-01-01']});
    expect(dates(true)).toEqual({BETWEEN: ['2021-01-01 00:00:00', '2021-12-31 23:59:59']});
    jest.useRealTimers();
  });

  test('of cases', () => {
    expect(QuilleryUtils.constructFilterForCases({}, OFFSET)).toEqual({activity_type: '2'});
    const ofMarch = {dateFilter: {startDate: start, endDate: end}};
    expect(QuilleryUtils.constructFilterForCases(ofMarch, OFFSET)).toEqual({start_date: span, activity_type: '2'});
    expect(
      QuilleryUtils.constructFilterForCases(
        {dateFilter: {startDate: start}, term: 'annual  report', status: [1], types: [2], display_name: 'Ann'},
        OFFSET,
      ),
    ).toEqual({
      start_date: {'>': beforeStart},
      subject: {LIKE: '%annual%%report%'},
      status_id: {IN: [1]},
      case_type_id: {IN: [2]},
      contact_display_name: 'Ann',
      activity_type: '2',
    });
  });
});

describe('charts', () => {
  beforeAll(() => {
    Object.assign(AppConfig, {cases: {chartColors: ['red', 'green']}, memberships: {chartColors: ['red', 'green']}});
  });

  test('of memberships have a line for each type, by ascending id', () => {
    const series = {12: [{count: '4', first_date: '2021-01-01'}], 3: [{count: 1, first_date: '2021-01-01'}]};
    expect(QuilleryUtils.prepareDataForMembershipChart(series, [{id: '3', name: 'Student'}])).toEqual([
      {svg: {stroke: 'red'}, data: [1], type: 'Student', date: ['2021-01-01']},
      {svg: {stroke: 'green'}, data: [4], type: undefined, date: ['2021-01-01']},
    ]);
  });

  test('of cases leave out empty statuses and keep the colours', () => {
    const rows = ['ongoing', 'urgent', 'resolved'].map((status, i) => ({status, amount: ['3', 0, 5][i]}));
    expect(QuilleryUtils.prepareDataForCasesDashboard(rows)).toEqual([
      {status: 'ongoing', amount: 3, label: 'Ongoing', color: 'red'},
      {status: 'resolved', amount: 5, label: 'Resolved', color: 'red'},
    ]);
  });
});

test('interviewers can be selected one by one, or all together', () => {
  const people = [
    {id: '7', display_name: 'Ann'},
    {id: '3', display_name: 'Bob'},
  ];
  expect(Object.values(SurveyUtils.getInterviewerListItems(people)).map(({label}) => label)).toEqual([
    'All',
    'Bob',
    'Ann',
  ]);
  expect(SurveyUtils.getInterviewerListItems(null)).toEqual({});
});
