// The app's emblem on a canvas of 100: a fern frond that takes one hop and leaps up.

type Point = [number, number];

const [start, bend, pull, end]: Point[] = [
  [33.4, 92],
  [38, 62],
  [52, 30],
  [86, 10],
];

const along = (t: number, axis: 0 | 1) =>
  (1 - t) ** 3 * start[axis] +
  3 * t * (1 - t) ** 2 * bend[axis] +
  3 * t ** 2 * (1 - t) * pull[axis] +
  t ** 3 * end[axis];

const pointAt = (t: number): Point => [along(t, 0), along(t, 1)];

const directionAt = (t: number) => {
  const [from, to] = [pointAt(t - 0.01), pointAt(t + 0.01)];
  return Math.atan2(to[1] - from[1], to[0] - from[0]);
};

const move = ([x, y]: Point, angle: number, distance: number): Point => [
  x + Math.cos(angle) * distance,
  y + Math.sin(angle) * distance,
];

const text = (point: Point) => point.map((value) => value.toFixed(1)).join(' ');

/** A leaf is pointed at both ends and widest before its middle. */
const leaf = (from: Point, angle: number, length: number, width: number) => {
  const side = (turn: number) => text(move(move(from, angle, length * 0.4), angle + turn, length * width));
  return `M${text(from)}Q${side(-Math.PI / 2)} ${text(move(from, angle, length))}Q${side(Math.PI / 2)} ${text(from)}z`;
};

const stem = () => {
  const steps = Array.from({length: 25}, (_, i) => i / 24);
  const edge = (side: number) => steps.map((t) => text(move(pointAt(t), directionAt(t) + side, 2.8 - 1.6 * t)));
  return `M${[...edge(-Math.PI / 2), ...edge(Math.PI / 2).reverse()].join('L')}z`;
};

/** `at` is a pair's position on the stem, from 0 to 1. The returned parts may be joined into one path. */
const frond = (pairs: [at: number, length: number][], width: number) => {
  const leaves = (turn: number) =>
    pairs.map(([t, length]) => leaf(pointAt(t), directionAt(t) + turn, length, width)).join('');
  return {
    hop: 'M5 92a15.6 15.6 0 0 1 31.2 0a2.8 2.8 0 0 1-5.6 0a10 10 0 0 0-20 0a2.8 2.8 0 0 1-5.6 0z',
    stem: stem(),
    upperLeaves: leaves(-1.05),
    lowerLeaves: leaves(1.15),
    tip: leaf(pointAt(0.95), directionAt(0.95), 13, width),
  };
};

export const emblem = frond(
  [
    [0.3, 36],
    [0.43, 35],
    [0.55, 31],
    [0.66, 26],
    [0.76, 20],
    [0.85, 14],
    [0.93, 9],
  ],
  0.23,
);

/** Has fewer and broader leaves, which stay distinct at small sizes. */
export const smallEmblem = frond(
  [
    [0.32, 37],
    [0.52, 34],
    [0.7, 27],
    [0.86, 18],
  ],
  0.32,
);
