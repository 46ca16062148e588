/** What the layout needs to know of a session: times of the site's clock, "2026-05-04 09:30:00". */
export type TimedSession = {start_time: string; end_time?: string};

const DAY = 24;

/** Hours of the site's clock, which no summer time of the phone may shift. */
const hoursOf = (time: string) => Date.parse(`${time.replace(' ', 'T')}Z`) / 3_600_000;

/** From when to when. A session without an end is taken for an hour long. */
const spanOf = ({start_time, end_time}: TimedSession) => {
  const start = hoursOf(start_time);
  return {start, end: end_time ? hoursOf(end_time) : start + 1};
};

export const hoursLong = (session: TimedSession): number => {
  const {start, end} = spanOf(session);
  return end - start;
};

/**
 * Lays the sessions of one venue on a grid of hours that begins at `firstHour`. They come in the order in which they are
 * drawn, later ones over earlier ones: of those that hang together by overlaps, first a row in which one follows on the
 * other, then the next such row.
 */
export const packSessions = <Session extends TimedSession>(
  sessions: readonly Session[],
  {firstHour, hourHeight}: {firstHour: number; hourHeight: number},
): (Session & {top: number; height: number})[] => {
  type Spanned = {session: Session; start: number; end: number};
  const spanned = sessions
    .map((session): Spanned => ({session, ...spanOf(session)}))
    .sort((a, b) => a.start - b.start || a.end - b.end);

  const drawn: Spanned[] = [];
  let rows: Spanned[][] = [];
  let latestEnd = -Infinity;
  for (const next of spanned) {
    if (next.start >= latestEnd) {
      drawn.push(...rows.flat());
      rows = [];
    }
    const row = rows.find((others) => others[others.length - 1].end <= next.start);
    if (row) row.push(next);
    else rows.push([next]);
    latestEnd = Math.max(latestEnd, next.end);
  }
  drawn.push(...rows.flat());

  return drawn.map(({session, start, end}) => ({
    ...session,
    top: ((start % DAY) - firstHour) * hourHeight,
    height: (end - start) * hourHeight,
  }));
};
