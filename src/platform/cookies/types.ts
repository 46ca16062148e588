/** The cookie store that the app's web pages share. */
export type Cookies = {
  set(site: string, name: string, value: string): Promise<void>;
  clearAll(): Promise<void>;
};
