import type {Id} from '#/core/utils/values';

export type CalendarKind = 'activity' | 'event' | 'case';

/** An entry of somebody's calendar. Once it is held, its dates are the phone's. */
export type CalendarItem = {
  /** Without one it is time taken by something that the user may not see. */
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

/** A ticked kind is shown; with none ticked all are. */
export type CalendarFilter = {events: boolean; activities: boolean; cases: boolean};

/** Milliseconds: what has been read of a contact's calendar. */
export type CalendarRange = {min?: number; max?: number};
