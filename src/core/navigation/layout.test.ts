import {
  afterBack,
  emptyLayout,
  topPage,
  visiblePages,
  withLock,
  withMenu,
  withModal,
  withoutModal,
  withOverlay,
  withPopped,
  withPoppedTo,
  withPushed,
  withRoot,
  withRootOnly,
  withTab,
  type Layout,
} from './layout';

const tab = {label: '', screen: '', icon: 0, selectedIcon: 0, crmComponent: ''};
const tabs = withRoot(emptyLayout, {
  id: 'tabs',
  stacks: [['calendar'], ['contacts'], []],
  selected: 0,
  tabs: [tab, tab, tab],
  menu: 'menu',
});
const modal = (page: string) => ({id: page, stacks: [[page]], selected: 0});

describe('layout', () => {
  it('pushes onto the stack of the calling page, even on a hidden tab', () => {
    const layout = withPushed(tabs, 'contacts', 'person');
    expect(layout.layers[0].stacks).toEqual([['calendar'], ['contacts', 'person'], []]);
    expect(topPage(layout)).toBe('calendar');
  });

  it('pushes onto the visible stack from the menu and overlays', () => {
    expect(topPage(withPushed(withTab(tabs, 1), 'menu', 'person'))).toBe('person');
  });

  it('pops a page with those above it, but never the first of a stack', () => {
    const deep = ['a', 'b', 'c'].reduce((layout, page) => withPushed(layout, 'calendar', page), tabs);
    expect(withPopped(deep, 'b').layers[0].stacks[0]).toEqual(['calendar', 'a']);
    expect(withPoppedTo(deep, 'a').layers[0].stacks[0]).toEqual(['calendar', 'a']);
    expect(withPopped(tabs, 'calendar')).toBe(tabs);
  });

  it('never selects a tab without pages, such as More', () => {
    expect(withTab(tabs, 2)).toBe(tabs);
  });

  it('keeps a lock when the root changes, and hides everything below it', () => {
    const locked = withRoot(withOverlay(withLock(tabs, 'pin'), 'more'), modal('login'));
    expect(visiblePages(locked)).toEqual(['pin']);
    expect(afterBack(locked)).toBe(locked);
  });

  it('goes back through menu, overlays, pages and modals, and then leaves the app', () => {
    let layout: Layout | null = withMenu(withPushed(tabs, 'calendar', 'event'), true);
    layout = withOverlay(withModal(layout, modal('settings')), 'more');
    const seen: unknown[] = [];
    for (; layout; layout = afterBack(layout)) seen.push([topPage(layout), layout.menuOpen, layout.overlays.length]);
    expect(seen).toEqual([
      ['settings', true, 1],
      ['settings', false, 1],
      ['settings', false, 0],
      ['event', false, 0],
      ['calendar', false, 0],
    ]);
  });

  it('removes everything above the root except a lock', () => {
    const covered = withLock(withOverlay(withModal(withMenu(tabs, true), modal('settings')), 'more'), 'pin');
    expect(withRootOnly(covered)).toEqual({...tabs, locks: ['pin']});
    expect(withRootOnly(tabs)).toBe(tabs);
  });

  it('removes a modal, but never the root', () => {
    const two = withModal(withModal(tabs, modal('a')), modal('b'));
    expect(withoutModal(two, 'a').layers.map(({id}) => id)).toEqual(['tabs', 'b']);
    expect(withoutModal(tabs, 'calendar')).toBe(tabs);
  });
});
