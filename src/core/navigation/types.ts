import type {ComponentType} from 'react';
import type {ImageSourcePropType} from 'react-native';

/** Id of one page on the screen. Every screen gets its own as `componentId`. */
export type PageId = string;

/** What every screen receives besides the properties it was opened with. */
export type ScreenProps = {
  componentId: PageId;
  /** Opened on top of another page of its stack. */
  isPushed?: boolean;
  /** Opened as the first page of a modal. */
  isModal?: boolean;
};

/** A button of a top bar: a registered component (`fernhop.FilterButton`) or a text. */
export type TopBarButton = {
  id: string;
  testID?: string;
  /** Screen id of a registered top-bar component, or that id with its properties. */
  component?: string | {name: string; passProps?: Record<string, unknown>};
  passProps?: Record<string, unknown>;
  /** A text button in the newer form … */
  text?: string;
  color?: string;
  fontSize?: number;
  fontWeight?: string;
  fontFamily?: string;
  /** … and in the older one, which `setButtons` converts. */
  title?: string;
  buttonColor?: string;
  buttonFontSize?: number;
  buttonFontWeight?: string;
  enabled?: boolean;
};

export type TopBarTitle = {
  text?: string;
  component?: {name: string; alignment?: 'center' | 'fill'; passProps?: Record<string, unknown>};
};

export type TopBarOptions = {
  visible?: boolean;
  title?: TopBarTitle;
  leftButtons?: TopBarButton[];
  rightButtons?: TopBarButton[];
  /** The arrow that a pushed page gets when it names no left buttons. */
  backButton?: {visible?: boolean};
  background?: {color?: string};
};

export type ScreenOptions = {
  topBar?: TopBarOptions;
  /** A page that needs the whole screen hides the tabs while it is the one on top. */
  bottomTabs?: {visible?: boolean};
  layout?: {backgroundColor?: string};
};

type FromProps<T> = T | ((props: any) => T);

/** A screen as its module names it. Its code is fetched when it is first shown; the rest is needed before that. */
export type ScreenEntry = {
  load: () => Promise<{default: ComponentType<any>}>;
  options?: FromProps<ScreenOptions>;
  /** Lowest version of the server extension that can serve it; below it the update screen stands in its place. */
  extensionVersion?: FromProps<string>;
  /** Permission key or keys the user needs; without them the no-permission screen stands in its place. */
  extensionPermission?: FromProps<string | string[]>;
  /**
   * Where its users go next ("contacts.UserProfile"). The code of these screens is fetched while this one stands: they
   * open quicker, and in a browser also when the connection has gone meanwhile.
   */
  leadsTo?: `${string}.${string}`[];
  /** Shown as a modal it covers everything, also what comes after it, and nothing but its own code closes it (the PIN). */
  isLock?: boolean;
};

export type ScreenTable = Record<string, ScreenEntry>;

/** Small components named in top-bar buttons and titles. */
export type ComponentTable = Record<string, ComponentType<any>>;

/** One bottom tab. */
export type TabItem = {
  label: string;
  /** Full screen id: `fernhop.contacts.Contacts`. */
  screen: string;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
  testID?: string;
  /** CRM component that the site must have enabled; empty for a tab that always shows. */
  crmComponent: string;
};

export type NavigationSettings = {
  /** What every page starts with. */
  options: ScreenOptions;
  topBarTextButtonDefaults: Partial<TopBarButton>;
  /** The last one is the More tab. */
  mainTabsScreensConfig: TabItem[];
  publicTabScreensConfig: TabItem[];
};

export type OpenOptions = {
  passProps?: Record<string, unknown>;
  navigationOptions?: ScreenOptions;
  /**
   * The app opens the page by itself, when a request has ended, say. It waits its turn where a press would count as a
   * hurried second one, and doesn't open what stands already.
   */
  isAnswer?: boolean;
};

/** What each screen is opened with, by its id: `'notes.Thing': {noteId: Id}`. Filled in `src/modules/index.ts`. */
export interface ScreenPropsById {}

type PropsOf<Entry> = Entry extends {load: () => Promise<{default: (props: infer Props) => any}>}
  ? Omit<Props, keyof ScreenProps>
  : object;

type ScreenIdOf<Key extends string, Module> = Module extends {screens: infer Table}
  ? `${Key}.${Capitalize<keyof Table & string>}`
  : never;

/** Of modules by their keys. */
export type ScreensOf<Modules extends Record<string, {screens?: any}>> = {
  [
    Id in {[Key in keyof Modules & string]: ScreenIdOf<Key, Modules[Key]>}[keyof Modules & string]
  ]: Id extends `${infer Key}.${infer Name}` ? PropsOf<Modules[Key]['screens'][Uncapitalize<Name>]> : never;
};

type NeedsNothing<Props> = object extends Props ? true : false;
export type OpenArguments<Id extends string> = Id extends keyof ScreenPropsById
  ? NeedsNothing<ScreenPropsById[Id]> extends true
    ? [options?: Omit<OpenOptions, 'passProps'> & {passProps?: ScreenPropsById[Id]}]
    : [options: Omit<OpenOptions, 'passProps'> & {passProps: ScreenPropsById[Id]}]
  : string extends Id
    ? [options?: OpenOptions]
    : [noSuchScreen: never];
