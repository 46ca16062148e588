/** What a site or a user lacks for the app to work, and the screen that explains it. */
const screens: Record<string, string> = {
  NOT_INSTALLED_CRM: 'auth.NoCrm',
  NOT_INSTALLED_EXT: 'auth.NoExt',
  NOT_INSTALLED_WP_PLUGIN: 'auth.NoWpPlugin',
  WRONG_EXT_NAME: 'auth.WrongExtName',
  NO_PERMISSIONS: 'auth.NoPermissions',
};

export const getSetupErrorScreen = (kind: string) => (Object.hasOwn(screens, kind) ? screens[kind] : 'auth.NoExtOrCrm');
