export type MoreState = {
  /** Index of the main tab that stands first after a launch; null for the first one. */
  startAppTab: number | null;
  enableNotifications: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    more: MoreState;
  }
}
