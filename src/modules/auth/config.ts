import {buildSettings} from '#/core/config/buildSettings';

const {termsLink, helpLink, faqLink, wpPluginLink, demoDomain, demoLogin, demoPassword} = buildSettings;

export const authConfig = {
  /** False for an app for a single site: users can't choose another one. */
  showDomain: true,
  /** Address of the single site, if `quilleryApi.server` is empty. */
  server: '',
  termsLink,
  helpLink,
  faqLink,
  wpPluginLink,
  demoDomain,
  demoLogin,
  demoPassword,
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    auth: typeof authConfig;
  }
}
