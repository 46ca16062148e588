import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import type {ScreenEntry} from '#/core/navigation/types';
import {capitalize} from '#/core/utils/StringUtils';

/** Reasons why the app can't work with a site or user. Each has a screen with its own texts and help page. */
const setupErrors = {
  noCrm: {kind: 'NOT_INSTALLED_CRM', texts: 'notInstalledCrm', help: 'not_installed_quillery'},
  noExt: {kind: 'NOT_INSTALLED_EXT', texts: 'notInstalledExt', help: 'not_installed_fernhopapi'},
  noExtOrCrm: {
    kind: 'NOT_INSTALLED_CRM_OR_EXT',
    texts: 'notInstalledExtOrCrm',
    help: 'not_installed_quillery_or_fernhopapi',
  },
  noWpPlugin: {kind: 'NOT_INSTALLED_WP_PLUGIN', texts: 'notInstalledWpPlugin', help: 'not_installed_wp_plugin'},
  wrongExtName: {kind: 'WRONG_EXT_NAME', texts: 'wrongFolderName', help: 'wrong_installed_fernhopapi'},
  noPermissions: {kind: 'NO_PERMISSIONS', texts: 'permissionsError', help: 'not_enough_permissions'},
} as const;

type SetupErrorName = keyof typeof setupErrors;
export type SetupError = (typeof setupErrors)[SetupErrorName];

/** The screen for unknown errors: the site responds, but not like one that supports the app. */
const UNKNOWN: SetupErrorName = 'noExtOrCrm';

export const getSetupErrorScreen = (kind: string) => {
  const names = Object.keys(setupErrors) as SetupErrorName[];
  const name = names.find((each) => setupErrors[each].kind === kind) ?? UNKNOWN;
  return `auth.${capitalize(name) as Capitalize<SetupErrorName>}` as const;
};

export const setupErrorScreen = (name: SetupErrorName): Omit<ScreenEntry, 'leadsTo'> => ({
  load: async () => {
    const {createSetupErrorScreen} = await import('./screens/SetupErrorScreen');
    return {default: createSetupErrorScreen(setupErrors[name])};
  },
  options: () => ({
    topBar: {
      title: {text: t('auth.setupErrors.screenTitle')},
      // In an app for a single site, going back would only check the same site again.
      backButton: {visible: AppConfig.auth.showDomain},
      // Leads to the choice of another site or user, after a question.
      ...(name === 'noPermissions' && {
        leftButtons: [{id: 'noperm-back', component: {name: 'fernhop.BackNavBarButton'}}],
      }),
    },
  }),
});
