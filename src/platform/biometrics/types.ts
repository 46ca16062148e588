export type Biometrics = {
  isAvailable(): Promise<boolean>;
  authenticate(reason: string): Promise<boolean>;
};
