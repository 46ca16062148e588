import type {RootState} from '#/core/store/RootState';

import {coreSettings} from './settings';
import {getTabSet} from './tabSets';
import type {TabItem} from './types';

jest.mock('#/core/assets/ImageAssets', () => ({ImageAssets: {get: () => 0}}));

const tab = (label: string, crmComponent = ''): TabItem => ({
  label,
  screen: `fernhop.${label}`,
  icon: 0,
  selectedIcon: 0,
  crmComponent,
});
const settings = {
  ...coreSettings(),
  mainTabsScreensConfig: ['Calendar', 'Activities', 'Contacts', 'More'].map((label) => tab(label)),
  publicTabScreensConfig: [tab('Events', 'publicEvents'), tab('News', 'publicNews')],
};

type Config = {tabs?: unknown[]; enabled?: string[]; startAppTab?: unknown; publicComponents?: string[]};

const tabsFor = (
  {tabs = [], enabled = [], startAppTab, publicComponents = []}: Config,
  type: 'main' | 'public' = 'main',
) => {
  const state = {
    global: {orderedTabs: tabs.map((name) => ({name})), enabledBackendComponents: enabled},
    more: {startAppTab},
    auth: {publicComponents},
  };
  const set = getTabSet(type, settings, state as unknown as RootState);
  return {shown: set.tabs.map(({screen}) => screen.split('.').at(-1)).join(), first: set.initialTabIndex};
};

const ordered = ['fernhop_tab_events', 'fernhop_tab_cases', 'fernhop_tab_notes'];

it.each<[string, Config, string, number]>([
  ["the app's own order if the site has none", {}, 'Calendar,Activities,Contacts,More', 0],
  [
    "the site's order, without components that it has disabled",
    {tabs: ordered, enabled: ['QuilEvent']},
    'Events,Notes,More',
    0,
  ],
  [
    "the site's order, without tabs that the app doesn't know",
    {tabs: ['fernhop_tab_chess', null, 'fernhop_tab_notes']},
    'Notes,More',
    0,
  ],
  [
    "the app's own order if it knows none of the site's tabs",
    {tabs: ['fernhop_tab_chess', 'toString']},
    'Calendar,Activities,Contacts,More',
    0,
  ],
  ["the user's choice of the start tab", {startAppTab: 2}, 'Calendar,Activities,Contacts,More', 2],
  ["the site's order if the chosen start tab no longer exists", {startAppTab: 2, tabs: ordered}, 'Notes,More', 0],
])('the main tabs follow %s', (_, config, shown, first) => {
  expect(tabsFor(config)).toEqual({shown, first});
});

it('visitors get the public tabs', () => {
  expect(tabsFor({publicComponents: ['publicNews'], startAppTab: 1}, 'public')).toEqual({shown: 'News', first: 0});
});
