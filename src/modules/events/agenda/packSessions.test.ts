import {packSessions} from './packSessions';

const at = (time: string) => `2026-03-29 ${time}:00`;
const session = (name: string, start: string, end?: string) => ({
  name,
  start_time: at(start),
  end_time: end && at(end),
});

const pack = (...sessions: ReturnType<typeof session>[]) =>
  packSessions(sessions, {firstHour: 0, hourHeight: 100}).map(({name, top, height, overlapCount, place}) => [
    name,
    top,
    height,
    `${place + 1} of ${overlapCount}`,
  ]);

it.each([
  [
    'places overlapping sessions side by side, and a later one below an earlier one if there is room',
    [session('B', '09:00', '12:00'), session('C', '10:00', '11:00'), session('A', '09:00', '10:00')],
    [
      ['A', 900, 100, '1 of 2'],
      ['C', 1000, 100, '1 of 2'],
      ['B', 900, 300, '2 of 2'],
    ],
  ],
  [
    'gives the whole width to a session that ends when the next ones begin',
    [session('late', '10:00', '10:30'), session('early', '09:15', '10:00'), session('later', '10:00', '11:00')],
    [
      ['early', 925, 75, '1 of 1'],
      ['late', 1000, 50, '1 of 2'],
      ['later', 1000, 100, '2 of 2'],
    ],
  ],
  [
    'gives an hour to a session without an end, or with an end before its start',
    [session('open', '01:30'), session('next', '02:15', '02:45'), session('odd', '04:00', '03:00')],
    [
      ['open', 150, 100, '1 of 2'],
      ['next', 225, 50, '2 of 2'],
      ['odd', 400, 100, '1 of 1'],
    ],
  ],
  ['returns nothing without sessions', [], []],
])('%s', (_, sessions, boxes) => {
  expect(pack(...sessions)).toEqual(boxes);
});

it('positions sessions from the first hour that is shown', () => {
  const [box] = packSessions([session('talk', '09:00', '10:00')], {firstHour: 8, hourHeight: 68});
  expect(box).toMatchObject({top: 68, height: 68});
});
