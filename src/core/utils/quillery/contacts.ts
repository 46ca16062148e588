import {t} from '#/core/i18n/t';
import type {AnyRecord, Id} from '#/core/utils/values';
import {Icons, type IconComponent} from '#/icons/Icons';

export type ContactType = 'individual' | 'household' | 'organization';

type ContactFields = {contact_type?: string; display_name?: string | null};

export const getContactType = (contact?: ContactFields | null): ContactType => {
  if (!contact || contact.contact_type === 'Individual') return 'individual';
  return contact.contact_type === 'Household' ? 'household' : 'organization';
};

export const convertContactTypeToServer = (type?: string) => {
  if (type === 'organization') return 'Organization';
  return type === 'household' ? 'Household' : 'Individual';
};

/** Returns the picture for a contact without a photo. */
export const getContactImage = (contact?: string | ContactFields | null): IconComponent => {
  const type = typeof contact === 'string' ? contact.toLowerCase() : getContactType(contact);
  if (type === 'household') return Icons.BlankHousehold;
  return type === 'organization' ? Icons.BlankOrganization : Icons.BlankProfile;
};

/** Undoes the server's HTML escaping of image addresses. */
export const fixImageURL = (address?: string | null) =>
  address ? address.replaceAll('&amp;', '&').replaceAll('&%2F', '/') : '';

/** Translates a gender, which the server sends as a word, as its first letter or as the Ukrainian letter. */
export const getLocaleGender = (gender: string) => {
  if (['Male', 'M', 'Ч'].includes(gender)) return t('gender.male');
  if (['Female', 'F', 'Ж'].includes(gender)) return t('gender.female');
  if (['Other', 'O', 'І'].includes(gender)) return t('gender.other');
  return gender;
};

export const contactMatchesTerm = (contact: ContactFields | null = {}, term = ''): boolean =>
  Boolean(contact?.display_name?.toLocaleLowerCase().includes(term.toLocaleLowerCase()));

const SOCIAL_SITES = [
  'MySpace',
  'Facebook',
  'Google+',
  'Instagram',
  'LinkedIn',
  'Pinterest',
  'SnapChat',
  'Tumblr',
  'Twitter',
  'Vine',
  'YouTube',
];

export type WebsiteItem = {label: string; url: string; id: Id; value: Id};

/** A contact's websites: "all" of them, the "general" ones or, without a filter, those on social networks. */
export const getWebsites = (websites?: AnyRecord[] | null, {filter}: {filter?: string} = {}): WebsiteItem[] => {
  const isWanted = (website: AnyRecord) =>
    filter === 'all' || SOCIAL_SITES.includes(website['website_type_id.label']) !== (filter === 'general');
  return (websites ?? []).filter(isWanted).map((website) => ({
    label: website['website_type_id.label'],
    url: website.url,
    id: website.id,
    value: website['website_type_id.value'],
  }));
};
