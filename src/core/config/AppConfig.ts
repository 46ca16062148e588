import {colors, fonts} from './theme';

/**
 * The configuration of the app. Colours and fonts are always available; server paths and the modules' sections only
 * after `setupConfig` has run, so they must not be read while a file is loading. Each module adds the type of its
 * section:
 *
 *   declare module '#/core/config/AppConfig' {
 *     interface AppConfigSections { notes: typeof notesConfig }
 *   }
 */
export interface AppConfigSections {}

export type QuilleryApiConfig = {
  /** Address of the site, for an app in which users can't choose one. */
  server: string;
  path: string;
  wpPath: string;
  joomlaPath: string;
  drupal8Path: string;
  publicPath: string;
  publicPathOnWP: string;
  publicPathOnJoomla: string;
  publicPathOnDrupal8: string;
};

export type QuilleryAuthConfig = {
  loginPath: string;
  loginSecondPath: string;
  loginThirdPath: string;
  loginFourthPath: string;
  loginFifthPath: string;
  restorePath: string;
  publicAccess: {path: string; wpPath: string; joomlaPath: string; drupal8Path: string};
};

export type BaseConfig = {
  quilleryApi: QuilleryApiConfig;
  quilleryAuth: QuilleryAuthConfig;
  /** Zone of the server's dates until the site has reported its offset. */
  serverTimezone: string;
  entities: {website: {apiFields: string[]}};
};

export type AppConfigType = {
  colors: typeof colors;
  fonts: typeof fonts;
  debug: Record<string, boolean>;
} & BaseConfig &
  AppConfigSections;

export const AppConfig = {colors, fonts, debug: {}} as AppConfigType;
