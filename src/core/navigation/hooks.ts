import {useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useSyncExternalStore} from 'react';

import {backButton} from './buttons';
import {engine} from './engine';
import {allPages, visiblePages} from './layout';
import {leavePage} from './leavePage';
import {NavigationService} from './NavigationService';
import {PageContext} from './pageContext';
import type {PageId, ScreenProps, TopBarButton} from './types';

/**
 * Hooks for a screen's own top bar and events. Handlers may be new functions at every render: the latest one is called.
 */

type Bar = {
  title?: string;
  /** The title fills the space between the buttons. By default it is centred in the bar. */
  titleFills?: boolean;
  leftButtons?: TopBarButton[];
  rightButtons?: TopBarButton[];
};

/** The content of a bar as text, without the functions, which are new at each render. */
const describeBar = (bar: Bar) => JSON.stringify(bar);

/** Sets title and buttons of the page's top bar, and updates them when their content changes. */
export const useTopBar = (componentId: PageId, bar: Bar): void => {
  const press = useEffectEvent((side: 'leftButtons' | 'rightButtons', index: number, name: string, args: unknown[]) => {
    const handler = bar[side]?.[index]?.passProps?.[name];
    return typeof handler === 'function' ? handler(...args) : undefined;
  });
  const apply = useEffectEvent(() => {
    const withLatestHandlers = (side: 'leftButtons' | 'rightButtons') =>
      bar[side]?.map((button, index) => {
        const passProps = Object.entries(button.passProps ?? {}).map(([name, value]) => [
          name,
          typeof value === 'function' ? (...args: unknown[]) => press(side, index, name, args) : value,
        ]);
        return {...button, passProps: Object.fromEntries(passProps)};
      });
    NavigationService.setButtons(componentId, {
      leftButtons: withLatestHandlers('leftButtons'),
      rightButtons: withLatestHandlers('rightButtons'),
    });
    if (bar.title !== undefined) NavigationService.setTitle(componentId, bar.title, bar.titleFills);
  });
  const shown = describeBar(bar);
  // A layout effect, so that the first frame already has its buttons.
  useLayoutEffect(() => apply(), [componentId, shown]);
  // Otherwise, the buttons of a form would stay after it was replaced by a message, and do nothing.
  useLayoutEffect(
    () => () => NavigationService.setButtons(componentId, {leftButtons: undefined, rightButtons: undefined}),
    [componentId],
  );
};

/** The back arrow, for pages that show it next to other buttons. Without left buttons, a page has it anyway. */
export const leaveButton = (page: ScreenProps): TopBarButton => backButton(() => leavePage(page));

/** Calls `onPress` with the button's id when a text button of the page's top bar (Cancel, Save) is pressed. */
export const useTopBarPress = (componentId: PageId, onPress: (buttonId: string) => void): void => {
  const press = useEffectEvent(onPress);
  useEffect(() => engine.on(componentId, 'button', (buttonId) => press(buttonId)), [componentId]);
};

/** Calls `onBack` when Back is pressed (Android, browser) on the visible page; true means that it was handled. */
export const useHardwareBack = (componentId: PageId, onBack: () => boolean): void => {
  const back = useEffectEvent(onBack);
  useEffect(() => engine.on(componentId, 'back', () => back()), [componentId]);
};

/** Called each time the page becomes visible. If it returns a function, that is called when the page is covered. */
export const useScreenAppear = (componentId: PageId, onAppear: () => void | (() => void)): void => {
  const isVisible = useScreenVisible(componentId);
  const appear = useEffectEvent(onAppear);
  useEffect(() => (isVisible ? appear() : undefined), [isVisible]);
};

/** Whether the page is visible. Without an id, this is about the surrounding page. */
export const useScreenVisible = (componentId?: PageId): boolean => {
  const page = useContext(PageContext);
  const id = componentId ?? page?.id;
  return useSyncExternalStore(
    engine.subscribeLayout,
    () => id === undefined || visiblePages(engine.getLayout()).includes(id),
  );
};

/**
 * Called once when the page is closed, at the start of its transition, so that the page below is up to date when it
 * appears. Not called when the page is only covered by another one or by the PIN.
 */
export const usePageClosed = (onLeave: () => void): void => {
  const id = useContext(PageContext)?.id;
  const leave = useEffectEvent(onLeave);
  useEffect(() => {
    if (id === undefined) return;
    const forget = engine.subscribeLayout(() => {
      if (allPages(engine.getLayout()).includes(id)) return;
      forget();
      leave();
    });
    return forget;
  }, [id]);
};

/**
 * Called once, when the page first becomes visible. The first pages of all tabs are mounted soon after the start, but
 * shouldn't send requests before they are opened.
 */
export const useFirstAppear = (onFirstAppear: () => void): void => {
  const isVisible = useScreenVisible();
  const hasAppeared = useRef(false);
  const appear = useEffectEvent(onFirstAppear);
  useEffect(() => {
    if (!isVisible || hasAppeared.current) return;
    // After the page's first frame, which the requests would otherwise delay.
    const timer = setTimeout(() => {
      hasAppeared.current = true;
      appear();
    });
    return () => clearTimeout(timer);
  }, [isVisible]);
};
