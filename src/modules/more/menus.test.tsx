import {fireEvent, render, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';

import {setupConfig} from '#/core/config/setupConfig';
import {engine} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {globalConfig} from '#/modules/global/config';
import {petitionsConfig} from '#/modules/petitions/config';
import {surveysConfig} from '#/modules/surveys/config';

import {moreConfig} from './config';
import DrawerMenu from './screens/DrawerMenu';
import More from './screens/More';
import MoreModal from './screens/MoreModal';

jest.mock('#/core/navigation/NavigationService', () => ({
  NavigationService: {
    MORE_SCREEN_ID: 'more.MoreModal',
    dismissOverlay: jest.fn(),
    pushScreen: jest.fn(),
    showModal: jest.fn(),
    toggleDrawer: jest.fn(),
  },
}));
jest.mock('#/core/navigation/hooks', () => ({
  useTopBar: jest.fn(),
  useHardwareBack: jest.fn(),
  useFirstAppear: jest.fn(),
  useScreenVisible: () => true,
}));

const phone = {frame: {x: 0, y: 0, width: 360, height: 740}, insets: {top: 0, right: 0, bottom: 0, left: 0}};
const navigation = jest.mocked(NavigationService);

const uiRows = ['cases', 'features', 'news', 'settings', 'privacy-terms', 'documentation', 'rate-app', 'logout'];
const all = {
  surveys: {sign_quillery_petition: '1'},
  contribution: {make_contributions: '1', contribution_dashboard: '1'},
  membership: {membership_dashboard: '1', view: {my: '1'}},
  case: {case_dashboard: '1', view: {all: '1', my: '1'}},
};
const site = {ext_version: '5.5', is_showed_news: '1', site_name: 'Riverside'};

/** Renders a screen with these fields in the `global` slice. */
const show = (Screen: ComponentType<any>, global: object = {}) => {
  const state = {
    auth: {userId: '7'},
    global: {
      permission: all,
      system: site,
      orderedTabs: [],
      orderedDrawerItems: [],
      enabledBackendComponents: [],
      requestStatus: {},
      ...global,
    },
    contacts: {dataById: {}},
  };
  render(
    <SafeAreaProvider initialMetrics={phone}>
      <Provider store={legacy_createStore(() => state)}>
        <Screen componentId="menu" />
      </Provider>
    </SafeAreaProvider>,
  );
};

/** The texts of the menu's buttons, from top to bottom. */
const entries = () =>
  screen
    .getAllByRole('button')
    .filter((button) => button.dataset.testid !== 'MoreScreen.shade')
    .map((button) => button.textContent);
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));

beforeAll(() =>
  setupConfig({
    modules: {global: globalConfig, more: moreConfig, petitions: petitionsConfig, surveys: surveysConfig},
    overrides: {more: {uiRows: uiRows.map((type) => ({type}))}},
  }),
);
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

describe('the panel of the More tab', () => {
  const everything = ['News', 'Petitions', 'Donate', 'Contributions', 'Memberships', 'Cases'];
  const without = (...names: string[]) => everything.filter((name) => !names.includes(name));

  it.each([
    {name: 'all permissions', expected: everything},
    {name: 'a site without news', system: {...site, is_showed_news: '0'}, expected: without('News')},
    {name: "a site that doesn't say whether it has news", system: {ext_version: '6.0'}, expected: without('News')},
    {
      name: 'an extension that is too old for petitions',
      system: {...site, ext_version: '5.4'},
      expected: without('Petitions'),
    },
    {
      name: 'a permission to sign in an unknown form',
      permission: {...all, surveys: {sign_quillery_petition: 1}},
      expected: without('Petitions'),
    },
    {
      name: "access to one's own cases only",
      permission: {...all, case: {case_dashboard: '1', view: {my: '1'}}},
      expected: without('Cases'),
    },
    {name: 'permissions that are not loaded yet', permission: {}, expected: ['News']},
  ])('with $name', ({expected, name, ...access}) => {
    show(MoreModal, access);
    expect(entries()).toEqual(expected);
    expect(Boolean(screen.queryByText('Dashboards'))).toBe(expected.length > 3);
  });

  it('closes before the next page opens', () => {
    show(MoreModal);
    press('Donate');
    press('Cases');
    expect(navigation.dismissOverlay).toHaveBeenCalledWith('menu', 'more.MoreModal');
    expect(navigation.showModal.mock.calls).toEqual([
      ['donations.Donations', {passProps: {contactId: '7'}}],
      ['cases.CasesDashboard', {}],
    ]);
  });
});

describe('the side menu', () => {
  const frame = (...features: string[]) => ['View profile', ...features, 'Help', 'Settings'];
  const configured = ['Activities', 'Relationships', 'Memberships', 'Contributions', 'Notes', 'Groups', 'Tags', 'News'];
  const ordered = (...names: string[]) => ({orderedDrawerItems: names.map((name) => ({name: `fernhop_tab_${name}`}))});

  it.each([
    {name: 'in the site’s order', global: ordered('tags', 'events', 'surveys'), expected: ['Tags', 'Events']},
    {name: "without those that the app doesn't know", global: ordered('horoscope', 'notes'), expected: ['Notes']},
    {name: "in the app's own order if the site has none", global: {}, expected: [...configured, 'Petitions']},
    {
      name: 'with cases if the site has enabled them',
      global: {enabledBackendComponents: ['QuilCase']},
      expected: ['Activities', 'Cases', ...configured.slice(1), 'Petitions'],
    },
    {
      name: 'with surveys if the user has a permission for them',
      global: ordered('surveys'),
      permission: {surveys: {reserve_campaign_contacts: '1'}},
      expected: ['Surveys'],
    },
  ])('lists the features $name', ({global, expected, permission = all}) => {
    show(DrawerMenu, {permission, ...global});
    expect(entries()).toEqual(frame(...expected));
  });

  it('has features that became tabs after the tabs were drawn, but none that has a tab', () => {
    const tabs = [
      {label: 'Notes', screen: 'fernhop.notes.Notes'},
      {label: 'Tags', screen: 'fernhop.tags.Tags'},
    ];
    jest.spyOn(engine, 'getLayout').mockReturnValue({layers: [{tabs}]} as never);
    const names = (...features: string[]) => features.map((name) => ({name: `fernhop_tab_${name}`}));
    const global = {orderedTabs: names('groups', 'notes', 'cases'), orderedDrawerItems: names('tags', 'events')};
    show(DrawerMenu, global);
    expect(entries()).toEqual(frame('Groups', 'Events'));
  });

  it('closes before it opens a page', () => {
    show(DrawerMenu);
    press('Notes');
    expect(navigation.toggleDrawer).toHaveBeenCalledWith({visible: false});
    expect(navigation.showModal).toHaveBeenCalledWith('notes.Notes', {passProps: {contactId: '7'}});
  });
});

describe('the More screen', () => {
  const features = ['Activities', 'Relationships', 'Memberships', 'Contributions', 'Notes', 'Groups', 'Tags', 'News'];
  const list = (...news: string[]) => [
    'All Cases',
    ...features,
    'Petitions',
    'Surveys',
    ...news,
    'Settings',
    'Privacy & Terms',
    'Help',
    'Rate app',
    'Log out',
  ];

  it.each([
    {name: 'has news', system: site, expected: list('News')},
    {name: 'has no news', system: {}, expected: list()},
  ])('lists its rows where the site $name', ({system, expected}) => {
    show(More, {system});
    expect(entries()).toEqual(expected);
  });

  it('leads to the user’s own records', () => {
    show(More);
    press('Notes');
    expect(navigation.pushScreen).toHaveBeenCalledWith('menu', 'notes.Notes', {
      passProps: {contactId: '7', title: 'Notes'},
    });
  });

  it.each([
    {name: 'while the profile is fetched for the first time', id: 7, status: 'inprogress', isOffered: false},
    {name: "after the profile couldn't be fetched", id: 7, status: 'failed', isOffered: true},
    {name: 'while another profile is fetched', id: 8, status: 'inprogress', isOffered: true},
  ])('offers to log out, $name: $isOffered', ({id, status, isOffered}) => {
    show(More, {requestStatus: {[ContactsActions.fetchUserData(id).requestKey]: status}});
    expect(entries().includes('Log out')).toBe(isOffered);
  });
});
