import {Icons, type IconComponent} from '#/icons/Icons';

export type LinkType = 'email' | 'phone' | 'website' | 'file' | 'location' | (string & {});

type LinkKind = {icon: IconComponent; prefix: string};

const website: LinkKind = {icon: Icons.Website, prefix: ''};

const kinds: Record<string, LinkKind> = {
  email: {icon: Icons.MailGray, prefix: 'mailto:'},
  phone: {icon: Icons.Phone, prefix: 'tel:'},
  website,
  file: {icon: Icons.Files, prefix: ''},
  location: {icon: Icons.Location, prefix: ''},
};

/** How a kind of link is drawn, and what turns its text into an address that the phone can open. */
export const linkKind = (type = ''): LinkKind => (Object.hasOwn(kinds, type) ? kinds[type] : website);
