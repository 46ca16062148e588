export type Http = {
  /**
   * Sends one request. Phones return a redirect as it is, for the caller to check. Browsers follow it automatically,
   * but never from https to http.
   */
  request(address: string, init: RequestInit): Promise<Response>;
};
