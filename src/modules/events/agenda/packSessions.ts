/** What the layout needs to know of a session: times of the site's clock, "2026-05-04 09:30:00". */
export type TimedSession = {start_time: string; end_time?: string};

const DAY = 24;

/** Hours of the site's clock, which no summer time of the phone may shift. */
const hoursOf = (time = '') => Date.parse(`${time.replace(' ', 'T')}Z`) / 3_600_000;

/** From when to when. A session without an end, or with one that can't be, is taken for an hour long. */
const spanOf = ({start_time, end_time}: TimedSession) => {
  const [start, end] = [hoursOf(start_time), hoursOf(end_time)];
  return {start, end: end >= start ? end : start + 1};
};

export const hoursLong = (session: TimedSession): number => {
  const {start, end} = spanOf(session);
  return end - start;
};

type Box = {
  top: number;
  height: number;
  /** Sessions that hang together by overlaps share the width: so many stand side by side, and this one at that place. */
  sharers: number;
  place: number;
};

/** Lays the sessions of one venue on a grid of hours that begins at `firstHour`. None covers another. */
export const packSessions = <Session extends TimedSession>(
  sessions: readonly Session[],
  {firstHour, hourHeight}: {firstHour: number; hourHeight: number},
): (Session & Box)[] => {
  type Spanned = {session: Session; start: number; end: number};
  const spanned = sessions
    .map((session): Spanned => ({session, ...spanOf(session)}))
    .sort((a, b) => a.start - b.start || a.end - b.end);

  /** Of those that hang together; in each column one follows on the other. */
  const groups: Spanned[][][] = [];
  let latestEnd = -Infinity;
  for (const next of spanned) {
    if (next.start >= latestEnd) groups.push([]);
    const columns = groups[groups.length - 1];
    const column = columns.find((others) => others[others.length - 1].end <= next.start);
    if (column) column.push(next);
    else columns.push([next]);
    latestEnd = Math.max(latestEnd, next.end);
  }

  return groups.flatMap((columns) =>
    columns.flatMap((column, place) =>
      column.map(({session, start, end}) => ({
        ...session,
        top: ((start % DAY) - firstHour) * hourHeight,
        height: (end - start) * hourHeight,
        sharers: columns.length,
        place,
      })),
    ),
  );
};
