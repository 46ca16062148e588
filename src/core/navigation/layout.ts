import type {PageId, TabItem} from './types';

/** A root or a modal: one stack of pages, or one for each tab. */
export type Layer = {
  id: string;
  stacks: PageId[][];
  selected: number;
  tabs?: TabItem[];
  /** Page of the side menu. */
  menu?: PageId;
};

/** Everything on the screen. The first layer is the root, the others are modals; overlays and locks lie above them. */
export type Layout = {layers: Layer[]; menuOpen: boolean; overlays: PageId[]; locks: PageId[]};

export const emptyLayout: Layout = {layers: [], menuOpen: false, overlays: [], locks: []};

const last = <T>(list: T[]): T | undefined => list[list.length - 1];

const editLayers = (layout: Layout, edit: (layer: Layer) => Layer): Layout => {
  const layers = layout.layers.map(edit);
  return layers.some((layer, i) => layer !== layout.layers[i]) ? {...layout, layers} : layout;
};

/** Changes the stack that holds `page`. For a page outside the stacks (menu, overlay), changes the visible stack. */
const editStack = (layout: Layout, page: PageId, edit: (stack: PageId[]) => PageId[]): Layout => {
  const isInLayout = layout.layers.some(({stacks}) => stacks.some((stack) => stack.includes(page)));
  const top = last(layout.layers);
  return editLayers(layout, (layer) => {
    let changed = false;
    const stacks = layer.stacks.map((stack, i) => {
      const isTarget = isInLayout ? stack.includes(page) : layer === top && i === layer.selected;
      const next = isTarget ? edit(stack) : stack;
      changed ||= next !== stack;
      return next;
    });
    return changed ? {...layer, stacks} : layer;
  });
};

/** Replaces everything except the locks: nothing that happens below the PIN may remove it. */
export const withRoot = (layout: Layout, root: Layer): Layout => ({
  ...emptyLayout,
  layers: [root],
  locks: layout.locks,
});

export const withPushed = (layout: Layout, from: PageId, page: PageId): Layout =>
  editStack(layout, from, (stack) => [...stack, page]);

/**
 * Removes the page and those above it from its stack, but never a stack's first page. Changes nothing if the page is no
 * longer open, for example because the user has closed it before a response arrived.
 */
export const withPopped = (layout: Layout, page: PageId): Layout => {
  if (!allPages(layout).includes(page)) return layout;
  return editStack(layout, page, (stack) => {
    const at = stack.includes(page) ? stack.indexOf(page) : stack.length - 1;
    return at > 0 ? stack.slice(0, at) : stack;
  });
};

export const withPoppedTo = (layout: Layout, page: PageId): Layout =>
  editStack(layout, page, (stack) => (last(stack) === page ? stack : stack.slice(0, stack.indexOf(page) + 1)));

export const withPoppedToFirst = (layout: Layout, page: PageId): Layout =>
  editStack(layout, page, (stack) => (stack.length > 1 ? stack.slice(0, 1) : stack));

export const withModal = (layout: Layout, modal: Layer): Layout => ({...layout, layers: [...layout.layers, modal]});

export const withoutModal = (layout: Layout, page: PageId): Layout => {
  const layers = layout.layers.filter((layer, i) => i === 0 || !layer.stacks.some((stack) => stack.includes(page)));
  return layers.length === layout.layers.length ? layout : {...layout, layers};
};

export const withoutModals = (layout: Layout): Layout =>
  layout.layers.length > 1 ? {...layout, layers: layout.layers.slice(0, 1)} : layout;

/** Removes modals, menu and overlays, so that only the root and the locks are left. */
export const withRootOnly = (layout: Layout): Layout => {
  const root = withoutModals(layout);
  return root.menuOpen || root.overlays.length ? {...root, menuOpen: false, overlays: []} : root;
};

export const withTab = (layout: Layout, selected: number): Layout =>
  editLayers(layout, (layer) =>
    layer.tabs && selected !== layer.selected && layer.stacks[selected]?.length ? {...layer, selected} : layer,
  );

export const withMenu = (layout: Layout, menuOpen: boolean): Layout =>
  menuOpen === layout.menuOpen || !layout.layers[0]?.menu ? layout : {...layout, menuOpen};

export const withOverlay = (layout: Layout, page: PageId): Layout => ({
  ...layout,
  overlays: [...layout.overlays, page],
});

export const withLock = (layout: Layout, page: PageId): Layout => ({...layout, locks: [...layout.locks, page]});

/** Removes an overlay or a lock. */
export const without = (layout: Layout, page: PageId): Layout => {
  const overlays = layout.overlays.filter((id) => id !== page);
  const locks = layout.locks.filter((id) => id !== page);
  const isSame = overlays.length === layout.overlays.length && locks.length === layout.locks.length;
  return isSame ? layout : {...layout, overlays, locks};
};

/** The page on top of the visible stack. */
export const topPage = (layout: Layout): PageId | undefined => {
  const layer = last(layout.layers);
  return layer && last(layer.stacks[layer.selected] ?? []);
};

/** The pages that the user can see. If there is a lock, that is the lock alone. */
export const visiblePages = (layout: Layout): PageId[] => {
  const lock = last(layout.locks);
  if (lock) return [lock];
  const menu = layout.menuOpen && layout.layers.length === 1 ? layout.layers[0].menu : undefined;
  return [topPage(layout), menu, ...layout.overlays].filter((page) => page !== undefined);
};

/** The pages below this one in its stack, beginning with the first. */
export const pagesBelow = (layout: Layout, page: PageId): PageId[] => {
  const stack = layout.layers.flatMap(({stacks}) => stacks).find((pages) => pages.includes(page)) ?? [];
  return stack.slice(0, stack.indexOf(page));
};

export const allPages = (layout: Layout): PageId[] => [
  ...layout.layers.flatMap(({stacks, menu}) => [...stacks.flat(), ...(menu ? [menu] : [])]),
  ...layout.overlays,
  ...layout.locks,
];

/** The layout after Back, if no page handles it. Null if the app should be left. */
export const afterBack = (layout: Layout): Layout | null => {
  if (layout.locks.length) return layout;
  if (layout.menuOpen) return withMenu(layout, false);
  const overlay = last(layout.overlays);
  if (overlay) return without(layout, overlay);
  const page = topPage(layout);
  if (!page) return null;
  const popped = withPopped(layout, page);
  if (popped !== layout) return popped;
  return layout.layers.length > 1 ? withoutModal(layout, page) : null;
};
