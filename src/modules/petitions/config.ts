export const petitionsConfig = {
  /** Permissions, any of which gives access to the petitions. */
  permissions: {PETITION: 'surveys.sign_quillery_petition'},
  /** Oldest version of the server extension that supports petitions. */
  extVersion: '5.5',
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    petitions: typeof petitionsConfig;
  }
}
