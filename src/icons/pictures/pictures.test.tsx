/** @jest-environment node */
import {renderToStaticMarkup} from 'react-dom/server';

import {palette} from '../colours';
import {CheckedImage} from './CheckedImage';
import {error} from './error';
import {noActivities} from './noActivities';
import {noCases} from './noCases';
import {noEvents} from './noEvents';
import {noNotes} from './noNotes';
import {noNotifications} from './noNotifications';
import {noPermission} from './noPermission';
import {shades} from './parts';
import {searchEmpty} from './searchEmpty';

/**
 * The keys double as test names, so a failure names its picture.
 */
const pictures = {
  CheckedImage,
  error,
  noActivities,
  noCases,
  noEvents,
  noNotes,
  noNotifications,
  noPermission,
  searchEmpty,
};

/**
 * Keeps what the first group of each match captured. The pattern needs the g flag, because
 * matchAll throws without it.
 */
const all = (svg: string, pattern: RegExp) => [...svg.matchAll(pattern)].map(([, found]) => found);

it.each(Object.entries(pictures))('%s has gradients with unique ids, even if drawn twice', (_, Picture) => {
  const page = renderToStaticMarkup(
    <>
      <Picture />
      <Picture />
    </>,
  );
  // The space before id leaves out attributes that merely end in those letters.
  const defined = all(page, / id="([^"]+)"/g);
  expect(new Set(defined).size).toBe(defined.length);
  // Comparing both sets catches a reference without a gradient as well as a gradient that no shape
  // uses.
  expect(new Set(all(page, /url\(#([^)]+)\)/g))).toEqual(new Set(defined));
  expect(page).not.toMatch(/NaN|undefined/);
  // Phones accept 0.5% but ignore .5%.
  expect(page).not.toMatch(/"-?\.\d+%"/);
});

it('takes its size from the caller and its accent colour from the current theme', () => {
  const {link} = palette;
  // The palette is shared, so the colour is put back before the checks, where a failed one could
  // no longer skip that.
  palette.link = '#123456';
  const Picture = noNotes;
  const svg = renderToStaticMarkup(<Picture width={90} height={90} />);
  palette.link = link;
  expect(svg).toMatch(/^<svg[^>]* width="90"[^>]*viewBox="0 0 180 180"/);
  expect(svg).toContain('fill="#123456"');
  expect(svg).not.toContain(link);
});

it('shades a shadow in even steps', () => {
  // Both ends count, so 69 steps have 68 gaps. Red falls from 255 to 199, about 0.82 a gap, and
  // the second shade's 254.18 rounds to fe.
  const steps = shades(69, '#C7BCE3');
  expect([steps[0], steps[1], steps.at(-2), steps.at(-1)]).toEqual(['#ffffff', '#fefeff', '#c8bde3', '#c7bce3']);
});
