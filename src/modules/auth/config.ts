import {buildSettings} from '#/core/config/buildSettings';

const {termsLink, helpLink, faqLink, wpPluginLink, demoDomain, demoLogin, demoPassword} = buildSettings;

export const authConfig = {
  /** False for an app that knows one site only: nothing then leads to another one. */
  showDomain: true,
  /** That one site, where `quilleryApi.server` doesn't name it. */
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
