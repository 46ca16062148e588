export type Http = {
  /**
   * One exchange with a server. On phones an answer that leads elsewhere comes back as it is, for the caller to judge. A
   * browser follows it by itself, never from https to http.
   */
  request(address: string, init: RequestInit): Promise<Response>;
};
