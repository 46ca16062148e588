/*
 * Handles a contact's groups and tags: what they have, what they could join, and changes to
 * either. Memberships and tags are rows that connect two ids, and requests may name the two ids
 * instead of the row. The writing handlers therefore look for an existing row first and pass its
 * id on, so that repeating a request updates that row instead of adding a second one.
 */
import type {Row, Tables} from '../../db/tables';
import {serverTime} from '../../site/clock';
import {runAction} from '../actions';
import type {Output} from '../read';
import {saveRow} from '../write';
import {answerRows, contactOf, type Result} from './call';

/** Returns the groups that a contact isn't in yet. */
const availableGroups: Result = (call) => {
  const {site, params} = call;
  const {id: contactId} = contactOf(call);
  // Only entries with the status Added block a group. A group that the contact has left keeps its
  // row, but is offered again.
  const joined = site.tables.where('GroupContact', 'contact_id', contactId).filter(({status}) => status === 'Added');
  const taken = new Set(joined.map(({group_id}) => group_id));
  const free = site.tables.all('Group').filter(({id, is_hidden}) => is_hidden !== '1' && !taken.has(id));
  return answerRows(
    free.map(({id, title, name}) => ({id, title, name})),
    params,
  );
};

/** Returns all tags as a tree, with those of the contact checked. */
const tagStructure: Result = (call) => {
  const {tables} = call.site;
  const {id: contactId} = contactOf(call, 'entity_id');
  const given = new Set(tables.where('EntityTag', 'entity_id', contactId).map(({tag_id}) => tag_id));
  const tops = tables.all('Tag').filter(({parent_id}) => !parent_id);
  // Only the top tag decides which of the two trees a branch belongs to; the tags below it follow
  // without a check of their own.
  const tree = (isSet: boolean) =>
    tops.filter(({is_tagset}) => (is_tagset === '1') === isSet).map((tag) => tagItem(tables, tag, given));
  // The reply is one row that holds both trees.
  return answerRows([{tag_tree: tree(false), tag_sets: tree(true)}], call.params);
};

/**
 * Builds a tag with everything below it by calling itself for the children. It ends because a tag
 * has one parent and the walk starts at tags without any, so it can't come back to a tag above.
 */
const tagItem = (tables: Tables, tag: Row, given: Set<unknown>): Output => ({
  id: tag.id,
  name: tag.name,
  is_selectable: tag.is_selectable,
  is_tag_checked: given.has(tag.id) ? '1' : '0',
  child_tags: tables.where('Tag', 'parent_id', tag.id).map((child) => tagItem(tables, child, given)),
});

/**
 * A group without stored members: fits decides anew for each request whether a contact belongs to
 * it.
 */
interface SmartGroup {
  title: string;
  description: string;
  fits: (contact: Row, tables: Tables) => boolean;
}

const SMART_GROUPS: SmartGroup[] = [
  {
    title: 'Can be written to',
    description: 'Everybody with an e-mail address. Used for invitations that go out at short notice.',
    fits: ({id}, tables) => tables.where('Email', 'contact_id', id).length > 0,
  },
  {
    title: 'In work',
    description: 'People whose employer is known. Ask them in the evening.',
    fits: ({employer_id}) => Boolean(employer_id),
  },
  {
    title: 'Helpers in two teams or more',
    description: 'Members of at least two groups.',
    fits: ({id}, tables) => tables.where('GroupContact', 'contact_id', id).length > 1,
  },
];

/** Returns the groups whose rules a contact matches. They can't be joined or left. */
const smartGroups: Result = (call) => {
  const contact = contactOf(call);
  // The id comes from the position, 9001 for the first group and 9003 for the third. Adding a
  // group anywhere but at the end changes the ids of those after it.
  const rows = SMART_GROUPS.map((group, i) => ({...group, id: String(9001 + i)}));
  const fitting = rows.filter(({fits}) => fits(contact, call.site.tables));
  return answerRows(
    fitting.map(({id, title, description}) => ({id, group_id: id, title, description})),
    call.params,
  );
};

/** One call can add a contact to several groups. If the contact was in a group before, that entry is reused. */
const groupMembership: Result = (call) => {
  const {site, user, action, params} = call;
  if (action === 'get' && params.smart_group === '1') return smartGroups(call);
  const view = site.viewOf(user);
  // A create with an id already names its row, so it needs no search and goes straight to the
  // general action.
  if (action !== 'create' || params.id) return runAction(view, 'GroupContact', action, params);
  const now = serverTime(site.profile.utcOffset, new Date());
  const {status = 'Added', contact_id} = params;
  // Joining and leaving each have their own date and method. Only the pair that fits the new
  // status is sent.
  const change = status === 'Added' ? {in_date: now, in_method: 'API'} : {out_date: now, out_method: 'API'};
  // Wrapping and flattening lets group_id be one id or a list: 3 becomes [3], and [3, 4] stays as
  // it is.
  const rows = [params.group_id].flat().map((groupId) => {
    const known = site.tables
      .where('GroupContact', 'contact_id', String(contact_id))
      .find((row) => row.group_id === String(groupId));
    return saveRow(view, 'GroupContact', {id: known?.id, contact_id, group_id: groupId, status, ...change});
  });
  // The counts cover all requested groups, including those whose entry was reused.
  return {is_error: 0, count: rows.length, added: rows.length, total_count: rows.length, values: {}};
};

/** Tags are added and removed by tag and contact, not by the id of the row that connects them. */
const tagging: Result = ({site, user, action, params}) => {
  const view = site.viewOf(user);
  // The contact may come under either name.
  const contactId = params.contact_id ?? params.entity_id;
  const known = site.tables
    .where('EntityTag', 'entity_id', String(contactId))
    .find((row) => row.tag_id === String(params.tag_id));
  // The request has only the tag and the contact, so the row's id is filled in here.
  if (action === 'delete') return runAction(view, 'EntityTag', action, {id: known?.id});
  if (action !== 'create') return runAction(view, 'EntityTag', action, params);
  const row = {entity_table: 'quillery_contact', entity_id: contactId, tag_id: params.tag_id};
  return runAction(view, 'EntityTag', action, {...row, id: known?.id});
};

export const GROUP_ENTITIES: Record<string, Result> = {
  GroupContact: groupMembership,
  EntityTag: tagging,
  FernhopAvailableContactGroup: availableGroups,
  FernhopTagStructure: tagStructure,
  // Removes a contact from a group without listing it among the past groups.
  FernhopContactGroup: ({site, user, action, params}) => runAction(site.viewOf(user), 'GroupContact', action, params),
};
