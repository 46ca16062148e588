export type CrashLog = {
  /** Starts the crash-report client; without a key the client stays off. */
  start(apiKey: string): void;
  /** A line that goes out with the next crash report. */
  log(line: string): void;
  setAttribute(name: string, value: string): void;
  setUserId(id: string): void;
  recordError(code: number, message: string): void;
};
