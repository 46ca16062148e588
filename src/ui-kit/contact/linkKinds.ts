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

/** Returns a link type's icon and the prefix that turns its text into a URL. */
export const linkKind = (type = ''): LinkKind => (Object.hasOwn(kinds, type) ? kinds[type] : website);
