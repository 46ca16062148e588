import {useContext, useEffect, useEffectEvent, useLayoutEffect, useRef, useSyncExternalStore} from 'react';

import {backButton} from './buttons';
import {engine} from './engine';
import {allPages, visiblePages} from './layout';
import {leavePage} from './leavePage';
import {NavigationService} from './NavigationService';
import {PageContext} from './pageContext';
import type {PageId, ScreenProps, TopBarButton} from './types';

/**
 * What a screen does with its own top bar and events. Handlers may be new functions at every render:
 * the latest one is called.
 */

type Bar = {
  title?: string;
  /** The title takes the room between the buttons; else it stands in the middle of the bar. */
  titleFills?: boolean;
  leftButtons?: TopBarButton[];
  rightButtons?: TopBarButton[];
};

/** What a bar shows, without the functions, which are new at each render. */
const describeBar = (bar: Bar) => JSON.stringify(bar);

/** Sets title and buttons of the page's top bar, again whenever what they show changes. */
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
    const leftButtons = withLatestHandlers('leftButtons');
    const rightButtons = withLatestHandlers('rightButtons');
    if (leftButtons || rightButtons) {
      NavigationService.setButtons(componentId, {
        ...(leftButtons && {leftButtons}),
        ...(rightButtons && {rightButtons}),
      });
    }
    if (bar.title !== undefined) NavigationService.setTitle(componentId, bar.title, bar.titleFills);
  });
  const shown = describeBar(bar);
  // Before the first frame, so that none is drawn without its buttons.
  useLayoutEffect(() => apply(), [componentId, shown]);
};

/** The arrow that leads out of a page, whether it was opened as a modal or pushed on another one. */
export const leaveButton = (page: ScreenProps): TopBarButton => backButton(() => leavePage(page));

/** The way out of a page that may be opened as a modal. Pushed on another one it has its arrow already. */
export const useModalBackButton = (page: ScreenProps): void =>
  useTopBar(page.componentId, {leftButtons: page.isModal ? [leaveButton(page)] : undefined});

/** Presses of the page's text buttons (Cancel, Save), by the button's id. */
export const useTopBarPress = (componentId: PageId, onPress: (buttonId: string) => void): void => {
  const press = useEffectEvent(onPress);
  useEffect(() => engine.on(componentId, 'button', (buttonId) => press(buttonId)), [componentId]);
};

/** Android's Back key (in a browser: Back) while the page is the visible one. Give true when it was dealt with. */
export const useHardwareBack = (componentId: PageId, onBack: () => boolean): void => {
  const back = useEffectEvent(onBack);
  useEffect(() => engine.on(componentId, 'back', () => back()), [componentId]);
};

/** Called each time the page becomes the visible one and, if it returns a function, that one when it is covered. */
export const useScreenAppear = (componentId: PageId, onAppear: () => void | (() => void)): void => {
  const isVisible = useScreenVisible(componentId);
  const appear = useEffectEvent(onAppear);
  useEffect(() => (isVisible ? appear() : undefined), [isVisible]);
};

/** Whether the page (without an id: the one this stands in) is the visible one. */
export const useScreenVisible = (componentId?: PageId): boolean => {
  const page = useContext(PageContext);
  const id = componentId ?? page?.id;
  return useSyncExternalStore(
    engine.subscribeLayout,
    () => id === undefined || visiblePages(engine.getLayout()).includes(id),
  );
};

/**
 * Called once, when the page is taken away for good: at the beginning of its move, so that the page below is right when
 * it is seen. A page that only lies below another, or below the PIN, isn't left.
 */
export const usePageLeft = (onLeave: () => void): void => {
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
 * Called once, when the page is first seen. The roots of all tabs stand soon after the start, and a page that nobody has
 * looked at yet shouldn't ask the site for anything.
 */
export const useFirstAppear = (onFirstAppear: () => void): void => {
  const isVisible = useScreenVisible();
  const hasAppeared = useRef(false);
  const appear = useEffectEvent(onFirstAppear);
  useEffect(() => {
    if (!isVisible || hasAppeared.current) return;
    // After the page's first frame, which the requests would else hold up.
    const timer = setTimeout(() => {
      hasAppeared.current = true;
      appear();
    });
    return () => clearTimeout(timer);
  }, [isVisible]);
};
