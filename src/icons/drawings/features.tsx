/*
 * Draws the menu icons in slate, which stays the same in every theme. Icons made only of outlines
 * go through `feature`; those that need filled parts, groups or a caller's line width build their
 * shapes by hand and spread `lines` or `weighted` onto them. Which of the two they spread decides
 * whether `strokeWidth` has an effect inside the drawing.
 */
import {Circle, G, Path, Rect} from '#/platform/svg';

import {slate} from '../colours';
import {icon, lineIcons, type IconProps} from '../icon';
import {box, circle, dot} from '../outlines';

// Icons of the app's features, as used in menus: lines on a canvas of 28, with about 4 free on every side.

const canvas = '0 0 28 28';
/**
 * The constant is wrapped in a function because `lineIcons` is given its colour as a function, as
 * with `main` elsewhere.
 */
const feature = lineIcons({canvas: 28, colour: () => slate});
/**
 * `as const` keeps values such as 'round' as literal types, which the SVG props can accept where a
 * plain string would be too wide.
 */
const lines = {stroke: slate, strokeWidth: '1.5', strokeLinecap: 'round', strokeLinejoin: 'round'} as const;
/**
 * Replaces only the line width. A caller's `strokeWidth` of 2 makes `Donations` bolder, while
 * `Surveys`, which spreads `lines` directly, stays at 1.5. The default applies when the prop is
 * missing or undefined.
 */
const weighted = ({strokeWidth = '1.5'}: IconProps) => ({...lines, strokeWidth});

/** Invisible; makes the icon's whole square pressable. */
const backing = <Rect width={28} height={28} fill="#D8D8D8" fillOpacity="0.01" />;

/**
 * The group sets its own stroke and takes just the line width from the props, so a caller's
 * `stroke` leaves these lines slate.
 */
export const Donations = icon(canvas, {size: 28}, (props) => (
  <G {...weighted(props)}>
    <Path d="M7 16.2h2.6c1 0 1.9.3 2.6.9l1.3 1.1h3.2a1.55 1.55 0 0 1 0 3.1h-3.6M17.9 19.2l3.7-2.3a1.6 1.6 0 0 1 1.8 2.6l-5.7 4.2a4 4 0 0 1-3.2.7L7 22.9" />
    <Path d="M15 13.2c-3.1-2.1-4.9-3.8-4.9-6a2.65 2.65 0 0 1 4.9-1.4" />
    <Path d="M15 13.2c3.1-2.1 4.9-3.8 4.9-6A2.65 2.65 0 0 0 15 5.8" />
    <Path d="M4 15.2v8.8" />
  </G>
));

/**
 * The sign in the coin is a filled outline, not a line. It sets `stroke` to none because it would
 * otherwise inherit the group's line of 1.5, which would blot its thin shape.
 */
export const Contributions = icon(canvas, {size: 28}, (props) => (
  <G {...weighted(props)}>
    <Path d="M6.6 13.5h-.2l-2.2 5.3a2.5 2.5 0 0 0-.2 1V22.5a1.5 1.5 0 0 0 1.5 1.5h17a1.5 1.5 0 0 0 1.5-1.5V19.8a2.5 2.5 0 0 0-.2-1l-2.2-5.3h-.2" />
    <Path d="M4 20h20" />
    <Path d="M11 17.4h6" />
    <Circle cx={14} cy={9} r={6} />
    <Path
      d="M15.47 6.9A1.7 1.7 0 1 0 14 9.45 .8.8 0 1 1 13.31 10.65L12.53 11.1A1.7 1.7 0 1 0 14 8.55 .8.8 0 1 1 14.69 7.35ZM13.55 5.2h.9V6.4h-.9ZM13.55 11.6h.9v1.2h-.9Z"
      fill={slate}
      stroke="none"
    />
  </G>
));

/**
 * The backing stays outside the group. Inside, it would inherit the stroke and show as a frame
 * around the icon. It can be painted last because its opacity of 0.01 hides nothing.
 */
export const News = icon(canvas, {size: 28}, (props) => (
  <>
    <G {...weighted(props)}>
      <Path d="M6 5h11.5a1.5 1.5 0 0 1 1.5 1.5V20.5a2.5 2.5 0 0 0 2.5 2.5h-15A2.5 2.5 0 0 1 4 20.5V7a2 2 0 0 1 2-2z" />
      <Path d="M7.5 10h8" />
      <Path d="M7.5 14h8" />
      <Path d="M7.5 18h3" />
      <Path d="M19 10h3.5A1.5 1.5 0 0 1 24 11.5v9a2.5 2.5 0 0 1-2.5 2.5" />
    </G>
    {backing}
  </>
));

export const Surveys = icon(canvas, {size: 28}, () => (
  <G {...lines}>
    <Path d="M10 18v-3.5" />
    <Path d="M14 18v-8" />
    <Path d="M18 18v-5.5" />
    <Rect x={6} y={6} width={16} height={16} rx={3} />
  </G>
));

export const Petitions = icon(canvas, {size: 28}, (props) => (
  <G {...weighted(props)}>
    <Path d="M8 18.5v-12A2.5 2.5 0 0 1 10.5 4h9A2.5 2.5 0 0 1 22 6.5V22a2 2 0 0 1-2 2" />
    <Path d="M11.5 9.2l2.2 2.2 4.3-4.4" />
    <Path d="M15.3 13.7v1.8" />
    <Path d="M18 13.7v1.8" />
    <Path d="M5 18.5h12a1 1 0 0 1 1 1V22a2 2 0 0 0 2 2H7.5A3.5 3.5 0 0 1 4 20.5v-1a1 1 0 0 1 1-1z" />
  </G>
));

/**
 * The caller's values are spread after `lines`, so they win; in the reverse order `stroke` and
 * `strokeWidth` would be overridden. The backing has its own fill and lies outside the group, so
 * recolouring doesn't touch it. It is drawn unless `hideRect` is set.
 */
export const Groups = icon(canvas, {width: 28, height: 28}, ({hideRect, fill, stroke = slate, strokeWidth = '1.5'}) => (
  <>
    <G {...lines} {...{fill, stroke, strokeWidth}}>
      <Circle cx={10} cy={10.2} r={3} />
      <Circle cx={19} cy={10.2} r={3} />
      <Path d="M4 21.5c0-3.7 2.4-5.8 6-5.8s6 2.1 6 5.8z" />
      <Path d="M17.6 15.8a7 7 0 0 1 1.4-.1c3.2 0 5 2.1 5 5.8h-4.8" />
    </G>
    {!hideRect && backing}
  </>
));

/**
 * The rectangle's raw coordinates reach y = 37, beyond the canvas. Turning it by -90 degrees
 * around (6, 23) swaps its sides, so it covers x from 6 to 20 and y from 7 to 23. `lines` is
 * spread on single shapes because the bars and the dot are filled without a stroke.
 */
export const Cases = icon(canvas, {size: 28}, () => (
  <>
    <Path d="M9.5 4H20a3 3 0 0 1 3 3v12.5" {...lines} />
    <Rect x={6} y={23} width={16} height={14} rx={3} transform="rotate(-90 6 23)" {...lines} />
    <Path d="M9.3 12.7l1.4 1.4 2.6-2.8" {...lines} />
    <Path d={box(14.4, 12, 3, 1.5, 0.75)} fill={slate} />
    <Path d={circle(10.6, 18, 1)} fill={slate} />
    <Path d={box(13, 17.25, 4.4, 1.5, 0.75)} fill={slate} />
  </>
));

export const Events = icon(canvas, {size: 28}, () => (
  <G {...lines}>
    <Path d="M14 24.2c-4.7-4.5-7.5-8.3-7.5-12.2a7.5 7.5 0 0 1 15 0c0 3.9-2.8 7.7-7.5 12.2z" />
    <Path d={circle(14, 12, 2.75)} />
  </G>
));

/**
 * The first two rows begin with a tick and the third with a dot, centred at y = 20.8 like the line
 * beside it.
 */
export const Activities = feature(
  'M4.5 8l1.7 1.7 3-3.2M4.5 14.3l1.7 1.7 3-3.2M13 8.2h10.5M13 14.5h10.5M13 20.8h10.5',
  dot(6.7, 20.8),
);

/**
 * The dots are spread into separate arguments, since `feature` takes any number of outlines. The
 * second row has two dots, so the month seems to end early.
 */
export const Calendar = feature(
  box(5, 6, 18, 17.5, 3),
  'M5 11.5h18M10 4v4M18 4v4',
  ...[10, 14, 18].map((x) => dot(x, 15.5)),
  ...[10, 14].map((x) => dot(x, 19.3)),
);

export const Contacts = feature(
  box(6.5, 4, 17, 20, 3),
  circle(15, 11, 2.5),
  'M10.5 19.5c0-2.8 1.7-4.2 4.5-4.2s4.5 1.4 4.5 4.2M4.5 9.5h4M4.5 14h4M4.5 18.5h4',
);

/**
 * The connecting lines stop at the circles. The lower one starts at 7.2 + 3.2 = 10.4 and ends at
 * 20.8 - 3.2 = 17.6; moving a circle or changing its radius means adjusting the lines too.
 */
export const Relationships = feature(
  circle(14, 7.5, 3.2),
  circle(7.2, 20, 3.2),
  circle(20.8, 20, 3.2),
  'M12.5 10.4 8.7 17.2M15.5 10.4l3.8 6.8M10.4 20h7.2',
);

export const Memberships = feature(circle(14, 10.5, 6.5), 'M9.6 15.4 8.2 24l5.8-3 5.8 3-1.4-8.6M11.3 10.7l2 2 3.5-3.7');

export const Notes = feature(
  'M8 4.5h12a3 3 0 0 1 3 3v9L15.5 24H8a3 3 0 0 1-3-3V7.5a3 3 0 0 1 3-3zM23 16.5h-5a2.5 2.5 0 0 0-2.5 2.5v5M9.5 10h9M9.5 14h5',
);

export const Tags = feature(
  'M5 7a2 2 0 0 1 2-2h6.8a3 3 0 0 1 2.1.9l7.2 7.2a2.6 2.6 0 0 1 0 3.7l-6.3 6.3a2.6 2.6 0 0 1-3.7 0l-7.2-7.2a3 3 0 0 1-.9-2.1z',
  circle(10.3, 10.3, 1.6),
);

export const FacebookWorkplace = feature(
  box(4, 9, 20, 14, 3),
  'M10 9V7a2.5 2.5 0 0 1 2.5-2.5h3A2.5 2.5 0 0 1 18 7v2M4 15.5h20M14 14v3',
);

export const Notification = feature(
  'M14 4.5a6.5 6.5 0 0 0-6.5 6.5c0 5.5-2.5 7.2-2.5 9h18c0-1.8-2.5-3.5-2.5-9A6.5 6.5 0 0 0 14 4.5zM11.3 23.2a3 3 0 0 0 5.4 0',
);

export const SelectContactIndividual = feature(circle(14, 9.3, 4.3), 'M5.5 23.5c.3-4.7 3.5-7 8.5-7s8.2 2.3 8.5 7z');

export const SelectContactHousehold = feature(
  'M4.5 13.5 14 5l9.5 8.5M7 11.5V21.5a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V11.5M11.5 23.5V17h5v6.5',
);

export const SelectContactOrganization = feature(
  'M6 23.5V6.5a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2v17M17 11.5h3a2 2 0 0 1 2 2v10M4 23.5h20M10 9.5h3M10 14h3M10 18.5h3',
);

export const Info = feature(circle(14, 14, 9.7), 'M14 13.2v6', dot(14, 9.2));

/**
 * A gear with eight teeth around (14, 14), joined by arcs of radius 7.7. Opposite points add up to
 * 28, as 4.1 and 23.9 do, so a change to one tooth has to be mirrored to keep the gear even.
 */
export const Settings = feature(
  circle(14, 14, 3.2),
  'M11.7 6.6L12.3 4.1L15.7 4.1L16.3 6.6A7.7 7.7 0 0 1 17.6 7.2L19.8 5.8L22.2 8.2L20.8 10.4A7.7 7.7 0 0 1 21.4 11.7L23.9 12.3L23.9 15.7L21.4 16.3A7.7 7.7 0 0 1 20.8 17.6L22.2 19.8L19.8 22.2L17.6 20.8A7.7 7.7 0 0 1 16.3 21.4L15.7 23.9L12.3 23.9L11.7 21.4A7.7 7.7 0 0 1 10.4 20.8L8.2 22.2L5.8 19.8L7.2 17.6A7.7 7.7 0 0 1 6.6 16.3L4.1 15.7L4.1 12.3L6.6 11.7A7.7 7.7 0 0 1 7.2 10.4L5.8 8.2L8.2 5.8L10.4 7.2A7.7 7.7 0 0 1 11.7 6.6z',
);

export const Logout = feature('M12.5 5H8a3 3 0 0 0-3 3v12a3 3 0 0 0 3 3h4.5M11.5 14H23M18.7 9.5 23.2 14l-4.5 4.5');

/**
 * The line between the circles runs from 7.5 + 2 = 9.5 to 20.5 - 2 = 18.5, so it touches both
 * edges without entering them.
 */
export const Agenda = feature(circle(7, 7.5, 2), circle(7, 20.5, 2), 'M7 9.5v9M12.5 7.5h11M12.5 14h7M12.5 20.5h11');

export const Venues = feature('M4.5 11 14 5l9.5 6zM7.5 14.5v5.5M14 14.5v5.5M20.5 14.5v5.5M4.5 23.5h19');

/**
 * A radius of 3.8 is half the box's width of 7.6, which gives the microphone round ends. The
 * holder's arc reaches down to 13.2 + 7.5 = 20.7, where the stand begins.
 */
export const Speakers = feature(box(10.2, 4, 7.6, 12.5, 3.8), 'M6.5 13.2a7.5 7.5 0 0 0 15 0M14 20.7V24M10 24h8');
