/*
 * Lists the comments on a record and adds new ones. Reading and writing meet in present, which
 * turns a stored row into the reply's shape and calls threadOf for the replies to that row, while
 * threadOf calls present for each reply. The recursion ends at comments that have no replies.
 */
import type {Row} from '../../db/tables';
import {serverTime} from '../../site/clock';
import type {Output} from '../read';
import {answerRows, type Call, type Result} from './call';

/** Returns the comments on an activity, a case or, as `note`, another comment, each with its replies. */
const threadOf = (call: Call, entity: unknown, id: unknown): Output[] =>
  call.site.tables
    .where('FernhopComment', 'entity_id', String(id))
    .filter((row) => row.entity === entity)
    .map((row) => present(call, row));

const present = (call: Call, row: Row): Output => {
  const author = call.site.tables.find('Contact', row.contact_id);
  return {
    ...row,
    'contact_id.display_name': author?.display_name,
    'contact_id.image_URL': author?.image_URL,
    comments: threadOf(call, 'note', row.id),
  };
};

const comments: Result = (call) => {
  const {site, action, params, user} = call;
  const {entity, entity_id, subject, note} = params;
  // Any action other than create reads the thread.
  if (action !== 'create') return answerRows(threadOf(call, entity, entity_id), params);
  const row = site.tables.add('FernhopComment', {
    entity: String(entity),
    entity_id: String(entity_id),
    subject: String(subject ?? ''),
    note: String(note),
    contact_id: user.contactId,
    modified_date: serverTime(site.profile.utcOffset, new Date()),
  });
  // The new comment goes out in the same shape as a listed one, author included.
  return answerRows([present(call, row)], params);
};

export const COMMENT_ENTITIES: Record<string, Result> = {FernhopComment: comments};
