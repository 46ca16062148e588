export type Analytics = {
  setCurrentScreen(name: string): void;
  setUserId(id: string): void;
  setUserProperty(name: string, value: string): void;
};
