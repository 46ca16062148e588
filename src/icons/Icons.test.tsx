/** @jest-environment node */
import {renderToStaticMarkup} from 'react-dom/server';

import {palette} from './colours';
import {Icons, type IconName, type IconProps} from './Icons';

/**
 * Goes through `Icons[name]`, as the app's callers would, and yields plain text, so the tests
 * below read attributes with regular expressions and need no DOM.
 */
const draw = (name: IconName, props: IconProps = {}) => {
  const Icon = Icons[name];
  return renderToStaticMarkup(<Icon {...props} />);
};

/**
 * Takes the first width and height in the markup. The leading space keeps `stroke-width` from
 * matching. A missing attribute becomes NaN, which fails the comparisons instead of passing
 * unnoticed.
 */
const sizeOf = (svg: string) => [/ width="([^"]+)"/, / height="([^"]+)"/].map((part) => Number(part.exec(svg)?.[1]));

const themeMain = palette.main;
// `palette` is one mutable object shared with the drawings. Without this reset, a colour set by
// one test would leak into the tests that run after it.
afterEach(() => {
  palette.main = themeMain;
});

it('draws every icon', () => {
  const names = Object.keys(Icons) as IconName[];
  // Without a lower bound, an empty or nearly empty `Icons` would pass, since the loop would have
  // little to check.
  expect(names.length).toBeGreaterThan(100);
  for (const name of names) {
    const svg = draw(name);
    // The name stands on both sides of the comparison so that a failure tells which icon is
    // broken.
    expect([name, svg]).toEqual([name, expect.stringMatching(/^<svg.*<(path|circle|rect)/)]);
    // A wrong number in a computed path doesn't throw; it ends up as the text NaN or undefined in
    // an attribute.
    expect([name, svg]).not.toEqual([name, expect.stringMatching(/NaN|undefined/)]);
    expect([name, Math.min(...sizeOf(svg)) > 0]).toEqual([name, true]);
  }
});

it('returns undefined for an unknown name, with a single warning', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const missing = 'Unicorn' as IconName;
  // The name is read twice on purpose: a single read couldn't show that the second lookup stays
  // silent.
  expect([Icons[missing], Icons[missing]]).toEqual([undefined, undefined]);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

// The rows pin down the fallbacks: size 0 gives the default of 48, `NotAssigned` ignores size 24
// but obeys width and height, and a logo given only a width of 180 keeps its height of 182.
it.each<[IconName, IconProps, [width: number, height: number]]>([
  ['Donations', {size: 56}, [56, 56]],
  ['BlankProfile', {size: 0}, [48, 48]],
  ['NotAssigned', {size: 24}, [48, 48]],
  ['NotAssigned', {width: 24, height: 24}, [24, 24]],
  ['DeleteInfo', {}, [24, 24]],
  ['LogoFernhop', {width: 180}, [180, 182]],
  ['Clock', {size: 20}, [20, 20]],
])('%s with %j has the size %j', (name, props, size) => {
  expect(sizeOf(draw(name, props))).toEqual(size);
});

it.each<[IconName, IconProps, string]>([
  ['StatusCancelled', {}, '#FF9500'],
  ['StatusCancelled', {red: true}, '#D50000'],
  ['Search', {}, 'white'],
  ['Search', {dark: true}, '#354052'],
  ['CheckIcon', {disabled: false}, '#123456'],
  ['CheckIcon', {disabled: true}, '#CECFD3'],
  ['LargeFavourite', {}, '#919DB5'],
  ['LargeFavourite', {filled: true}, '#123456'],
  ['LargeFavourite', {filled: true, fill: 'tomato'}, 'tomato'],
  ['BorderPhone', {}, '#123456'],
  // Line icons accept the caller's colour as `stroke` or `fill`.
  ['Login', {stroke: 'tomato'}, 'tomato'],
  ['ArrowRight', {fill: 'tomato'}, 'tomato'],
])('%s with %j is %s after the theme has changed', (name, props, colour) => {
  // The icons were imported while the old colour was set, so the expected colour appears only if a
  // drawing calls `main()` when it renders.
  palette.main = '#123456';
  // Gathers the paints of the whole drawing. Duplicates collapse in the set and `none` is dropped,
  // so exactly one colour may remain.
  const paints = [...draw(name, props).matchAll(/ (?:fill|stroke)="([^"]+)"/g)].map(([, paint]) => paint);
  expect([...new Set(paints)].filter((paint) => paint !== 'none')).toEqual([colour]);
});

it('recolours the people of Groups, not the square behind them', () => {
  const tinted = draw('Groups', {stroke: 'tomato'});
  expect([tinted.includes('stroke="tomato"'), tinted.includes('#354052')]).toEqual([true, false]);
  expect(tinted).toContain('<rect');
  expect(draw('Groups', {hideRect: true})).not.toContain('<rect');
});

it('shows a solid star for a favourite, and in the filter while `filled` is off', () => {
  // An outline has a second contour inside the first.
  const isSolid = (name: IconName, filled: boolean) => {
    // Relies on the star being the last path of each of these icons. Each contour starts with one
    // M, so one M means solid and two mean an outline.
    const star = [...draw(name, {filled}).matchAll(/ d="([^"]+)"/g)].at(-1)?.[1];
    return star?.match(/M/g)?.length === 1;
  };
  for (const name of ['Favourite', 'LargeFavourite'] as const) {
    expect([isSolid(name, true), isSolid(name, false)]).toEqual([true, false]);
  }
  expect([isSolid('FavouriteFilter', true), isSolid('FavouriteFilter', false)]).toEqual([false, true]);
});
