import type {Params} from '../api/read';
import {saveRow} from '../api/write';
import type {Site} from './site';

/** The site itself writes who is new, whatever a visitor may do. */
export function createContact({ownView}: Site, {first_name, last_name, email}: Params): string {
  const person = {contact_type: 'Individual', first_name, last_name, display_name: email};
  const {id} = saveRow(ownView, 'Contact', person);
  saveRow(ownView, 'Email', {contact_id: id, email, location_type_id: 'Home'});
  return id;
}

/** Visitors are known by their e-mail address. */
export function contactOfVisitor(site: Site, visitor: Params): string {
  const [known] = site.tables.where('Email', 'email', String(visitor.email));
  return known ? String(known.contact_id) : createContact(site, visitor);
}
