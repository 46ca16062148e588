export type AppStateStatus = 'active' | 'background' | 'inactive';

export type PlatformAppState = {
  subscribe(listener: (state: AppStateStatus) => void): () => void;
};
