import {useSyncExternalStore} from 'react';

import {afterBack, allPages, emptyLayout, topPage, visiblePages, type Layout} from './layout';
import type {PageId, ScreenOptions} from './types';

/** An open page: its screen, the screen's properties and options such as the top bar. */
export type Page = {id: PageId; screenId: string; props: Record<string, unknown>; options: ScreenOptions};

type PageEvents = {
  /** A text button of the page's top bar was pressed. */
  button: (buttonId: string) => void;
  /** Back was pressed while the page was visible. Returns true if the page has handled it. */
  back: () => boolean;
};

type Listener = () => void;
type Handlers = {[Name in keyof PageEvents]: Set<PageEvents[Name]>};

/**
 * Holds the layout and the pages, and notifies the view and the pages of changes. A command is a function from one
 * layout to the next; `change` resolves when the view has rendered the result.
 */
const createEngine = () => {
  // Kept together, so that the view reports exactly the version that it has rendered.
  let state = {layout: emptyLayout, version: 0};
  let renderedVersion = 0;
  let isRendered = false;
  let nextId = 0;
  const pages = new Map<PageId, Page>();
  const handlers = new Map<PageId, Handlers>();
  const sending = new Set<{id: PageId}>();
  const layoutListeners = new Set<Listener>();
  const pageListeners = new Set<Listener>();
  const appearListeners = new Set<(page: Page) => void>();
  let waiting: {version: number; resolve: () => void}[] = [];

  const resolveRendered = () => {
    const ready = waiting.filter((wait) => !isRendered || wait.version <= renderedVersion);
    waiting = waiting.filter((wait) => !ready.includes(wait));
    ready.forEach((wait) => wait.resolve());
  };

  const notifyPages = () => pageListeners.forEach((listener) => listener());

  const isSending = (id: PageId) => [...sending].some((entry) => entry.id === id);

  return {
    getLayout: () => state.layout,
    getState: () => state,
    getPage: (id: PageId) => pages.get(id),

    addPage(screenId: string, props: Record<string, unknown>, options: ScreenOptions): PageId {
      const id = `page${++nextId}`;
      pages.set(id, {id, screenId, props, options});
      return id;
    },

    updatePage(id: PageId, change: (page: Page) => Page) {
      const page = pages.get(id);
      if (!page) return;
      pages.set(id, change(page));
      notifyPages();
    },

    change(edit: (current: Layout) => Layout): Promise<void> {
      const before = state.layout;
      const next = edit(before);
      const kept = new Set(allPages(next));
      for (const id of pages.keys()) if (!kept.has(id)) pages.delete(id);
      // If nothing has changed, there is no rendering to wait for.
      if (next === before) return Promise.resolve();
      const version = state.version + 1;
      state = {layout: next, version};
      layoutListeners.forEach((listener) => listener());

      const seen = visiblePages(before);
      for (const id of visiblePages(next)) {
        const page = pages.get(id);
        if (page && !seen.includes(id)) appearListeners.forEach((listener) => listener(page));
      }
      if (!isRendered) return Promise.resolve();
      return new Promise((resolve) => waiting.push({version, resolve}));
    },

    /** The view reports the version that it has rendered, or null when it is unmounted, which ends all waiting. */
    reportRendered(reported: number | null) {
      isRendered = reported !== null;
      if (reported !== null) renderedVersion = reported;
      resolveRendered();
    },

    on<Name extends keyof PageEvents>(id: PageId, name: Name, handler: PageEvents[Name]) {
      if (!handlers.has(id)) handlers.set(id, {button: new Set(), back: new Set()});
      const all = handlers.get(id)!;
      const notifyIfBack = () => name === 'back' && notifyPages();
      (all[name] as Set<unknown>).add(handler);
      notifyIfBack();
      return () => {
        (all[name] as Set<unknown>).delete(handler);
        notifyIfBack();
        if (Object.values(all).every((set) => set.size === 0)) handlers.delete(id);
      };
    },

    onAppear(listener: (page: Page) => void) {
      appearListeners.add(listener);
    },

    /** Prevents the user from leaving a page until the returned function is called. */
    startSending(id: PageId) {
      const entry = {id};
      sending.add(entry);
      notifyPages();
      return () => {
        sending.delete(entry);
        notifyPages();
      };
    },

    isSending,

    pressButton(id: PageId, buttonId: string) {
      if (isSending(id)) return;
      [...(handlers.get(id)?.button ?? [])].forEach((listener) => listener(buttonId));
    },

    /** Whether a page handles Back itself or can't be left at the moment. The swipe back is disabled then. */
    asksBeforeBack: (id: PageId) => isSending(id) || Boolean(handlers.get(id)?.back.size),

    /** Handles Android's Back key. Returns false if the app should be left. */
    pressBack(): boolean {
      const {layout} = state;
      // Back never closes a lock, not even while the lock's code is still loading.
      if (layout.locks.length) return true;
      const candidates = [...visiblePages(layout)].reverse();
      for (const id of candidates) {
        if (layout.menuOpen && id === topPage(layout)) break;
        if (isSending(id)) return true;
        for (const handle of [...(handlers.get(id)?.back ?? [])].reverse()) if (handle()) return true;
      }
      const next = afterBack(layout);
      if (!next) return false;
      void this.change(() => next);
      return true;
    },

    subscribeLayout(listener: Listener) {
      layoutListeners.add(listener);
      return () => void layoutListeners.delete(listener);
    },
    subscribePages(listener: Listener) {
      pageListeners.add(listener);
      return () => void pageListeners.delete(listener);
    },
  };
};

export const engine = createEngine();

export const useLayout = () => useSyncExternalStore(engine.subscribeLayout, engine.getState);

/** Returns those of the pages that handle Back themselves or can't be left at the moment. */
export const usePagesHandlingBack = (ids: PageId[]): PageId[] =>
  useSyncExternalStore(engine.subscribePages, () => ids.filter(engine.asksBeforeBack).join(' ')).split(' ');

/** Whether the page is sending something and can't be left. */
export const useIsSending = (id: PageId): boolean =>
  useSyncExternalStore(engine.subscribePages, () => engine.isSending(id));

export const usePage = (id: PageId) => useSyncExternalStore(engine.subscribePages, () => engine.getPage(id));
