/** What the layout needs of a session: times on the site's clock, "2026-05-04 09:30:00". */
export type TimedSession = {start_time: string; end_time?: string};

const DAY = 24;

/** Hours on the site's clock. Parsed as UTC, so that the phone's daylight saving time doesn't shift them. */
const hoursOf = (time = '') => Date.parse(`${time.replace(' ', 'T')}Z`) / 3_600_000;

/** Start and end in hours. A session without a valid end counts as one hour long. */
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
  /** Overlapping sessions share the width: the number of columns, and the index of this one's. */
  overlapCount: number;
  place: number;
};

/** Lays out the sessions of one venue on a grid of hours that starts at `firstHour`, so that none covers another. */
export const packSessions = <Session extends TimedSession>(
  sessions: readonly Session[],
  {firstHour, hourHeight}: {firstHour: number; hourHeight: number},
): (Session & Box)[] => {
  type Spanned = {session: Session; start: number; end: number};
  const spanned = sessions
    .map((session): Spanned => ({session, ...spanOf(session)}))
    .sort((a, b) => a.start - b.start || a.end - b.end);

  /** Groups of overlapping sessions, each split into columns of sessions that follow one another. */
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
        overlapCount: columns.length,
        place,
      })),
    ),
  );
};
