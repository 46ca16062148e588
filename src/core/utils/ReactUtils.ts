/** Returns a part of a screen, which may be given directly or as a function. */
export const checkRenderComponentOrFunction = <T>(part: T | (() => T)): T | null =>
  typeof part === 'function' ? (part as () => T)() : part || null;

export const ReactUtils = {checkRenderComponentOrFunction};
