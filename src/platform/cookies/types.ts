/** The cookie store that the app's web pages share. */
export type Cookies = {
  /** `isSecure`: never sent in the open. */
  set(site: string, name: string, value: string, isSecure: boolean): Promise<void>;
  clearAll(): Promise<void>;
};
