export type Cms = 'WordPress' | 'Drupal' | 'Drupal8' | 'Joomla';

/** The possible faults of an organisation's server. */
type Fault = 'no-crm' | 'no-extension' | 'no-plugin' | 'wrong-folder' | 'other-site';

export interface SiteProfile {
  key: string;
  name: string;
  about: string;
  cms: Cms;
  fault?: Fault;
  crmVersion: string;
  extensionVersion: string;
  /** Whether visitors without an account can see events, news, petitions and donations. */
  isPublic: boolean;
  /** Whether every login has to be confirmed by a code sent to the user's phone. */
  asksForSmsCode?: boolean;
  /** The confirmation that new users need. If it is missing, nobody can register. */
  registration?: 'open' | 'email' | 'administrator' | 'email-and-administrator';
  /** The path of the CRM's API, if it isn't the usual one for this CMS. */
  restPath?: string;
  utcOffset: number;
}

const healthy = {crmVersion: '6.1.0', extensionVersion: '6.2.0', isPublic: false, utcOffset: 1};

/** One site for each case that a site's address can lead to. The first one is for trying out the app. */
export const PROFILES: SiteProfile[] = [
  {
    ...healthy,
    key: 'main',
    name: 'Riverbend Neighbours',
    about: 'works, with a public area',
    cms: 'WordPress',
    isPublic: true,
    registration: 'open',
  },
  {
    ...healthy,
    key: 'private',
    name: 'Harbour Lights Hospice',
    about: 'works, no public area; new users confirm their e-mail address',
    cms: 'Drupal8',
    registration: 'email',
    utcOffset: 5.5,
  },
  {
    ...healthy,
    key: 'approval',
    name: 'Allotment Friends',
    about: 'an administrator has to approve new users; the CRM answers in an unusual place',
    cms: 'Joomla',
    isPublic: true,
    registration: 'administrator',
    restPath: '/crm/rest.php',
    utcOffset: -3,
  },
  {
    ...healthy,
    key: 'sms',
    name: 'Northside Legal Aid',
    about: 'every login is confirmed by SMS code',
    cms: 'Drupal',
    asksForSmsCode: true,
    registration: 'open',
    utcOffset: 0,
  },
  {
    ...healthy,
    key: 'old',
    name: 'Old Mill Museum',
    about: 'its extension is too old for the app',
    cms: 'Drupal',
    extensionVersion: '0.9',
  },
  {
    ...healthy,
    key: 'ageing',
    name: 'Bell Tower Choir',
    about: 'its extension still works, but should be updated',
    cms: 'Drupal',
    extensionVersion: '1.5',
  },
  {
    ...healthy,
    key: 'no-extension',
    name: 'Village Hall',
    about: 'has the CRM, but not the extension',
    cms: 'WordPress',
    fault: 'no-extension',
  },
  {
    ...healthy,
    key: 'no-crm',
    name: 'Swimming Club',
    about: 'has no CRM',
    cms: 'Drupal',
    fault: 'no-crm',
  },
  {
    ...healthy,
    key: 'no-plugin',
    name: 'Cycle Workshop',
    about: 'lacks the plugin that opens the CRM of a WordPress site',
    cms: 'WordPress',
    fault: 'no-plugin',
    crmVersion: '5.24.3',
  },
  {
    ...healthy,
    key: 'wrong-folder',
    name: 'Toy Library',
    about: 'has the extension in a folder of the wrong name',
    cms: 'Drupal',
    fault: 'wrong-folder',
  },
  {
    ...healthy,
    key: 'other-site',
    name: 'Corner Bakery',
    about: 'is no Quillery site: it answers every address with its home page',
    cms: 'WordPress',
    fault: 'other-site',
  },
];

/** The usual paths of the CRM's API. */
export const REST_PATHS: Record<Cms, string> = {
  WordPress: '/wp-json/quillery/v3/rest',
  Drupal: '/sites/all/modules/quillery/extern/rest.php',
  Drupal8: '/libraries/quillery/core/extern/rest.php',
  Joomla: '/administrator/components/com_quillery/quillery/extern/rest.php',
};
