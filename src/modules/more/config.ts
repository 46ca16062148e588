import type {TopBarButton} from '#/core/navigation/types';
import type {FeatureEntry} from '#/core/utils/features';
import type {IconName} from '#/icons/Icons';
import type {ConfiguredRow} from '#/ui-kit/lists/ConfiguredList';

/** A feature without a tab, as listed in the More tab's panel. */
type PanelEntry = {name: string; icon: IconName};

type MoreConfig = {
  moreFeaturesList: FeatureEntry[];
  moreFeaturesListForContact: FeatureEntry[];
  moreFeaturesModalList: PanelEntry[];
  /** Each one requires all of its permissions. */
  moreFeaturesDashboardsModalList: (PanelEntry & {permission: string[]})[];
  apiAllNotifications: {
    fields: string[];
    pageLimit: number;
    sort: string;
    sortAsc: 0 | 1;
    filters: Record<string, unknown>;
  };
  /** Rows of the More screen and of the settings, and the More screen's buttons. They are set by the edition. */
  uiRows: ConfiguredRow[];
  settingsUiRows: ConfiguredRow[];
  leftButtons: TopBarButton[];
};

export const moreConfig: MoreConfig = {
  /** The user's own features, on the More screen and, unless the site sets their order, in the side menu. */
  moreFeaturesList: [
    {name: 'activities', component: '', icon: 'Activities'},
    {name: 'cases', component: 'QuilCase', icon: 'Cases'},
    {name: 'events', component: 'QuilEvent', icon: 'Events'},
    {name: 'relationships', component: '', icon: 'Relationships'},
    {name: 'memberships', component: '', icon: 'Memberships'},
    {name: 'contributions', component: '', icon: 'Contributions'},
    {name: 'notes', component: '', icon: 'Notes'},
    {name: 'groups', component: '', icon: 'Groups'},
    {name: 'tags', component: '', icon: 'Tags'},
    {name: 'news', component: '', icon: 'News'},
    {name: 'petitions', component: '', icon: 'Petitions'},
    {name: 'surveys', component: '', icon: 'Surveys'},
  ],
  /** The features on a contact's profile. */
  moreFeaturesListForContact: [
    {name: 'activities', component: '', icon: 'Activities'},
    {name: 'relationships', component: '', icon: 'Relationships'},
    {name: 'memberships', component: '', icon: 'Memberships'},
    {name: 'contributions', component: '', icon: 'Contributions'},
    {name: 'notes', component: '', icon: 'Notes'},
    {name: 'groups', component: '', icon: 'Groups'},
    {name: 'tags', component: '', icon: 'Tags'},
  ],
  moreFeaturesModalList: [
    {name: 'News', icon: 'News'},
    {name: 'Petitions', icon: 'Petitions'},
    {name: 'Donations', icon: 'Donations'},
  ],
  moreFeaturesDashboardsModalList: [
    {
      name: 'Contributions',
      icon: 'Contributions',
      permission: ['contribution.contribution_dashboard', 'contribution.make_contributions'],
    },
    {
      name: 'Memberships',
      icon: 'Memberships',
      permission: ['membership.membership_dashboard', 'membership.view.my'],
    },
    {name: 'Cases', icon: 'Cases', permission: ['case.case_dashboard', 'case.view.all', 'case.view.my']},
  ],
  apiAllNotifications: {
    fields: ['id', 'contact_id', 'message', 'entity_table', 'entity_id', 'send_date', 'invoke_contact_id'],
    pageLimit: 20,
    sort: 'send_date',
    sortAsc: 1,
    filters: {is_deleted: 0},
  },
  uiRows: [],
  settingsUiRows: [],
  leftButtons: [],
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    more: MoreConfig;
  }
}
