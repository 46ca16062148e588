import {makeOpenGuard} from './openGuard';

describe('opening screens', () => {
  afterEach(() => jest.useRealTimers());

  const open = new Set<string>();
  const guard = () => makeOpenGuard({anyWithin: 1000, sameWithin: 2500, isOpen: (page) => open.has(page)});
  const later = (ms: number) => jest.setSystemTime(100_000 + ms);
  const same = {passProps: {id: 1}};
  beforeEach(() => {
    jest.useFakeTimers({now: 100_000});
    open.clear();
    open.add('page1');
  });

  it('ignores a second tap, for the same screen longer than for others', () => {
    const {allows, rememberOpened} = guard();
    expect(allows('a', same)).toBe(true);
    rememberOpened('a', same, 'page1');
    const allowed = (ms: number, screen: string) => {
      later(ms);
      return allows(screen, same);
    };
    expect([allowed(900, 'b'), allowed(1000, 'b'), allowed(2400, 'a'), allowed(2500, 'a')]).toEqual([
      false,
      true,
      false,
      true,
    ]);
    // The phone's clock was corrected by an hour.
    expect(allowed(-3_600_000, 'b')).toBe(true);
  });

  it('lets a closed page open again at once', () => {
    const {allows, rememberOpened} = guard();
    rememberOpened('a', same, 'page1');
    open.delete('page1');
    expect(allows('a', same)).toBe(true);
  });

  it('delays a page that the app opens by itself, but never opens it twice', () => {
    const {allows, waitingTime, rememberOpened} = guard();
    rememberOpened('a', same, 'page1');
    later(400);
    expect(waitingTime('b', {isAutomatic: true})).toBe(600);
    later(60_000);
    expect(allows('a', {...same, isAutomatic: true})).toBe(false);
    expect(allows('a', {passProps: {id: 2}, isAutomatic: true})).toBe(true);
  });
});
