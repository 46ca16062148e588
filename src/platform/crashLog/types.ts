export type CrashLog = {
  /** Starts the crash-report client; without a key the client stays off. */
  start(apiKey: string): void;
  /** Adds a line to the next crash report. */
  log(line: string): void;
  setAttribute(name: string, value: string): void;
  setUserId(id: string): void;
  recordError(code: number, message: string): void;
};
