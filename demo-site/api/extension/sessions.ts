/*
 * Answers requests about an event's agenda: its sessions, speakers, venues and the user's
 * favourites. Sessions refer to speakers by participant id, so a speaker's name and employer are
 * reached from the participant through the contact. Favourites are kept in the session itself, as
 * a list of contact ids in fans; one request changes that list, and the session list reads it to
 * set is_favourite for the current user.
 */
import type {Row, Value} from '../../db/tables';
import type {Site} from '../../site/site';
import {ApiFailure} from '../errors';
import type {Output} from '../read';
import {answerRows, type Result} from './call';

/**
 * Gives no items for a missing value, one for a single value and the same items for a list, so
 * callers need not tell these apart.
 */
const listOf = (value: Value | undefined): string[] => [value ?? []].flat();

/** Turns "2026-05-04 14:30:00" into "05/04/2026" and "2:30 PM". */
const dayOf = (time: string): string => `${time.slice(5, 7)}/${time.slice(8, 10)}/${time.slice(0, 4)}`;
/**
 * The remainder is 0 at midnight and at noon, where 12 is shown instead: hour 0 gives "12 AM", 12
 * gives "12 PM" and 14 gives "2 PM", each with its minutes.
 */
const clockOf = (time: string): string => {
  const hour = Number(time.slice(11, 13));
  return `${hour % 12 || 12}:${time.slice(14, 16)} ${hour < 12 ? 'AM' : 'PM'}`;
};

/**
 * The formatted fields are cut from the times by position, so these must be stored as "2026-05-04
 * 14:30:00". Without a user id no session is a favourite.
 */
const session = ({tables}: Site, row: Row, userId: string): Output => {
  const [start, end] = [String(row.start_time), String(row.end_time)];
  return {
    id: row.id,
    event_id: row.event_id,
    title: row.title,
    description: row.description,
    start_time: start,
    end_time: end,
    date_formatted: dayOf(start),
    start_time_formatted: clockOf(start),
    end_time_formatted: clockOf(end),
    venue_id: row.venue_id,
    venue_name: tables.find('Venue', row.venue_id)?.name,
    speakers_id: listOf(row.speaker_ids).join(','),
    speakers_names: listOf(row.speaker_ids).map((id) => ({id})),
    participants: listOf(row.listener_ids).map((id) => ({contact_id: id})),
    is_favourite: userId && listOf(row.fans).includes(userId) ? '1' : '0',
  };
};

/**
 * Takes a Participant row, whose id is sent under two names. The employer is itself a contact, so
 * its name needs a second lookup; a missing employer gives empty text.
 */
const speaker = ({tables}: Site, row: Row): Output => {
  const contact = tables.find('Contact', row.contact_id);
  return {
    id: row.id,
    participant_id: row.id,
    contact_id: row.contact_id,
    event_id: row.event_id,
    display_name: contact?.display_name,
    image_URL: contact?.image_URL ?? '',
    job_title: contact?.job_title ?? '',
    current_employer: tables.find('Contact', contact?.employer_id)?.display_name ?? '',
    current_employer_id: contact?.employer_id ?? '',
    participant_bio: row.biography ?? '',
  };
};

export const SESSION_ENTITIES: Record<string, Result> = {
  FernhopAgendaConfig: ({site, params}) => {
    // One session is enough to make the agenda active, whatever its is_display says.
    const hasSessions = site.tables.where('EventSession', 'event_id', String(params.event_id)).length > 0;
    return answerRows([{is_active: hasSessions ? '1' : '0'}], params);
  },

  FernhopEventSession: ({site, user, params}) => {
    // The request names the speaker by contact id while the session holds participant ids, so each
    // of them is looked up before comparing.
    const speaks = (row: Row) =>
      listOf(row.speaker_ids).some((id) => site.tables.find('Participant', id)?.contact_id === String(params.speaker));
    const rows = site.tables
      .where('EventSession', 'event_id', String(params.event_id))
      .filter((row) => row.is_display === '1' && (!params.speaker || speaks(row)));
    return answerRows(
      rows.map((row) => session(site, row, user.contactId)),
      params,
    );
  },

  FernhopSpeaker: ({site, params}) => {
    const sessions = site.tables.where('EventSession', 'event_id', String(params.event_id));
    // The set keeps somebody who speaks in several sessions from being listed twice; ids without a
    // participant are dropped below.
    const ids = new Set(sessions.flatMap((row) => listOf(row.speaker_ids)));
    return answerRows(
      [...ids].flatMap((id) => site.tables.find('Participant', id) ?? []).map((row) => speaker(site, row)),
      params,
    );
  },

  // The stored files column is taken out and sent as attached_files. The type follows from the
  // ending alone: ".pdf" is a PDF, anything else is sent as a PNG image.
  FernhopVenue: ({site, params}) =>
    answerRows(
      site.tables
        .where('Venue', 'location_id', String(params.location_id))
        .filter(({is_active}) => is_active === '1')
        .map(({files, ...venue}) => ({
          ...venue,
          attached_files: listOf(files).map((url) => ({
            url,
            type: url.endsWith('.pdf') ? 'application/pdf' : 'image/png',
          })),
        })),
      params,
    ),

  FernhopFavouriteEventSession: ({site, user, params}) => {
    const row = site.tables.find('EventSession', String(params.event_session_id));
    if (!row) throw new ApiFailure('The session does not exist.', 'not_found');
    // Removing the user first keeps the list free of duplicates. With fans 3 and 8, user 8 marking
    // the session again still gives 3 and 8, and unmarking it leaves 3.
    const others = listOf(row.fans).filter((id) => id !== user.contactId);
    const isFavourite = Number(params.is_favourite) === 1;
    site.tables.change('EventSession', row, {fans: isFavourite ? [...others, user.contactId] : others});
    // Here values is a single object, not a list of rows.
    return {is_error: 0, count: 1, values: {event_session_id: row.id, is_favourite: isFavourite ? '1' : '0'}};
  },
};
