import type {View} from '../db/fields';
import {SCHEMA} from '../db/schema';
import type {Row} from '../db/tables';

type Action = 'view' | 'create' | 'edit' | 'delete';

const granted = (view: View, section: string, action: Action, scope: 'all' | 'my'): boolean =>
  view.user.role.grants(`${section}.${action}.${scope}`);

const isOwn = (view: View, entity: string, row: Row): boolean =>
  (SCHEMA[entity].owners ?? []).some((column) => [row[column] ?? []].flat().includes(view.user.contactId));

const AUTHOR_ONLY = '1';

/** Whether this is somebody else's note that only its author may see. */
const isSecret = (view: View, entity: string, row: Row): boolean =>
  entity === 'Note' && row.privacy === AUTHOR_ONLY && row.contact_id !== view.user.contactId;

/** Whether the user may do this to this row. */
export function isAllowed(view: View, entity: string, action: Action, row: Row): boolean {
  const {section, owners} = SCHEMA[entity];
  if (isSecret(view, entity, row)) return false;
  if (!section)
    return owners ? isOwn(view, entity, row) : action === 'view' || view.user.role.grants('access.administer');
  if (granted(view, section, action, 'all')) return true;
  return granted(view, section, action, 'my') && (!owners || isOwn(view, entity, row));
}

/** Whether the user may write this row. Rows that belong to a contact need the permission to edit that contact. */
export function mayWrite(view: View, entity: string, action: Action, row: Row): boolean {
  if (entity === 'Contact') {
    return action === 'create' ? view.user.role.grants('contact.create') : isAllowed(view, entity, action, row);
  }
  return isAllowed(view, entity, SCHEMA[entity].section === 'contact' ? 'edit' : action, row);
}
