/*
 * Draws the small icons of rows, fields and chips. Three makers, `mark`, `press` and `small`, each
 * fix a colour and a size, and an icon is mostly a call to one of them with path strings. Several
 * strings come from `./shared`, so one shape can appear in more than one style. Icons with filled
 * or two-coloured parts use `icon` directly and rely on the order of their shapes.
 */
import {Circle, Path} from '#/platform/svg';

import {grey, main, paleGrey, white} from '../colours';
import {icon, lineIcons} from '../icon';
import {box, circle} from '../outlines';
import {calendarPage, clock, dots, envelope, handset, pin} from './shared';

// Icons in rows, fields and chips: explanatory ones are grey, pressable ones have the theme's colour.

const mark = lineIcons({canvas: 24, colour: () => grey});
/**
 * Receives `main` itself, not its result, because the theme's colour can change after this module
 * is loaded.
 */
const press = lineIcons({canvas: 24, colour: main});
/** For use beside small text. */
const small = lineIcons({canvas: 24, size: 16, weight: 1.8, colour: () => paleGrey});

export const MailGray = mark(envelope);
/**
 * The same receiver serves `CalendarCall` in the small style, so a change to `handset` shows in
 * both.
 */
export const Phone = mark(handset);
export const Website = mark(
  circle(12, 12, 8.5),
  'M3.5 12h17M12 3.5c2.3 2.5 3.5 5.3 3.5 8.5s-1.2 6-3.5 8.5c-2.3-2.5-3.5-5.3-3.5-8.5S9.7 6 12 3.5z',
);
export const Location = mark(pin);
export const Files = mark(
  'M19.8 11.3l-7.9 7.9a4.7 4.7 0 0 1-6.7-6.7l8.3-8.3a3.15 3.15 0 0 1 4.45 4.45l-8.1 8.1a1.6 1.6 0 0 1-2.25-2.25l7.2-7.2',
);
/**
 * The page of `CalendarEvent` plus three short entries.
 */
export const CalendarPicker = mark(calendarPage, 'M8 13.5h2.5M13.5 13.5H16M8 16.7h2.5');
export const DotsGray = mark(dots);
export const CloseGray = mark('M7.5 7.5l9 9M16.5 7.5l-9 9');
export const NotificationClose = mark('M7 7l10 10M17 7 7 17');

/**
 * The lids and the pupil are one string used by both password icons. Switching between them adds
 * or removes the slash and leaves the eye in place.
 */
const eye = `M2.8 12C4.8 8 8 6 12 6s7.2 2 9.2 6c-2 4-5.2 6-9.2 6s-7.2-2-9.2-6z${circle(12, 12, 2.8)}`;
export const PassShow = mark(eye);
export const PassHide = mark(eye, 'M4.5 19.5l15-15');

/**
 * Calls its own maker for a size and weight that none of the three above offers.
 */
export const WriteComment = lineIcons({canvas: 24, size: 20, weight: 1.7, colour: () => grey})(
  'M6.5 4.5h11A2.5 2.5 0 0 1 20 7v7.5a2.5 2.5 0 0 1-2.5 2.5H11l-4.5 3.5V17A2.5 2.5 0 0 1 4 14.5V7a2.5 2.5 0 0 1 2.5-2.5zM8 9h8M8 12.5h5',
);
/**
 * Drawn on a canvas of 16, so its coordinates don't fit the makers for 24. Grey is only the
 * default: a caller's `stroke` or `fill` replaces it.
 */
export const ArrowRight = lineIcons({canvas: 16, colour: () => grey})('M5.5 3 10.5 8l-5 5');

export const Clock = small(clock);
/**
 * The halves mirror each other at y = 12: 3.5 pairs with 20.5 and 7.2 with 16.8, each adding up to
 * 24.
 */
export const Duration = small('M6.5 3.5h11M6.5 20.5h11M8 3.5v3.7L12 12l4-4.8V3.5M8 20.5v-3.7L12 12l4 4.8v3.7');
export const CalendarActivity = small('M4.5 7l1.5 1.5 2.8-3M4.5 15.5L6 17l2.8-3M12.5 7.5h7.5M12.5 16H20');
/**
 * The second person is smaller, and its shoulders are left open on the side where the first one
 * stands.
 */
export const CalendarMeeting = small(
  circle(8.5, 9, 2.8),
  circle(16.3, 9.5, 2.3),
  'M3 18.5c.2-3.2 2.2-4.7 5.5-4.7s5.3 1.5 5.5 4.7zM17.5 18.5H21c-.1-2.9-1.7-4.4-4.5-4.4',
);
export const CalendarTask = small(
  box(4, 7.5, 16, 12, 2.5),
  'M8.5 7.5V6A2 2 0 0 1 10.5 4h3a2 2 0 0 1 2 2v1.5M4 12.5h16',
);
export const CalendarEvent = small(calendarPage);
export const CalendarCall = small(handset);

/** Removes a selected item from a list of chips. */
export const ClearGray = icon('0 0 16 16', {size: 16}, () => (
  <>
    <Path d={circle(8, 8, 7)} fill={grey} />
    <Path d="M5.5 5.5l5 5M10.5 5.5l-5 5" stroke={white} strokeWidth={1.4} strokeLinecap="round" />
  </>
));

/**
 * Its horizontal bar is the same as that of `Minus`, so swapping the two icons doesn't shift the
 * bar.
 */
export const Plus = press('M12 5.5v13M5.5 12h13');
export const Minus = press('M5.5 12h13');
export const Next = press('M4.5 12h15M13 5.5l6.5 6.5-6.5 6.5');
/**
 * The shoulders break off on the right to leave room for the plus, which spans 14.5 to 20.5.
 */
export const SelectContact = press(
  circle(10, 8.3, 3.5),
  'M3.5 19c.2-3.8 2.5-5.7 6.5-5.7 1.3 0 2.4.2 3.3.6M17.5 13.5v6M14.5 16.5h6',
);
/**
 * The crease starts at the tip (20.5, 3.5) and moves by 9.7 both ways to (10.8, 13.2), the inner
 * corner of the plane. Moving that corner means changing the crease too.
 */
export const SendMessage = press('M20.5 3.5 3.5 9.7l7.3 3.5 3.5 7.3zM20.5 3.5l-9.7 9.7');

/** Marks a place on a map; its tip is the middle of the lower edge. */
export const CheckIn = icon('0 0 40 40', {size: 40}, () => (
  <>
    <Path
      d="M20 39.2C12.3 30.5 8 23.5 8 16.5a12 12 0 0 1 24 0c0 7-4.3 14-12 22.7z"
      fill={main()}
      stroke={white}
      strokeWidth={1.5}
    />
    <Circle cx={20} cy={16.5} r={4.5} fill={white} />
  </>
));

/** Shown for an attached file that has no preview. */
export const PdfBlue = icon('0 0 28 28', {size: 48}, () => (
  <>
    <Path
      d="M8 3.5h8.5L22.5 9.5V22a2.5 2.5 0 0 1-2.5 2.5H8A2.5 2.5 0 0 1 5.5 22V6A2.5 2.5 0 0 1 8 3.5zM16.5 3.5V8a1.5 1.5 0 0 0 1.5 1.5h4.5"
      stroke={main()}
      strokeWidth={1.2}
      strokeLinejoin="round"
    />
    <Path
      d="M8.8 19.5v-5H10.2a1.5 1.5 0 0 1 0 3H8.8M13 14.5v5h.9a2.5 2.5 0 0 0 0-5zM17.8 19.5v-5h2.4M17.8 17h2"
      stroke={main()}
      strokeWidth={1}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
