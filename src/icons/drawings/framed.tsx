/*
 * Draws icons that sit in a frame. `framed` joins frame and motif into one path filled with the
 * even-odd rule, so each contour inside another switches between paint and hole. The colour is
 * read when the icon is drawn and so follows the theme. The QR code is built separately, from grey
 * strokes and one bracket turned four times.
 */
import {Path} from '#/platform/svg';

import {grey, main} from '../colours';
import {icon, type SizeRule} from '../icon';
import {box, circle} from '../outlines';

// Icons in a frame. Each quick button below a contact's name is a single shape of frame and motif.

const framed = (canvas: string, rule: SizeRule, ...outlines: string[]) =>
  icon(canvas, rule, () => <Path d={outlines.join('')} fill={main()} fillRule="evenodd" />);

const square = {width: 30, height: 30};
/**
 * The inner box is inset by 1.2 and its radius is 6 - 1.2 = 4.8, which keeps the border equally
 * wide around the corners.
 */
const frame = box(0, 0, 30, 30, 6) + box(1.2, 1.2, 27.6, 27.6, 4.8);

/**
 * The motif lies within both boxes of the frame, so it is the third contour and is painted again.
 * Its two parts must not overlap, or the shared area would become a hole.
 */
export const BorderEmail = framed(
  '0 0 30 30',
  square,
  frame,
  'M9 9.5h12a1.5 1.5 0 0 1 1.2.6L15 15.1 7.8 10.1A1.5 1.5 0 0 1 9 9.5z',
  'M7.5 11.6l7.07 4.9a.75.75 0 0 0 .86 0l7.07-4.9V19a1.5 1.5 0 0 1-1.5 1.5H9A1.5 1.5 0 0 1 7.5 19z',
);

export const BorderPhone = framed(
  '0 0 30 30',
  square,
  frame,
  'M10.7 14c1.15 2.26 3 4.1 5.26 5.26l1.76-1.76c.22-.22.53-.29.81-.19.9.3 1.86.46 2.85.46.44 0 .8.36.8.8v2.79c0 .44-.36.8-.8.8C13.87 22.16 7.8 16.09 7.8 8.58c0-.44.36-.8.8-.8h2.8c.44 0 .8.36.8.8 0 1 .16 1.96.46 2.85.09.28.02.59-.2.82z',
);

/**
 * The second contour hollows out the page below y = 9.5 and leaves the header solid. Twelve dots
 * fill the hole, and the one at (16.8, 18.6) has radius 2.2 instead of 1.1. The comparison can be
 * exact because both sides are the same literals.
 */
export const BorderCalendar = framed(
  '0 0 28 30',
  {width: 28, height: 30},
  box(0, 1, 28, 28, 5) + 'M1.2 9.5h25.6V24a3.8 3.8 0 0 1-3.8 3.8H5A3.8 3.8 0 0 1 1.2 24z',
  ...[13.8, 18.6, 23.4].flatMap((y) =>
    [5.6, 11.2, 16.8, 22.4].map((x) => circle(x, y, x === 16.8 && y === 18.6 ? 2.2 : 1.1)),
  ),
);

/** A QR code in a viewfinder with a bracket at each corner. */
export const QrCodeGray = icon('0 0 24 24', {width: 24, height: 24}, () => (
  <>
    {[0, 90, 180, 270].map((turn) => (
      <Path
        key={turn}
        d="M0 5V2.5A2.5 2.5 0 0 1 2.5 0H5v1.2H2.5A1.3 1.3 0 0 0 1.2 2.5V5z"
        fill={grey}
        transform={`rotate(${turn} 12 12)`}
      />
    ))}
    <Path
      d={[box(5, 5, 4.8, 4.8), box(14.2, 5, 4.8, 4.8), box(5, 14.2, 4.8, 4.8)].join('')}
      stroke={grey}
      strokeWidth={1.2}
      strokeLinejoin="round"
    />
    <Path
      d="M12 5v2.2M5 12h2.2M12 10v2h-2M14.5 12H19M12 14.7V19M14.5 14.7h2v2M19 14.7v2.3M14.7 19H19"
      stroke={grey}
      strokeWidth={1.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
