import type {Id} from '#/core/utils/values';

/** A membership as the site returns it. Ids and dates are strings, and empty fields may be missing. */
export type Membership = {
  id: Id;
  start_date?: string;
  /** Missing for a lifetime membership. */
  end_date?: string;
  join_date?: string;
  'status_id.label'?: string;
  membership_type_id?: Id;
  'membership_type_id.name'?: string;
  contact_id?: Id;
  'contact_id.display_name'?: string;
  'contact_id.first_name'?: string;
  'contact_id.last_name'?: string;
  'contact_id.image_URL'?: string;
  'contact_id.contact_type'?: string;
  /** Whether the membership can be renewed. */
  can_renewal?: Id;
  /** The contact who holds the membership, if this contact only has it through a relationship. */
  by_relationship_contact_id?: Id;
  'by_relationship_contact_id.display_name'?: string;
  by_relationship_label?: string;
  format_renewal_amount?: string;
  last_payment_receive_date?: string;
  payment_instrument?: string;
  expiration_date?: string;
  organization_name?: string;
  /** URL of the picture of the card's QR code. */
  qrCode?: string;
  /** The same picture as a data URL, kept for offline use. */
  qrCodePicture?: string;
};

export type MembershipType = {id: Id; name: string};
export type MembershipStatus = {id: Id; label: string};

export type MembershipStatistics = {
  current?: Id;
  new?: Id;
  renew?: Id;
  /** By membership type: the number of memberships in each period. */
  chart_bar?: Record<string, {count: Id; first_date: string}[]> | null;
  period?: string;
};

/** Empty strings and lists, and 0 for a date, don't filter. */
export type MembershipFilter = {
  contact_display_name: string;
  dateFilter: {startDate: number; endDate: number};
  memberSince: number;
  contact_type: string;
  memberships_types: Id[];
  /** Ids of statuses, and "renew" for renewed memberships. */
  memberships_statuses: Id[];
  contact_groups: Id[];
  contact_tags: Id[];
};
