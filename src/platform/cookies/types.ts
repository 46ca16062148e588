/** The cookie store that the app's web pages share. */
export type Cookies = {
  /** `isSecure`: only sent over https. */
  set(site: string, name: string, value: string, isSecure: boolean): Promise<void>;
  clearAll(): Promise<void>;
};
