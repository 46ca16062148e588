/*
 * Holds path strings that icon modules pass on as outlines or join with further ones. They carry
 * no colour, size or line width; the maker that draws them adds those. Each string starts with its
 * own move command, so strings can be joined in any order.
 */
import {box, circle, dot} from '../outlines';

// Shapes that several icons share, on a canvas of 24.

export const envelope = `${box(3.5, 5.5, 17, 13, 2.5)}M4.3 7.2l6.7 5a1.7 1.7 0 0 0 2 0l6.7-5`;

export const pencil =
  'M4.5 19.5l1-4.3L15.9 4.8a1.9 1.9 0 0 1 2.7 0l.6.6a1.9 1.9 0 0 1 0 2.7L8.8 18.5zM13.9 6.8l3.3 3.3';

export const trashCan =
  'M4.5 7h15M9 7V5.5A1.5 1.5 0 0 1 10.5 4h3A1.5 1.5 0 0 1 15 5.5V7M6.3 7l.8 11.2A2 2 0 0 0 9.1 20h5.8a2 2 0 0 0 2-1.8L17.7 7M10.3 11v5M13.7 11v5';

export const qrCode =
  [box(4, 4, 6, 6, 1), box(14, 4, 6, 6, 1), box(4, 14, 6, 6, 1)].join('') +
  'M14 14h2.5v2.5M20 14v2.5M14 17.5V20M17.5 20H20';

export const card = `${box(3, 5.5, 18, 13, 2.5)}${circle(8.5, 10.5, 1.7)}M5.8 15.5c.2-1.5 1.2-2.2 2.7-2.2s2.5.7 2.7 2.2M14.5 10h3.5M14.5 13.7h3.5`;

/**
 * The hands are one line that bends at the centre (12, 12), so the joint has no gap.
 */
export const clock = `${circle(12, 12, 8.5)}M12 7.2V12l3.2 2`;

/**
 * The two rings run from y = 3.7 to 7.2 and so cross the page's upper edge at 5.5.
 */
export const calendarPage = `${box(4, 5.5, 16, 14.5, 2.5)}M4 10h16M8.5 3.7v3.5M15.5 3.7v3.5`;

/** Telephone receiver, after the one of the Material icons. */
export const handset =
  'M6.6 10.8c1.4 2.8 3.8 5.1 6.6 6.6l2.2-2.2c.3-.3.7-.4 1-.2 1.1.4 2.3.6 3.6.6.6 0 1 .4 1 1V20c0 .6-.4 1-1 1C10.6 21 3 13.4 3 4c0-.6.4-1 1-1h3.5c.6 0 1 .4 1 1 0 1.2.2 2.4.6 3.6.1.3 0 .7-.2 1z';

/**
 * The arc starts at 21 - 10.7 = 10.3, the height of the hole's centre, so the hole sits
 * concentrically in the round head.
 */
export const pin = `M12 21c-4.2-4-6.5-7.2-6.5-10.7a6.5 6.5 0 0 1 13 0c0 3.5-2.3 6.7-6.5 10.7z${circle(12, 10.3, 2.3)}`;

export const dots = [dot(6, 12), dot(12, 12), dot(18, 12)].join('');
