export type AppStateStatus = 'active' | 'background' | 'inactive';

export type PlatformAppState = {
  /** Whether the app can end without going to the background first, which would leave time to save. */
  endsWithoutNotice: boolean;
  current(): AppStateStatus;
  subscribe(listener: (state: AppStateStatus) => void): () => void;
};
