/*
 * Draws the pictures that stand in for a missing contact photo, on a canvas of 48. Each drawing
 * starts with the same pale disc and lays a darker figure over it, so the disc has to come first.
 * Details inside a figure are made either by painting over it in the disc's colour or by cutting
 * holes with the even-odd rule. The colours are constants and don't follow the theme.
 */
import {Circle, Path} from '#/platform/svg';

import {white} from '../colours';
import {icon} from '../icon';
import {box, circle} from '../outlines';

// Placeholders for contacts without a picture: a grey figure on a pale disc.

const canvas = '0 0 48 48';
/**
 * Also paints the door and windows of `BlankHousehold`, which look like openings only while they
 * match the disc.
 */
const pale = '#EBECF0';
const figure = '#AEB4B7';

/**
 * One element reused by the icons below. That works because it depends on neither props nor the
 * theme.
 */
const disc = <Circle cx={24} cy={24} r={24} fill={pale} />;
const head = circle(24, 18.5, 7);
/** The shoulders end on the disc's own edge. */
const shoulders = 'M7.9 41.8C9.7 34.2 15.7 30 24 30s14.3 4.2 16.1 11.8A24 24 0 0 1 7.9 41.8z';

/**
 * The head ends at y = 25.5 and the shoulders start at 30. As they don't overlap, the even-odd
 * rule cuts nothing out.
 */
export const BlankProfile = icon(canvas, {size: 48}, () => (
  <>
    {disc}
    <Path d={head + shoulders} fill={figure} fillRule="evenodd" />
  </>
));

export const BlankHousehold = icon(canvas, {size: 48}, () => (
  <>
    {disc}
    <Path
      d="M22.7 11.5a2 2 0 0 1 2.6 0l13 11.2a1 1 0 0 1-.7 1.8H35.5V35a1.5 1.5 0 0 1-1.5 1.5H14a1.5 1.5 0 0 1-1.5-1.5V24.5H10.4a1 1 0 0 1-.7-1.8z"
      fill={figure}
    />
    <Path d="M21.5 36.5v-7a1 1 0 0 1 1-1h3a1 1 0 0 1 1 1v7z" fill={pale} />
    <Path d={box(15.7, 22.5, 4, 4, 0.6)} fill={pale} />
    <Path d={box(28.3, 22.5, 4, 4, 0.6)} fill={pale} />
    <Path d={box(15.7, 29, 4, 4, 0.6)} fill={pale} />
    <Path d={box(28.3, 29, 4, 4, 0.6)} fill={pale} />
  </>
));

/**
 * Three rows of three windows. With a width of 3 and a step of 4.2 the columns span 18.3 to 29.7,
 * centred on 24.
 */
const towerWindows = [14, 19.5, 25].flatMap((y) => [18.3, 22.5, 26.7].map((x) => box(x, y, 3, 3, 0.4)));

/**
 * Windows and door lie inside the tower's box, so the even-odd rule makes them holes that show the
 * disc. They must not overlap: the last windows end at y = 28 and the door begins at 31.5.
 */
export const BlankOrganization = icon(canvas, {size: 48}, () => (
  <>
    {disc}
    <Path
      d={[box(14.5, 10, 19, 27, 1.5), ...towerWindows, 'M21.5 37v-5.5h5V37z'].join('')}
      fill={figure}
      fillRule="evenodd"
    />
  </>
));

/** 48 x 48 unless `width` and `height` are given; `size` is ignored. */
export const NotAssigned = icon(canvas, {width: 48, height: 48}, () => (
  <>
    {disc}
    <Path d={head} fill={figure} />
    <Path d={shoulders} fill={figure} />
    <Circle cx={39.7} cy={39.4} r={7.7} fill={white} />
    <Path d={circle(39.7, 39.4, 6.7) + circle(39.7, 39.4, 5.9)} fill={figure} fillRule="evenodd" />
    <Path d="M37.25 37.9A2.45 2.45 0 1 1 40.25 40.29V41.3H39.15V39.25H39.7A1.35 1.35 0 1 0 38.35 37.9z" fill={figure} />
    <Path d={circle(39.7, 42.6, 0.7)} fill={figure} />
  </>
));
