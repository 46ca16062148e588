import type {ComponentType} from 'react';

import {AppConfig} from '#/core/config/AppConfig';
import {deepMerge} from '#/core/config/deepMerge';
import {t} from '#/core/i18n/t';
import {AppState} from '#/core/services/AppState';
import type {ReduxStore} from '#/core/store/AppStore';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {isSet} from '#/core/utils/values';
import {analytics} from '#/platform/analytics';
import {appInfo} from '#/platform/appInfo';
import {crashLog} from '#/platform/crashLog';

import {convertButtons} from './buttons';
import {describeProps} from './describeProps';
import {engine} from './engine';
import * as layouts from './layout';
import {makeOpenGuard, type OpenGuard} from './openGuard';
import {coreSettings} from './settings';
import {getTabSet, type TabSet, type TabSetType} from './tabSets';
import type {
  ComponentTable,
  NavigationSettings,
  OpenArguments,
  OpenOptions,
  PageId,
  ScreenEntry,
  ScreenOptions,
  ScreenTable,
  TabItem,
  TopBarButton,
  TopBarOptions,
} from './types';
import {confirmClosing} from './unsavedInput';

const FIRST_SCREEN_MS = 1500;

const isOpen = (page: PageId) => Boolean(engine.getPage(page));

const MORE_TAB = 'fernhop.more.More';

/** Opens and closes screens by id. `NavigationService` is the only instance, for screens, workers and services. */
class Navigation {
  SIDE_MENU_ID = 'QUIL_SIDE_MENU';
  MAIN_TABS_ID = 'QUIL_MAIN_TABS';
  PUBLIC_TABS_ID = 'QUIL_PUBLIC_TABS';
  MORE_SCREEN_ID = 'more.MoreModal';

  globalScreens: ScreenTable = {};
  rootKey = 'fernhop.';
  settings: NavigationSettings = coreSettings();
  screensById: ScreenTable = {};
  componentsById: Record<string, ComponentType<any>> = {};
  /** Screen id of a one-screen root, or the id of the tab set that is the root. */
  currentRootScreen = '';
  lastSelectedTabIndex = 0;
  tabsType: TabSetType | '' = '';
  reduxStore!: ReduxStore;

  private resolveFirstScreen!: () => void;
  /** Resolves a moment after the first screen has been shown. Less urgent work starts then. */
  firstScreenShown = new Promise<void>((resolve) => {
    this.resolveFirstScreen = resolve;
  });

  private pushGuard = makeOpenGuard({anyWithin: 1000, sameWithin: 2500, isOpen});
  private modalGuard = makeOpenGuard({anyWithin: 0, sameWithin: 2500, isOpen});

  constructor() {
    engine.onAppear(({screenId}) => {
      const name = screenId.replace(this.rootKey, '');
      analytics.setCurrentScreen(name);
      crashLog.log(`screen: ${name}`);
    });
  }

  get CANCEL_BUTTON(): TopBarButton {
    return {
      id: 'cancel',
      title: t('common.cancel'),
      buttonColor: AppConfig.colors.background,
      buttonFontSize: 14,
      buttonFontWeight: '600',
    };
  }

  /** Derived from the layout, so that it is right however the overlay was closed. */
  get isMoreOverlayShown(): boolean {
    return this.isAmong(engine.getLayout().overlays, this.MORE_SCREEN_ID);
  }

  private isAmong(pages: PageId[], screenId: string): boolean {
    return pages.some((page) => engine.getPage(page)?.screenId === this.getFullId(screenId));
  }

  /** Tabs have full screen ids (`fernhop.notes.Notes`), while commands leave out the common prefix. */
  private getFullId(screenId: string): string {
    return screenId.startsWith(this.rootKey) ? screenId : this.rootKey + screenId;
  }

  getScreen(screenId: string): ScreenEntry | undefined {
    return this.screensById[this.getFullId(screenId)];
  }

  // Registration

  setSettings(settings: Partial<NavigationSettings>) {
    this.settings = deepMerge(settings, this.settings);
  }

  setReduxStore(reduxStore: ReduxStore) {
    this.reduxStore = reduxStore;
  }

  makeScreenKey(name: string, moduleKey = '') {
    const capitalized = name.charAt(0).toUpperCase() + name.slice(1);
    return `${this.rootKey}${moduleKey ? `${moduleKey}.` : ''}${capitalized}`;
  }

  registerModules(modules: FeatureModule[], globalModule: FeatureModule) {
    this.globalScreens = globalModule.screens ?? {};
    [...modules, globalModule].forEach((module) => this.registerModule(module));
  }

  registerModule({key, screens = {}, components = {}}: FeatureModule) {
    Object.entries(screens).forEach(([name, screen]) => this.registerScreen(screen, name, key));
    this.registerComponents(components, key);
  }

  registerScreen(screen: ScreenEntry, name: string, moduleKey?: string) {
    this.screensById[this.makeScreenKey(name, moduleKey)] = screen;
  }

  /**
   * Registers components for top bars, without the checks that screens have. If a component is defined by a getter, its
   * code runs only when a top bar first shows it.
   */
  registerComponents(components: ComponentTable, moduleKey?: string) {
    for (const name of Object.keys(components)) {
      const id = this.makeScreenKey(name, moduleKey);
      Object.defineProperty(this.componentsById, id, {get: () => components[name], enumerable: true});
    }
  }

  getRegisteredComponent(id: string): ComponentType<any> | null {
    return this.componentsById[id] ?? null;
  }

  // Roots and stacks

  async switchToScreen(screenId: string, props: Record<string, unknown> = {}) {
    crashLog.log(`switchToScreen: ${screenId}, props: ${describeProps(props)}`);
    await this.replaceRoot(screenId, () => {
      const page = this.addPage(screenId, props);
      return {id: screenId, stacks: [[page]], selected: 0};
    });
  }

  getTabScreensConfig(type: TabSetType = 'main'): TabSet {
    return getTabSet(type, this.settings, this.reduxStore.getState());
  }

  async switchToTabs(type: TabSetType) {
    const isMain = type === 'main';
    const {tabs, initialTabIndex} = this.getTabScreensConfig(type);
    // Without any public tab, the site can only show its login.
    if (!tabs.length) return this.switchToScreen('auth.Login', {toMainLogin: true});

    this.tabsType = type;
    this.lastSelectedTabIndex = initialTabIndex;
    const id = isMain ? this.MAIN_TABS_ID : this.PUBLIC_TABS_ID;
    await this.replaceRoot(id, () => ({
      id,
      tabs,
      selected: initialTabIndex,
      stacks: tabs.map(({screen}) => (screen === MORE_TAB ? [] : [this.addPage(screen, {})])),
      menu: isMain ? this.addPage('more.DrawerMenu', {}) : undefined,
    }));
    this.identifyUser();
  }

  changeTabByMatchingKey(key: string) {
    if (this.currentRootScreen !== this.MAIN_TABS_ID) return;
    const wanted = key.toLowerCase();
    const names = ({screen, testID, crmComponent}: TabItem) => [screen, testID ?? '', crmComponent];
    const index = (engine.getLayout().layers[0]?.tabs ?? []).findIndex((tab) =>
      names(tab).some((name) => name.toLowerCase().includes(wanted)),
    );
    if (index >= 0) void this.selectTab(index);
  }

  /** Opens the overlay if the More tab was pressed, otherwise shows the tab. */
  pressTab(index: number) {
    const {tabs, selected, stacks} = engine.getLayout().layers[0];
    if (tabs?.[index].screen === MORE_TAB) {
      if (!this.isMoreOverlayShown) void this.showOverlay(this.MORE_SCREEN_ID);
    } else if (selected === index) {
      // Pressing the current tab again returns to its first page, as is usual on phones.
      if (!stacks[index].some(engine.isSending)) void this.popAllToCurrentTabScreen(stacks[index][0]);
    } else {
      void this.selectTab(index);
    }
  }

  private selectTab(index: number) {
    this.lastSelectedTabIndex = index;
    return engine.change((layout) => layouts.withTab(layout, index));
  }

  /** Delays a page opened by the app itself while the guard would take it for an accidental second tap. */
  private async waitForTurn(guard: OpenGuard, screenId: string, options: OpenOptions) {
    while (!guard.isAlreadyOpen(screenId, options)) {
      const wait = guard.waitingTime(screenId, options);
      if (wait === 0) return;
      await new Promise((resolve) => setTimeout(resolve, wait));
    }
  }

  async pushScreen<Id extends string>(componentId: PageId, screenId: Id, ...[given]: OpenArguments<Id>) {
    const options = (given ?? {}) as OpenOptions;
    if (options.isAutomatic) await this.waitForTurn(this.pushGuard, screenId, options);
    // The first tap's page covers the one that opened it, so a page that is still visible wasn't tapped twice.
    const isVisible = layouts.visiblePages(engine.getLayout()).includes(componentId);
    if (!isVisible && !this.pushGuard.allows(screenId, options)) return;
    const {passProps = {}} = options;
    crashLog.log(`Push Screen: ${screenId}, props: ${describeProps(passProps)}`);
    if (!this.getScreen(screenId)) console.error(`Screen ${screenId} was not registered`);
    const page = this.addPage(screenId, {...passProps, isPushed: true});
    this.pushGuard.rememberOpened(screenId, options, page);
    await engine.change((layout) => layouts.withPushed(layout, componentId, page));
  }

  async showModal<Id extends string>(screenId: Id, ...[given]: OpenArguments<Id>) {
    const options = (given ?? {}) as OpenOptions;
    const isLock = this.getScreen(screenId)?.isLock;
    // Locks bypass the guard, so that they are never dropped as an accidental second tap.
    if (options.isAutomatic) await this.waitForTurn(this.modalGuard, screenId, options);
    const isRefused = isLock
      ? this.isAmong(engine.getLayout().locks, screenId)
      : !this.modalGuard.allows(screenId, options);
    if (isRefused) return;
    const {passProps = {}, navigationOptions} = options;
    crashLog.log(`Show Modal: ${screenId}, props: ${describeProps(passProps)}`);
    const page = this.addPage(screenId, {...passProps, isModal: true}, navigationOptions);
    if (!isLock) this.modalGuard.rememberOpened(screenId, options, page);
    await engine.change((layout) =>
      isLock ? layouts.withLock(layout, page) : layouts.withModal(layout, {id: page, stacks: [[page]], selected: 0}),
    );
  }

  popScreen(componentId: PageId) {
    return engine.change((layout) => layouts.withPopped(layout, componentId));
  }

  popToScreen(componentId: PageId) {
    return engine.change((layout) => layouts.withPoppedTo(layout, componentId));
  }

  /**
   * Returns to the first page of the stack. Also closes modals, menu and overlays, so that a notification's record can
   * be seen there. Returns false if the user prefers to keep a form on one of these pages.
   */
  async popAllToCurrentTabScreen(componentId: PageId): Promise<boolean> {
    const edit = (layout: layouts.Layout) => layouts.withPoppedToFirst(layouts.withRootOnly(layout), componentId);
    const pagesToClose = () => {
      const layout = engine.getLayout();
      const kept = layouts.allPages(edit(layout));
      return layouts.allPages(layout).filter((page) => !kept.includes(page));
    };
    if (!(await confirmClosing(pagesToClose))) return false;
    await engine.change(edit);
    return true;
  }

  dismissModal(componentId: PageId) {
    return engine.change((layout) => layouts.without(layouts.withoutModal(layout, componentId), componentId));
  }

  dismissAllModals() {
    return engine.change(layouts.withoutModals);
  }

  showOverlay(screenId: string, {passProps = {}}: OpenOptions = {}) {
    const page = this.addPage(screenId, passProps);
    return engine.change((layout) => layouts.withOverlay(layout, page));
  }

  dismissOverlay(componentId: PageId, _screenId?: string) {
    return engine.change((layout) => layouts.without(layout, componentId));
  }

  async restartReactNativeFromModalScreen(componentId: PageId) {
    if (DeviceMetrics.isAndroid) {
      await this.dismissModal(componentId);
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    appInfo.restart();
  }

  // Top bar and side menu

  setTitle(componentId: PageId, title: string, fill = false) {
    this.mergeComponentOptions(componentId, {
      topBar: {
        title: {component: {name: 'fernhop.ScreenTitle', alignment: fill ? 'fill' : 'center', passProps: {title}}},
      },
    });
  }

  setButtons(componentId: PageId, buttons: TopBarOptions) {
    this.mergeComponentOptions(componentId, {topBar: convertButtons(buttons, this.settings.topBarTextButtonDefaults)});
  }

  updateComponentProps(componentId: PageId, props: Record<string, unknown>) {
    engine.updatePage(componentId, (page) => ({...page, props: {...page.props, ...props}}));
  }

  mergeComponentOptions(componentId: PageId, options: ScreenOptions) {
    engine.updatePage(componentId, (page) => ({...page, options: deepMerge(options, page.options)}));
  }

  toggleDrawer({visible = true}: {side?: 'left'; visible?: boolean} = {}) {
    return engine.change((layout) => layouts.withMenu(layout, visible));
  }

  onSearchDidTouch = () => this.showModal('search.SearchModal');

  // Launch

  /** Sets the function that the app's root view calls each time it is mounted. `firstLaunch` runs only once. */
  registerAppLaunchedListener(firstLaunch: () => Promise<void>, everyLaunch: () => Promise<void>) {
    let first: Promise<void> | undefined;
    this.onAppLaunched = async () => {
      first ??= firstLaunch();
      await first;
      await everyLaunch();
    };
  }

  onAppLaunched: () => Promise<void> = async () => undefined;

  private addPage(screenId: string, props: Record<string, unknown>, navigationOptions: ScreenOptions = {}) {
    const own = this.getScreen(screenId)?.options;
    const ownOptions = deepMerge(typeof own === 'function' ? own(props) : (own ?? {}), this.settings.options);
    const options = deepMerge(navigationOptions, ownOptions);
    const topBar = convertButtons(options.topBar ?? {}, this.settings.topBarTextButtonDefaults);
    return engine.addPage(this.getFullId(screenId), props, {...options, topBar});
  }

  /** Pauses `AppState` while the root is being replaced, since phones may report wrong states then. */
  private async replaceRoot(name: string, makeRoot: () => layouts.Layer) {
    AppState.setPauseTracking(true);
    try {
      this.currentRootScreen = name;
      const root = makeRoot();
      this.pushGuard.forget();
      this.modalGuard.forget();
      await engine.change((layout) => layouts.withRoot(layout, root));
      setTimeout(this.resolveFirstScreen, FIRST_SCREEN_MS);
    } finally {
      AppState.setPauseTracking(false);
    }
  }

  /** Adds the user's id and site to crash reports and analytics. */
  private identifyUser() {
    const {userId, domain} = this.reduxStore.getState().auth;
    if (!isSet(userId)) return;
    crashLog.setUserId(String(userId));
    crashLog.setAttribute('domain', domain);
    analytics.setUserId(String(userId));
    analytics.setUserProperty('domain', domain);
  }
}

export const NavigationService = new Navigation();
