type Global = typeof globalThis & {fernhopPlatform?: Record<string, object>};

/**
 * A substitute for what browsers lack, such as an address book or a push service. Its data is kept in
 * `window.fernhopPlatform.<capability>`, where tests can read it and, before or while the app runs, change it.
 */
export const standIn = <State extends object>(capability: string, initial: State): State => {
  const page = globalThis as Global;
  const record = (page.fernhopPlatform ??= {});
  const state = Object.assign(initial, record[capability]);
  record[capability] = state;
  return state;
};
