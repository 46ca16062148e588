/* eslint-disable @typescript-eslint/no-unused-vars */
import type {PageId, TopBarButton} from './types';

/**
 * What a screen does with its own top bar and events. Handlers may be new functions at every render:
 * the latest one is called.
 */

/** Sets title and buttons of the page's top bar, again whenever they change. */
export const useTopBar = (
  componentId: PageId,
  bar: {title?: string; leftButtons?: TopBarButton[]; rightButtons?: TopBarButton[]},
): void => undefined;

/** Presses of the page's text buttons (Cancel, Save), by the button's id. */
export const useTopBarPress = (componentId: PageId, onPress: (buttonId: string) => void): void => undefined;

/** Android's Back key (in a browser: Back) while the page is the visible one. Give true when it was dealt with. */
export const useHardwareBack = (componentId: PageId, onBack: () => boolean): void => undefined;

/** Called each time the page becomes the visible one and, if it returns a function, that one when it is covered. */
export const useScreenAppear = (componentId: PageId, onAppear: () => void | (() => void)): void => undefined;

/** Whether the page is the visible one. */
export const useScreenVisible = (componentId: PageId): boolean => true;
