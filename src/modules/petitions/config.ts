export const petitionsConfig = {
  /** Rights, any of which opens the petitions. */
  permissions: {PETITION: 'surveys.sign_quillery_petition'},
  /** Oldest server extension that serves them. */
  extVersion: '5.5',
};

declare module '#/core/config/AppConfig' {
  interface AppConfigSections {
    petitions: typeof petitionsConfig;
  }
}
