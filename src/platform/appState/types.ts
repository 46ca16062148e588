export type AppStateStatus = 'active' | 'background' | 'inactive';

export type PlatformAppState = {
  /** The app may be closed in front of the user, without a trip to the background that leaves time to save. */
  endsWithoutNotice: boolean;
  current(): AppStateStatus;
  subscribe(listener: (state: AppStateStatus) => void): () => void;
};
