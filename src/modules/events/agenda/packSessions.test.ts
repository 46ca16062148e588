import {packSessions} from './packSessions';

const at = (time: string) => `2026-03-29 ${time}:00`;
const session = (name: string, start: string, end?: string) => ({
  name,
  start_time: at(start),
  end_time: end && at(end),
});

const pack = (...sessions: ReturnType<typeof session>[]) =>
  packSessions(sessions, {firstHour: 0, hourHeight: 100}).map(({name, top, height}) => [name, top, height]);

it.each([
  [
    'draws a session that follows on another together with it, and what both overlap over them',
    [session('B', '09:00', '12:00'), session('C', '10:00', '11:00'), session('A', '09:00', '10:00')],
    [
      ['A', 900, 100],
      ['C', 1000, 100],
      ['B', 900, 300],
    ],
  ],
  [
    'keeps sessions apart that only touch',
    [session('late', '10:00', '10:30'), session('early', '09:15', '10:00'), session('later', '10:00', '11:00')],
    [
      ['early', 925, 75],
      ['late', 1000, 50],
      ['later', 1000, 100],
    ],
  ],
  [
    'gives an hour to a session without an end',
    [session('open', '01:30'), session('next', '02:15', '02:45')],
    [
      ['open', 150, 100],
      ['next', 225, 50],
    ],
  ],
  ['has nothing to draw without sessions', [], []],
])('%s', (_, sessions, boxes) => {
  expect(pack(...sessions)).toEqual(boxes);
});

it('measures from the first hour that is shown', () => {
  const [box] = packSessions([session('talk', '09:00', '10:00')], {firstHour: 8, hourHeight: 68});
  expect(box).toMatchObject({top: 68, height: 68});
});
