import type {Params} from '../api/read';
import {saveRow} from '../api/write';
import type {Site} from './site';

/** Creates a contact as the site itself, since visitors have no permission for it. */
export function createContact({ownView}: Site, {first_name, last_name, email}: Params): string {
  const person = {contact_type: 'Individual', first_name, last_name, display_name: email};
  const {id} = saveRow(ownView, 'Contact', person);
  saveRow(ownView, 'Email', {contact_id: id, email, location_type_id: 'Home'});
  return id;
}

/** Returns the contact with the visitor's e-mail address, or creates one. */
export function contactOfVisitor(site: Site, visitor: Params): string {
  const [known] = site.tables.where('Email', 'email', String(visitor.email));
  return known ? String(known.contact_id) : createContact(site, visitor);
}
