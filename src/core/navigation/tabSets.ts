import type {RootState} from '#/core/store/RootState';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';

import type {NavigationSettings, TabItem} from './types';

export type TabSetType = 'main' | 'public';
export type TabSet = {tabs: TabItem[]; initialTabIndex: number};

const enabledIn = (components: string[]) => (tab: TabItem) =>
  !tab.crmComponent || components.includes(tab.crmComponent);

const mainTabs = ({mainTabsScreensConfig}: NavigationSettings, {global}: RootState): TabItem[] => {
  const isEnabled = enabledIn(global.enabledBackendComponents);
  const more = mainTabsScreensConfig.slice(-1);
  // A key that this version of the app doesn't know has no tab.
  const ordered = global.orderedTabs.flatMap(({name}) => QuilleryUtils.getTabsItem(name) ?? []).filter(isEnabled);
  return ordered.length ? [...ordered, ...more] : mainTabsScreensConfig.filter(isEnabled);
};

/** Returns the tabs that the site has enabled, and the index of the one to begin with. */
export const getTabSet = (type: TabSetType, settings: NavigationSettings, state: RootState): TabSet => {
  if (type === 'public') {
    return {tabs: settings.publicTabScreensConfig.filter(enabledIn(state.auth.publicComponents)), initialTabIndex: 0};
  }
  const tabs = mainTabs(settings, state);
  const {startAppTab} = state.more;
  // The chosen tab may no longer exist. The last one, More, has no screen of its own.
  const isContentTab = typeof startAppTab === 'number' && startAppTab >= 0 && startAppTab < tabs.length - 1;
  return {tabs, initialTabIndex: isContentTab ? startAppTab : 0};
};
