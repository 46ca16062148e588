import type {BaseConfig} from './AppConfig';

/** The paths of a Quillery site, which depend on its content-management system. */
export const baseConfig: BaseConfig = {
  quilleryApi: {
    server: '',
    path: '/sites/all/modules/quillery/extern/rest.php',
    wpPath: '/wp-json/quillery/v3/rest',
    joomlaPath: '/administrator/components/com_quillery/quillery/extern/rest.php',
    drupal8Path: '/libraries/quillery/core/extern/rest.php',
    publicPath: '/index.php/quillery',
    publicPathOnWP: '/index.php/quillery',
    publicPathOnJoomla: '/index.php?option=com_quillery&task=quillery/fernhop/public/api',
    publicPathOnDrupal8: '/quillery/fernhop/public/api',
  },
  quilleryAuth: {
    loginPath: '/index.php?q=quillery/fernhop/auth&page=Quillery',
    loginSecondPath: '/?page=Quillery&q=quillery/fernhop/auth',
    loginThirdPath: '/index.php/quillery/?page=Quillery&q=quillery/fernhop/auth',
    loginFourthPath: '/index.php?option=com_quillery&task=quillery/fernhop/auth',
    loginFifthPath: '/quillery/fernhop/auth',
    restorePath: '/index.php?page=Quillery&q=quillery/fernhop/restore_password',
    publicAccess: {
      path: '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/settings',
      wpPath: '/index.php/quillery/?page=Quillery&q=quillery/fernhop/public/settings',
      joomlaPath: '/index.php?option=com_quillery&task=quillery/fernhop/public/settings',
      drupal8Path: '/quillery/fernhop/public/settings',
    },
  },
  serverTimezone: 'Europe/Kiev',
  entities: {
    website: {apiFields: ['url', 'website_type_id.value', 'website_type_id.label', 'website_type_id.id']},
  },
};
