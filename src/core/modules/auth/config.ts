/** The addresses and the demo login are settings of the build; the flavour fills them in. */
export const authConfig = {
  /** False for an app that knows one site only: nothing then leads to another one. */
  showDomain: true,
  termsLink: '',
  helpLink: '',
  demoDomain: '',
  demoLogin: '',
  demoPassword: '',
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    auth: typeof authConfig;
  }
}
