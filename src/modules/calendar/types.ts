import type {Offset} from '#/core/utils/DateUtils';
import type {Id} from '#/core/utils/values';

export type CalendarKind = 'activity' | 'event' | 'case';

/** A calendar entry. In the state, its times are on the phone's clock. */
export type CalendarItem = {
  /** Missing for a busy slot, whose details the user may not see. */
  id?: Id;
  /** `case` is an activity of a case. */
  type: CalendarKind;
  start?: string;
  end?: string;
  title?: string;
  case_title?: string;
  color?: string;
  activity_type_id?: Id;
  height?: number;
};

/** By day, `YYYY-MM-DD`; the earliest entry first. */
export type CalendarDays = Record<string, CalendarItem[]>;

/** Only ticked kinds are shown; if none is ticked, all are. */
export type CalendarFilter = {events: boolean; activities: boolean; cases: boolean};

/** The entries that the site has returned for a period, in milliseconds since 1970. */
export type CalendarResponse = {start: number; end: number; data: CalendarItem[]; serverOffset: Offset};

/** The period of a contact's calendar that has been fetched, in milliseconds since 1970. */
export type CalendarRange = {min?: number; max?: number};
