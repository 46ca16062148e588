export type AppInfo = {
  version: string;
  buildNumber: string;
  /** Loads the app's code anew. */
  restart(): void;
  /** This app's page in the phone's settings. */
  openSettings(): Promise<void>;
  /** While set, the task switcher shows nothing of the app. */
  obscureInTaskSwitcher(on: boolean): void;
};
