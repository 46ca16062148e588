/*
 * Lists the events that a contact takes part in, after contactOf has checked that the user may see
 * the contact. The request's other conditions select events, and the contact's participant rows
 * then narrow them down.
 */
import {findRows, present, type Output, type Params} from '../read';
import {answerRows, contactOf, type Result} from './call';

/** Renames conditions on the event, which arrive as `event_id.is_active`. */
const eventConditions = (params: Params): Params =>
  Object.fromEntries(Object.entries(params).map(([field, condition]) => [field.replace(/^event_id\./, ''), condition]));

/** The events that a contact takes part in. */
const myEvents: Result = (call) => {
  const {site, user, params} = call;
  const {id: contactId} = contactOf(call);
  const own = new Set(site.tables.where('Participant', 'contact_id', contactId).map(({event_id}) => event_id));
  const {contact_id: _contact, return: _return, options, ...conditions} = eventConditions(params);
  const view = site.viewOf(user);
  // The page is not cut here, because events without the contact are dropped only afterwards.
  // answerRows applies the requested limit and offset to what remains.
  const {rows} = findRows(view, 'Event', {...conditions, options: {...(options as object), limit: 0, offset: 0}});
  const mine = rows.filter(({id}) => own.has(id));
  return answerRows(
    mine.map((row): Output => ({
      ...present(view, 'Event', row, 'id,title,start_date,end_date,event_type_id'),
      sort_date: row.start_date,
    })),
    params,
  );
};

export const EVENT_ENTITIES: Record<string, Result> = {
  MyEvent: myEvents,
};
