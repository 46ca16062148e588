/*
 * Draws white icons from SVG path data on a canvas 24 units wide. Most come from one `lineIcons`
 * family, which joins the outlines into a single path and strokes it white unless the caller
 * passes `stroke` or `fill`. The last three call `icon` directly because a prop changes their
 * drawing: `dark` the stroke colour, `filled` the star. They choose their colours themselves, so
 * `stroke` and `fill` have no effect on them.
 */
import {Path} from '#/platform/svg';

import {slate, white} from '../colours';
import {icon, lineIcons} from '../icon';
import {circle, dot, star} from '../outlines';
import {card, envelope, pencil, qrCode, trashCan} from './shared';

// Buttons of the top bar: white lines on a canvas of 24, for a coloured background.

const button = lineIcons({canvas: 24, colour: () => white});
const canvas = '0 0 24 24';
/**
 * Without a `size` key, `measure` returns this object as it is, so the prop `size` does nothing
 * for these icons; `width` and `height` still work.
 */
const fixed = {width: 24, height: 24};
const lines = {strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round', fill: 'none'} as const;

export const Add = button('M12 5v14M5 12h14');
export const Delete = button(trashCan);
export const Edit = button(pencil);
export const Back = button('M14.8 4.5 7.3 12l7.5 7.5');
export const AndroidBack = button('M11.5 5.5 5 12l6.5 6.5M5 12h14.5');
export const Burger = button('M4 7h16M4 12h16M4 17h16');
export const Filter = button('M4 4.5h16v3l-6 6.5v6.5l-4-2.5v-4l-6-6.5z');
export const Login = button('M13.5 4.5H17A2.5 2.5 0 0 1 19.5 7v10a2.5 2.5 0 0 1-2.5 2.5h-3.5M4.5 12h10M10.7 8l4 4-4 4');
export const Mail = button(envelope);
export const More = button(dot(5.5, 12), dot(12, 12), dot(18.5, 12));
export const Download = button('M12 4v11.3M7.2 10.5l4.8 4.8 4.8-4.8M4.5 19.5h15');
export const QrCode = button(qrCode);
export const Ticket = button(
  'M5 6h14a1.5 1.5 0 0 1 1.5 1.5v2a2.5 2.5 0 0 0 0 5v2A1.5 1.5 0 0 1 19 18H5a1.5 1.5 0 0 1-1.5-1.5v-2a2.5 2.5 0 0 0 0-5v-2A1.5 1.5 0 0 1 5 6zM14.5 9v1M14.5 11.7v1M14.5 14.3v1',
);
export const Sync = button(
  'M19.5 9.5A8 8 0 0 0 5.3 8L4.5 9.3M4.5 4.8v4.5H9M4.5 14.5A8 8 0 0 0 18.7 16l.8-1.3M19.5 19.2v-4.5H15',
);
export const Close = button('M6 6l12 12M18 6 6 18');
export const MembershipCard = button(card);

/**
 * The handle starts where the ring crosses the diagonal: 11 + 6.25 × 0.707 ≈ 15.4.
 */
export const Search = icon(canvas, fixed, ({dark}) => (
  <Path d={`${circle(11, 11, 6.25)}M15.4 15.4l4.1 4.1`} stroke={dark ? slate : white} {...lines} />
));

/**
 * A band of 0 gives a solid star. With 1.3 on a side of 18, `star` adds a second outline at about
 * 0.69 of the size, and even-odd filling leaves its inside empty.
 */
export const Favourite = icon(canvas, fixed, ({filled}) => (
  <Path d={star(3, 3, 18, filled ? 0 : 1.3)} fill={white} fillRule="evenodd" />
));

/** Without `filled` the star is solid, which means that only favourites are listed. */
export const FavouriteFilter = icon(canvas, fixed, ({filled}) => (
  <>
    <Path d="M13.3 12.8v-1l6-6v-3h-16v3l6 6v9l1.7-1.3" stroke={white} {...lines} />
    <Path d={star(12.4, 12.8, 9.9, filled ? 1.2 : 0)} fill={white} fillRule="evenodd" />
  </>
));
