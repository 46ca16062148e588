import {agendaDays, firstShownDay, gridStep, venueColumns} from './agendaDays';

it('lists the days of the sessions by date, across years', () => {
  const days = ['2027-01-02', '2026-12-31', '2027-01-02', '2026-02-01'];
  expect(agendaDays(days.map((day) => ({start_time: `${day} 09:00:00`})))).toEqual([
    '2026-02-01',
    '2026-12-31',
    '2027-01-02',
  ]);
});

it.each([
  ['today', '2026-05-05', '2026-05-05'],
  ['the next day with sessions', '2026-05-04', '2026-05-05'],
  ['the last day if the event is over', '2027-01-01', '2026-05-07'],
])('opens on %s', (_, today, shown) => {
  expect(firstShownDay(['2026-05-03', '2026-05-05', '2026-05-07'], today)).toBe(shown);
});

it.each([
  [[60, 19], 1.6],
  [[20], 1.3],
  [[29, 45], 1.3],
  [[30], 1],
  [[], 1],
])('stretches a day with sessions of %j minutes by %d', (lengths, step) => {
  const sessions = lengths.map((minutes) => ({
    start_time: '2026-05-04 09:00:00',
    end_time: minutes === 60 ? '2026-05-04 10:00:00' : `2026-05-04 09:${minutes}:00`,
  }));
  expect(gridStep(sessions)).toBe(step);
});

it('orders venues by weight, then by their first session, and puts unknown ones last', () => {
  const venues = [
    {id: '1', weight: '10'},
    {id: '2', weight: '2'},
    {id: '3', weight: '2'},
  ];
  const sessions = [{venue_id: 9, venue_name: 'Tent'}, {venue_id: 3}, {venue_id: 1}, {venue_id: 2}, {venue_id: 3}];
  const columns = venueColumns(sessions, venues);
  expect(columns.map(({venue, sessions: own}) => [venue.id, own.length])).toEqual([
    ['3', 2],
    ['2', 1],
    ['1', 1],
    [9, 1],
  ]);
  expect(columns[3].venue.name).toBe('Tent');
});
