/*
 * Draws the pictures for actions on a record in two ways. Plain line icons hand their path strings
 * to `entry`, which fixes the canvas and the colour; the rest give `icon` a view box, a default
 * size and a function that returns the shapes. The theme's colour is passed as the function `main`
 * or called inside the drawing function, so a colour set after loading still takes effect. Calling
 * `main()` at the top level would freeze the default colour.
 */
import {Circle, G, Path, Rect} from '#/platform/svg';

import {grey, main, paleGrey, white} from '../colours';
import {icon, lineIcons} from '../icon';
import {box, circle, star} from '../outlines';

// Icons for actions on a record: buttons at its bottom and entries of bottom sheets.

const entry = lineIcons({canvas: 28, colour: main});

export const LargeDelete = entry(
  'M5 8h18M10.5 8V6A1.5 1.5 0 0 1 12 4.5h4A1.5 1.5 0 0 1 17.5 6v2M7 8l1 13.3A2.4 2.4 0 0 0 10.4 23.5h7.2a2.4 2.4 0 0 0 2.4-2.2L21 8M12 12.5v6.5M16 12.5v6.5',
);
export const LargeEdit = entry(
  'M5 23l1.2-5.2L18.6 5.4a2.2 2.2 0 0 1 3.1 0l.9.9a2.2 2.2 0 0 1 0 3.1L10.2 21.8zM16.3 7.7l4 4',
);
/**
 * This icon and the next two share one ring, so only the mark inside tells them apart. Change its
 * centre or radius in all three together.
 */
export const Enable = entry(circle(14, 14, 9.5), 'M9.7 14.3l3 3 5.8-6');
/**
 * The slash runs from 7.3 to 20.7 on both axes, which is about 9.5 from the centre each way, so
 * its ends meet the ring of radius 9.5.
 */
export const Disable = entry(circle(14, 14, 9.5), 'M7.3 7.3l13.4 13.4');
export const Remove = entry(circle(14, 14, 9.5), 'M9.5 14h9');
/**
 * The arc has radius 6.25 and drops 12.5, from y = 10 to 22.5. That makes it an exact half circle;
 * a new drop needs a radius of half its length.
 */
export const Rejoin = entry('M9.5 5.5 5 10l4.5 4.5M5 10h11.5a6.25 6.25 0 0 1 0 12.5H9');
export const ImageTakePhoto = entry(
  'M7 8.5h2.7l1.4-2.3a1.5 1.5 0 0 1 1.3-.7h3.2a1.5 1.5 0 0 1 1.3.7l1.4 2.3H21a3 3 0 0 1 3 3V19.5a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3z',
  circle(14, 15.2, 4),
);
export const ImageFromLibrary = entry(
  box(4, 5.5, 20, 17, 3),
  circle(9.7, 10.8, 1.8),
  'M4.5 20l5.3-4.7a1.5 1.5 0 0 1 2 0l2.7 2.5 3.7-4a1.5 1.5 0 0 1 2.2 0l3.6 3.9',
);

/** The caller's `fill` colours the star, solid or not. */
export const LargeFavourite = icon('0 0 28 28', {width: 28, height: 28}, ({filled, fill}) => (
  <Path d={star(4, 4, 20, filled ? 0 : 1.3)} fill={fill ?? (filled ? main() : paleGrey)} fillRule="evenodd" />
));

export const EditBlue = icon('0 0 22 22', {width: 22, height: 22}, () => (
  <Path
    d="M6 13.6 11.4 8.2l2.5 2.5L8.5 16.1H6.3a.3.3 0 0 1-.3-.3zM12.2 7.4l1.3-1.3a.8.8 0 0 1 1.1 0l1.4 1.4a.8.8 0 0 1 0 1.1l-1.3 1.3z"
    fill={main()}
  />
));

/**
 * Centres 5 apart with a radius of 1.5 leave a gap of 2 between the dots. Each circle is a closed
 * contour, so the three can be joined into one path.
 */
export const Dots = icon('0 0 21 20', {width: 21, height: 20}, () => (
  <Path d={[5.5, 10.5, 15.5].map((x) => circle(x, 10.5, 1.5)).join('')} fill={main()} />
));

export const Share = icon('0 0 24 24', {size: 24}, () => (
  <Path
    d="M14 5l7 7-7 7v-4.1C9 14.9 5.5 16.5 3 20 4 14 7.5 10 14 9z"
    stroke={grey}
    strokeWidth={1.25}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
));

/**
 * Fill and stroke are set once on the group and inherited by both paths. The stroke has the fill's
 * colour and adds 0.1 on each side, which makes the arrow slightly bolder.
 */
export const Reply = icon('0 0 20 20', {width: 20, height: 20}, () => (
  <G fill={main()} stroke={main()} strokeWidth={0.2}>
    <Path d="M4 17.1V7.6a3 3 0 0 1 3-3h8.4v.86H7A2.14 2.14 0 0 0 4.86 7.6v9.5z" />
    <Path d="M13 2l3 3.03L13 8l-.6-.6L14.8 5.03 12.4 2.6z" />
  </G>
));

/**
 * The white plate comes first because later shapes paint over earlier ones. The inner box of the
 * body lies 1.2 inside the outer one on every side, and the even-odd rule turns it into a hole,
 * leaving a border of 1.2.
 */
export const Privacy = icon('0 0 12 15', {size: 16}, () => (
  <>
    <Rect width={12} height={15} fill={white} />
    <Path d={box(0.8, 5.8, 10.4, 8.4, 1.2) + box(2, 7, 8, 6)} fill={paleGrey} fillRule="evenodd" />
    <Path d="M2.4 6V4a3.6 3.6 0 0 1 7.2 0v2H8.4V4a2.4 2.4 0 0 0-4.8 0v2z" fill={paleGrey} />
    <Circle cx={6} cy={10} r={1.5} fill={paleGrey} />
  </>
));

/**
 * Drawn on a canvas of 28 but shown at 24, so lengths shrink by 24/28. The bars are filled boxes,
 * not strokes; the lid's radius of 0.8 is half its height of 1.6, which rounds its ends fully.
 */
export const DeleteInfo = icon('0 0 28 28', {width: 24, height: 24}, () => (
  <G fill={main()}>
    <Path d={box(5, 6.1, 18.6, 1.6, 0.8)} />
    <Path d="M11.6 6.9V4.5A1.5 1.5 0 0 1 13.1 3h2.6a1.5 1.5 0 0 1 1.5 1.5v2.4h-1.55V4.55h-2.5V6.9z" />
    <Path d="M6.6 7.7 7.6 22.2a2.8 2.8 0 0 0 2.8 2.6h7.8a2.8 2.8 0 0 0 2.8-2.6L22 7.7H20.45L19.45 22.1a1.25 1.25 0 0 1-1.25 1.15H10.4A1.25 1.25 0 0 1 9.15 22.1L8.15 7.7z" />
    <Path d={box(11, 11, 1.55, 9.3, 0.77)} />
    <Path d={box(16, 11, 1.55, 9.3, 0.77)} />
  </G>
));

/**
 * Two circles around the same centre. Filled with the even-odd rule they give a ring 0.6 wide;
 * without that rule the result could be a full disc.
 */
const photoRing = circle(7.65, 7.45, 6.8) + circle(7.65, 7.45, 6.2);

/**
 * The canvas of 15 is shown at 30, so each unit counts double and the ring is 1.2 wide. The white
 * disc must stay first, or it would cover the ring and the plus.
 */
export const AddPhoto = icon('0 0 15 15', {width: 30, height: 30}, () => (
  <>
    <Circle cx={7.5} cy={7.5} r={7.5} fill={white} />
    <Path d={photoRing} fill={main()} fillRule="evenodd" />
    <Path d="M7 3.7h1.4v3h2.9v1.4H8.4v3H7v-3H4.1V6.7H7z" fill={main()} />
  </>
));

/**
 * Unlike `AddPhoto` it has no white disc, so whatever lies behind the icon shows through the ring.
 */
export const EditPhoto = icon('0 0 15 15', {width: 30, height: 30}, () => (
  <>
    <Path d={photoRing} fill={main()} fillRule="evenodd" />
    <G stroke={main()} strokeWidth={0.7} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M5.4 9.6l.4-1.7 3.5-3.5a.6.6 0 0 1 .85 0l.45.45a.6.6 0 0 1 0 .85L7.1 9.2z" />
      <Path d="M8.5 5.2 9.8 6.5" />
    </G>
  </>
));
