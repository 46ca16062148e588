type Global = typeof globalThis & {fernhopPlatform?: Record<string, object>};

/**
 * A browser has no address book, no push service, no settings page. What the app does with them there is kept in a
 * record at `window.fernhopPlatform.<capability>`, where a test can read it and, before or while the app runs, fill it.
 */
export const standIn = <State extends object>(capability: string, initial: State): State => {
  const page = globalThis as Global;
  const record = (page.fernhopPlatform ??= {});
  const state = Object.assign(initial, record[capability]);
  record[capability] = state;
  return state;
};
