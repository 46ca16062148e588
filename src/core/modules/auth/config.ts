import {buildSettings} from '#/core/config/buildSettings';

const {termsLink, helpLink, demoDomain, demoLogin, demoPassword} = buildSettings;

export const authConfig = {
  /** False for an app that knows one site only: nothing then leads to another one. */
  showDomain: true,
  termsLink,
  helpLink,
  demoDomain,
  demoLogin,
  demoPassword,
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    auth: typeof authConfig;
  }
}
