/**
 * The chart packages are ES modules by default, which Jest can't load. These conditions select their other format.
 * @jest-environment-options {"customExportConditions": ["umd", "node", "node-addons"]}
 */
import {layOutLines, type LineSeries} from './lineChartLayout';

/**
 * Less the layout's padding, this leaves an area from 50 to 310 across and from 30 to 260 down.
 */
const size = {width: 340, height: 350};
/**
 * Working in UTC keeps the days the same in any time zone. Days past the end of a month roll over,
 * so index 31 gives 2027-02-01.
 */
const dates = (length: number) =>
  Array.from({length}, (_, i) => new Date(Date.UTC(2027, 0, 1 + i)).toISOString().slice(0, 10));
const series = (...data: (number | string)[]): LineSeries => ({svg: {stroke: '#007aff'}, type: 'General', data});
const layOut = (data: LineSeries[], length: number) => layOutLines({data, dates: dates(length), period: 'days'}, size);

const numbersIn = (path: string) => path.match(/-?[\d.]+/g)!.map(Number);

// Without values, or with only zeros, the lowest and highest would both be 0, so the layout uses a
// scale from 0 to 1. The last case runs from -200 to 199, so zero lies inside the area and not on
// its lower edge.
test.each([
  ['no value', [], 0],
  ['one value', [series(7)], 1],
  ['only zeros', [series(0, 0, 0)], 3],
  ['400 values, some of them negative', [series(...dates(400).map((_, i) => i - 200))], 400],
])('%s: everything is inside the drawing', (_name, data, length) => {
  const {lines, area, dateTicks, valueTicks} = layOut(data, length);
  const xs = [...dateTicks.map(({x}) => x), ...lines.flatMap(({dots}) => dots.map(({x}) => x))];
  const ys = [...valueTicks.map(({y}) => y), ...lines.flatMap(({dots}) => dots.map(({y}) => y))];
  // An empty path has no numbers and match would return null, so '0' takes its place.
  for (const {path} of lines) numbersIn(path || '0').forEach((place) => expect(place).not.toBeNaN());
  xs.forEach((x) => expect(x >= area.left && x <= area.right).toBe(true));
  ys.forEach((y) => expect(y >= area.top && y <= area.bottom).toBe(true));
});

test('labels of many dates keep a distance, and up to sixteen are all shown', () => {
  expect(layOut([series(1)], 16).dateTicks).toHaveLength(16);
  // 400 dates are 260 / 399, or about 0.65, apart. Every 25th is labelled, which gives 16 labels
  // about 16.3 apart.
  const places = layOut([series(1)], 400).dateTicks.map(({x}) => x);
  expect(places.length).toBeGreaterThan(5);
  places.slice(1).forEach((x, i) => expect(x - places[i]).toBeGreaterThanOrEqual(14));
});

test('a value that is not a number leaves a gap, and one without neighbours is a dot', () => {
  // The path runs from 3 to 4, stops at 'x' and starts again at 8, hence two M commands. Only the
  // 8 has no neighbour with a value, so it is the one dot.
  const [line] = layOut([series('3', 4, 'x', '8')], 4).lines;
  expect(line.path.match(/M/g)).toHaveLength(2);
  expect(line.dots).toHaveLength(1);
});

test("a date's label depends on the period, and is the date as it came if there is none", () => {
  // Date labels come from the dates alone, so no series is needed.
  const label = (period: string) => layOutLines({data: [], dates: ['2027-03-05'], period}, size).dateTicks[0].label;
  expect(['months', 'years', 'weeks', 'days', 'eras'].map(label)).toEqual([
    'Mar 2027',
    '2027',
    '05 Mar',
    '05.03',
    '2027-03-05',
  ]);
});
