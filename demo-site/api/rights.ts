import type {View} from '../db/fields';
import {SCHEMA} from '../db/schema';
import type {Row} from '../db/tables';

type Deed = 'view' | 'create' | 'edit' | 'delete';

const granted = (view: View, section: string, deed: Deed, scope: 'all' | 'my'): boolean =>
  view.user.role.grants(`${section}.${deed}.${scope}`);

const isOwn = (view: View, entity: string, row: Row): boolean =>
  (SCHEMA[entity].owners ?? []).some((column) => [row[column] ?? []].flat().includes(view.user.contactId));

const AUTHOR_ONLY = '1';

/** Whether this is somebody else's note that only its author may see. */
const isSecret = (view: View, entity: string, row: Row): boolean =>
  entity === 'Note' && row.privacy === AUTHOR_ONLY && row.contact_id !== view.user.contactId;

/** Whether the user may do this to this row. */
export function mayTouch(view: View, entity: string, deed: Deed, row: Row): boolean {
  const {right, owners} = SCHEMA[entity];
  if (isSecret(view, entity, row)) return false;
  if (!right) return owners ? isOwn(view, entity, row) : deed === 'view' || view.user.role.grants('access.administer');
  if (granted(view, right, deed, 'all')) return true;
  return granted(view, right, deed, 'my') && (!owners || isOwn(view, entity, row));
}

/** Whether the user may write this row. Rows that belong to a contact need the permission to edit that contact. */
export function mayWrite(view: View, entity: string, deed: Deed, row: Row): boolean {
  if (entity === 'Contact') {
    return deed === 'create' ? view.user.role.grants('contact.create') : mayTouch(view, entity, deed, row);
  }
  return mayTouch(view, entity, SCHEMA[entity].right === 'contact' ? 'edit' : deed, row);
}
