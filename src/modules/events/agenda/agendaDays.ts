import {isSet, sameId, type Id} from '#/core/utils/values';

import {hoursLong, type TimedSession} from './packSessions';

/** "2026-05-04": such texts sort by date. */
type Day = string;

export const sessionDay = ({start_time}: TimedSession): Day => start_time.slice(0, 10);

/** The days that have sessions, in order. */
export const agendaDays = (sessions: readonly TimedSession[]): Day[] => [...new Set(sessions.map(sessionDay))].sort();

/** The day to show first: today, otherwise the next one, otherwise the last. */
export const firstShownDay = (days: readonly Day[], today: Day): Day =>
  days.find((day) => day >= today) ?? days[days.length - 1] ?? '';

/** The factor by which the hours of a day are stretched, so that its shortest session is readable. */
export const gridStep = (sessions: readonly TimedSession[]): number => {
  const shortest = Math.min(...sessions.map((session) => Math.round(hoursLong(session) * 100) / 100));
  if (shortest < 0.33) return 1.6;
  return shortest < 0.5 ? 1.3 : 1;
};

type Placed = {venue_id?: Id; venue_name?: string};
type Place = {id: Id; name?: string; weight?: Id; border_color?: string};

/** A venue and its sessions. */
export type VenueColumn<Session> = {key: string; venue: Place; sessions: Session[]};

/**
 * Returns a column for each venue of the day, ordered by the site's `weight`. An unknown venue, such as one that is no
 * longer in use, only has its name and comes last.
 */
export const venueColumns = <Session extends Placed>(
  sessions: readonly Session[],
  venues: readonly Place[],
): VenueColumn<Session>[] => {
  const columns = new Map<string, VenueColumn<Session> & {weight: number}>();
  for (const session of sessions) {
    const known = venues.find(({id}) => sameId(id, session.venue_id));
    const name = session.venue_name ?? '';
    const key = known ? String(known.id) : `unknown ${isSet(session.venue_id) ? session.venue_id : name}`;
    const column = columns.get(key);
    if (column) column.sessions.push(session);
    else {
      const weight = known ? parseInt(String(known.weight), 10) || 0 : Infinity;
      columns.set(key, {key, venue: known ?? {id: session.venue_id ?? '', name}, sessions: [session], weight});
    }
  }
  return [...columns.values()].sort((a, b) => (a.weight === b.weight ? 0 : a.weight - b.weight));
};

/** One venue takes the whole width, two share a wide screen; otherwise the columns scroll. */
export const columnWidth = (count: number, room: number, screenWidth: number): number => {
  if (count < 2) return room;
  if (screenWidth <= 500) return 200;
  return count === 2 ? room / 2 : 250;
};
