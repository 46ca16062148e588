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
  /** The back arrow, which pushed pages and modals have unless they define left buttons. */
  backButton?: {visible?: boolean};
  background?: {color?: string};
};

export type ScreenOptions = {
  topBar?: TopBarOptions;
  /** Pages that need the whole screen hide the tabs while they are on top. */
  bottomTabs?: {visible?: boolean};
  layout?: {backgroundColor?: string};
};

type FromProps<T> = T | ((props: any) => T);

/** A screen in its module's table. Its code is loaded when it is first shown; the rest is needed before that. */
export type ScreenEntry = {
  load: () => Promise<{default: ComponentType<any>}>;
  options?: FromProps<ScreenOptions>;
  /** The lowest version of the server extension that supports it. With an older one, the update screen is shown. */
  extensionVersion?: FromProps<string>;
  /** The permission or permissions that the user needs. Without them, the no-permission screen is shown instead. */
  extensionPermission?: FromProps<string | string[]>;
  /**
   * Screens that users open next ("contacts.UserProfile"). Their code is loaded while this one is shown, so that they
   * open faster and, in a browser, even after the connection was lost.
   */
  leadsTo?: `${string}.${string}`[];
  /** Opened as a modal, it covers everything, even pages opened later, and only its own code can close it (the PIN). */
  isLock?: boolean;
};

export type ScreenTable = Record<string, ScreenEntry>;

/** Small components named in top-bar buttons and titles. */
export type ComponentTable = Record<string, ComponentType<any>>;

export type TabItem = {
  label: string;
  /** Full screen id: `fernhop.contacts.Contacts`. */
  screen: string;
  icon: ImageSourcePropType;
  selectedIcon: ImageSourcePropType;
  testID?: string;
  /** CRM component that the site must have enabled; empty if the tab is always shown. */
  crmComponent: string;
};

export type NavigationSettings = {
  /** The default options of every page. */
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
   * True if the app opens the page itself, for example after a request. The page then waits instead of being dropped as
   * an accidental second tap, and isn't opened if it is already open.
   */
  isAutomatic?: boolean;
};

/** The properties of each screen by its id: `'notes.Thing': {noteId: Id}`. Filled in `src/modules/index.ts`. */
export interface ScreenPropsById {}

type PropsOf<Entry> = Entry extends {load: () => Promise<{default: (props: infer Props) => any}>}
  ? Omit<Props, keyof ScreenProps>
  : object;

type ScreenIdOf<Key extends string, Module> = Module extends {screens: infer Table}
  ? `${Key}.${Capitalize<keyof Table & string>}`
  : never;

/** The same for a map of modules by key. */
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
