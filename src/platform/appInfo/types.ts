export type AppInfo = {
  version: string;
  buildNumber: string;
  /** Reloads the app's code. */
  restart(): void;
  /** Opens this app's page in the phone's settings. */
  openSettings(): Promise<void>;
  /** While on, the task switcher hides the app's content. */
  obscureInTaskSwitcher(on: boolean): void;
};
