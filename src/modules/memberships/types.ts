import type {Id} from '#/core/utils/values';

/** A membership as the site sends it: ids and dates are texts, and what is empty may be missing. */
export type Membership = {
  id: Id;
  start_date?: string;
  /** None for a membership for life. */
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
  /** The member may pay for another period. */
  can_renewal?: Id;
  /** Somebody else is the member, and this contact with them: who, and what ties them. */
  by_relationship_contact_id?: Id;
  'by_relationship_contact_id.display_name'?: string;
  by_relationship_label?: string;
  format_renewal_amount?: string;
  last_payment_receive_date?: string;
  payment_instrument?: string;
  expiration_date?: string;
  organization_name?: string;
  /** Address of the picture with the card's code. */
  qrCode?: string;
  /** That picture itself, kept for where there is no connection. */
  qrCodePicture?: string;
};

export type MembershipType = {id: Id; name: string};
export type MembershipStatus = {id: Id; label: string};

export type MembershipStatistics = {
  current?: Id;
  new?: Id;
  renew?: Id;
  /** By membership type: how many there are of each period. */
  chart_bar?: Record<string, {count: Id; first_date: string}[]> | null;
  period?: string;
};

/** Empty texts and lists, and 0 for a date, leave everybody in. */
export type MembershipFilter = {
  contact_display_name: string;
  dateFilter: {startDate: number; endDate: number};
  memberSince: number;
  contact_type: string;
  memberships_types: Id[];
  /** Ids, and "renew" for those that were renewed. */
  memberships_statuses: Id[];
  contact_groups: Id[];
  contact_tags: Id[];
};
