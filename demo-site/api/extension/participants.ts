/*
 * Lists the participants of an event and checks them in. A create request is treated as a
 * check-in, which changes the status of an existing participant and adds nobody; other actions go
 * to the list.
 */
import {readField} from '../../db/fields';
import {REGISTERED} from '../../site/eventRegistration';
import {runAction} from '../actions';
import {ApiFailure} from '../errors';
import type {Params} from '../read';
import {saveRow} from '../write';
import type {Call, Result} from './call';

/**
 * A string, because it is compared with stored status ids.
 */
const ATTENDED = '2';

const FIELDS = [
  ...['participant_id', 'contact_id', 'event_id', 'display_name', 'image_URL', 'contact_type', 'participant_role'],
  ...['participant_status', 'participant_status_id', 'qr_token', 'job_title'],
];

/** Returns the participants of an event. A status can be given by its id or its name; empty filters are ignored. */
function listParticipants({site, user, action, params}: Call) {
  const {tables} = site;
  // The event's id is accepted under two names, and event_id wins if both are given.
  const {eventId, event_id = eventId, name, role_id, status_id, status_active, options, sequential} = params as Params;
  const statuses = tables.all('ParticipantStatusType');
  // Brings the forms of the filter to one list of strings: `{IN: [1, 2]}` becomes ['1', '2'], 1
  // becomes ['1'], and a missing filter becomes an empty list.
  const wanted = [(status_id as {IN?: unknown})?.IN ?? status_id ?? []].flat().map(String);
  // An empty list lets every status through. With status_active 1, those of the class Negative are
  // left out even if they were asked for.
  const open = statuses.filter(
    ({id, name: statusName, class: kind}) =>
      (wanted.length ? wanted.includes(id) || wanted.includes(String(statusName)) : true) &&
      (String(status_active) !== '1' || kind !== 'Negative'),
  );
  return runAction(site.viewOf(user), 'Participant', action, {
    event_id,
    sequential,
    options,
    return: FIELDS,
    status_id: {IN: open.map(({id}) => id)},
    ...(name ? {display_name: {LIKE: `%${String(name)}%`}} : {}),
    ...([role_id ?? []].flat().length ? {role_id: {IN: role_id}} : {}),
  });
}

/** Checks a participant in, or undoes that. Each refusal has its own code, for the app to explain it at the door. */
function checkIn({site, user, params}: Call) {
  // The message is made from the code: `uncorrect_token` reads "uncorrect token".
  const refuse = (code: string) => new ApiFailure(code.replaceAll('_', ' '), code);
  // The permission comes first, so that users without it learn nothing about which participants
  // exist.
  if (!user.role.grants('participant.edit.all')) throw refuse('permission_required');
  const view = site.viewOf(user);
  const row = site.tables.find('Participant', String(params.participant_id));
  if (!row) throw refuse('participant_doesnt_exist');
  if (row.event_id !== String(params.event_id)) throw refuse('uncorrect_event_id');
  // The token is read as a field through the user's view, and must match exactly.
  if (params.qr_token !== readField(view, 'Participant', row, 'qr_token')) throw refuse('uncorrect_token');

  const status = String(params.status_id);
  if (![REGISTERED, ATTENDED].includes(status)) throw refuse('not_allowed_status');
  if (row.status_id === status) throw refuse('error_same_status');
  // Attended can only follow registered. The way back from attended to registered passes all the
  // checks, which is how a check-in is undone.
  if (status === ATTENDED && row.status_id !== REGISTERED) throw refuse('participant_status_is_not_registered');
  saveRow(view, 'Participant', {id: row.id, status_id: status});
  return {is_error: 0, count: 1, values: {[row.id]: {participant_id: row.id, status_id: status}}};
}

export const PARTICIPANT_ENTITIES: Record<string, Result> = {
  FernhopParticipant: (call) => (call.action === 'create' ? checkIn(call) : listParticipants(call)),
};
