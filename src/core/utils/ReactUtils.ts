/** A part of a screen that is given as it is or by a function. */
export const checkRenderComponentOrFunction = <T>(part: T | (() => T)): T | null =>
  typeof part === 'function' ? (part as () => T)() : part || null;

export const ReactUtils = {checkRenderComponentOrFunction};
