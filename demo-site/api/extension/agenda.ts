/*
 * Builds a contact's calendar and answers two smaller entities about activity types and durations.
 * `calendar` collects the contact's activities and events, brings both into one shape with
 * `activityItem` and `eventItem`, and only then filters and sorts them, so both kinds go through
 * the same time window.
 */
import {compare} from '../../db/compare';
import {optionsOf} from '../../db/options';
import type {Row} from '../../db/tables';
import {addMinutes} from '../../site/clock';
import {isAllowed} from '../access';
import {present, type Output} from '../read';
import {answerRows, contactOf, type Result} from './call';

const COLOURS = {activity: '#5589b7', event: '#b7903a', case: '#5c9a6b'};

/**
 * An activity stores a duration instead of an end, so the end is worked out: 10:00 with 30 minutes
 * ends at 10:30, and without a duration at 10:00. A case title alone decides whether it is shown
 * as a case.
 */
const activityItem = (row: Row, caseTitle?: Row[string]): Output => ({
  id: row.id,
  type: caseTitle ? 'case' : 'activity',
  title: row.subject,
  case_title: caseTitle,
  start: row.activity_date_time,
  end: addMinutes(String(row.activity_date_time), Number(row.duration ?? 0)),
  color: caseTitle ? COLOURS.case : COLOURS.activity,
  activity_type_id: row.activity_type_id,
});

const eventItem = (row: Row): Output => ({
  id: row.id,
  type: 'event',
  title: row.title,
  start: row.start_date,
  end: row.end_date,
  color: COLOURS.event,
});

/** Returns a contact's activities and events between two times. */
const calendar: Result = (call) => {
  const {site, user, params} = call;
  const {id: contactId} = contactOf(call);
  const view = site.viewOf(user);
  // A contact can hold several of these roles in one activity, which is then found more than once.
  const activities = ['assignee_contact_id', 'target_contact_id', 'source_contact_id']
    .flatMap((column) => site.tables.where('Activity', column, contactId))
    .filter((row) => row.is_deleted !== '1' && isAllowed(view, 'Activity', 'view', row));
  // The empty list drops participants whose event can't be found.
  const events = site.tables
    .where('Participant', 'contact_id', contactId)
    .flatMap(({event_id}) => site.tables.find('Event', event_id) ?? []);
  // A `Set` tells objects apart by identity, so this removes duplicates only as long as the tables
  // hand out the same object for the same row.
  const items = [...new Set(activities)]
    .map((row) => activityItem(row, row.case_id ? site.tables.find('Case', String(row.case_id))?.subject : undefined))
    .concat([...new Set(events)].map(eventItem));
  // A missing limit leaves that side of the window open.
  const [from, to] = [String(params.start ?? '0000-01-01'), String(params.end ?? '9999-12-31')];
  // Keeps whatever overlaps the window, not just what starts in it: from 10:00 to 12:00, an item
  // from 9:30 to 10:15 is shown, one that ended at 9:45 isn't.
  const shown = items.filter(({start, end}) => compare(String(start), to) <= 0 && compare(String(end), from) >= 0);
  return answerRows(
    shown.sort((a, b) => compare(String(a.start), String(b.start))),
    params,
  );
};

const DURATIONS = [15, 30, 45, 60, 90, 120, 180, 240];

export const AGENDA_ENTITIES: Record<string, Result> = {
  FernhopCalendar: calendar,

  FernhopAllowedActivityTypes: ({site, user, params}) =>
    answerRows(
      optionsOf(site.tables, 'activity_type').map((row) =>
        present(site.viewOf(user), 'OptionValue', row, 'label,name,value'),
      ),
      params,
    ),

  // Always keyed by the number of minutes.
  SpDuration: () => ({
    is_error: 0,
    count: DURATIONS.length,
    values: Object.fromEntries(DURATIONS.map((minutes) => [minutes, `${minutes} min`])),
  }),
};
