import {AppConfig} from '#/core/config/AppConfig';
import {buildSettings} from '#/core/config/buildSettings';
import type {MessageKey} from '#/core/i18n/t';
import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

import type {MembershipStatus} from './types';

type MembershipsConfig = {
  userMemberships: {
    apiFields: string[];
    filters: Record<string, unknown>;
    /** The first one is the default order. */
    sort: {id: number; value: string; label: MessageKey}[];
    pageLimit: number;
  };
  /** Statuses that the filter offers in addition to the site's own. */
  additionalMembershipStatus: MembershipStatus[];
  renewPageFields: ConfiguredRow[];
  filterList: ConfiguredRow[];
  /** The colours of the chart's lines, in order. */
  chartColors: string[];
  qrCode: {
    /** The beginning of each card's code. It is followed by the membership id, an underscore and a token. */
    urlFront: string;
    verifyUrl: (text: string) => boolean;
    parseUrl: (text: string) => {membershipId: string; token: string};
  };
};

export const membershipsConfig: MembershipsConfig = {
  userMemberships: {
    apiFields: [
      'id',
      'start_date',
      'end_date',
      'status_id.label',
      'contact_id',
      'contact_id.display_name',
      'contact_id.first_name',
      'contact_id.last_name',
      'contact_id.image_URL',
      'contact_id.contact_type',
      'membership_type_id.name',
      'join_date',
      'membership_type_id',
      'can_renewal',
      'by_relationship_contact_id',
      'by_relationship_contact_id.display_name',
      'by_relationship_label',
      'format_renewal_amount',
    ],
    filters: {},
    sort: [
      {id: 1, value: 'start_date', label: 'memberships.membershipDashboard.sortByDate'},
      {id: 2, value: 'start_date desc', label: 'memberships.membershipDashboard.sortEndDate'},
      {id: 3, value: 'contact_id.display_name asc', label: 'memberships.membershipDashboard.sortNameA-Z'},
      {id: 4, value: 'contact_id.display_name desc', label: 'memberships.membershipDashboard.sortNameZ-A'},
    ],
    pageLimit: 20,
  },
  additionalMembershipStatus: [{id: 'renew', label: 'Renew'}],
  renewPageFields: [
    {type: 'membershipRow'},
    {type: 'spacer'},
    {type: 'startDateRow', title: 'memberships.renewScreen.startDate'},
    {type: 'separator', kind: 'medium'},
    {type: 'endDateRow', title: 'memberships.renewScreen.endDate'},
    {
      type: 'sectionHeader',
      titleRenew: 'memberships.renewScreen.renewPayment',
      titleByRelationship: 'memberships.renewScreen.byRelationship',
    },
    {type: 'renewDetails'},
    {type: 'renewButton'},
  ],
  filterList: [
    {type: 'search'},
    {type: 'header', title: 'contacts.filter.contactType'},
    {type: 'contact_types'},
    {type: 'header', title: 'memberships.filter.dateHeader'},
    {type: 'date'},
    {type: 'single_date'},
    {type: 'contribution_groups'},
    {type: 'contribution_tags'},
    {type: 'header', title: 'memberships.filter.membershipTypes'},
    {type: 'memberships_types'},
    {type: 'header', title: 'memberships.filter.membershipStatuses'},
    {type: 'memberships_statuses'},
  ],
  chartColors: [
    '#007aff',
    '#11b556',
    '#616161',
    '#f79903',
    '#99019a',
    '#2b971c',
    '#3467cc',
    '#F4E717',
    '#db3813',
    '#C15EC8',
    '#FF6A4C',
    '#5EC8C8',
    '#8F9090',
    '#C1BE15',
    '#C17C8A',
  ],
  qrCode: {
    urlFront: `http://${buildSettings.productHost}/membership?qr=`,
    verifyUrl: (text) => text.startsWith(AppConfig.memberships.qrCode.urlFront),
    parseUrl: (text) => {
      const rest = text.slice(AppConfig.memberships.qrCode.urlFront.length);
      const end = rest.indexOf('_');
      return {membershipId: rest.slice(0, Math.max(end, 0)), token: rest.slice(end + 1)};
    },
  },
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    memberships: MembershipsConfig;
  }
}
