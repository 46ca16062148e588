/**
 * Names the drawings of a file that is loaded when one of them is first read, so that pictures that aren't shown yet
 * don't slow down the app's start.
 */
export const fromFile = <Drawings, Name extends keyof Drawings>(
  load: () => Drawings,
  names: readonly Name[],
): Record<Name, () => Drawings[Name]> =>
  Object.fromEntries(names.map((name) => [name, () => load()[name]])) as Record<Name, () => Drawings[Name]>;

/** Reads like a plain record. An unknown name returns undefined and is logged once. */
export const registry = <Name extends string, Drawing>(what: string, loaders: Record<Name, () => Drawing>) => {
  const missed = new Set<string>();
  return new Proxy(loaders, {
    get: (_, name) => {
      if (typeof name !== 'string') return undefined;
      if (Object.hasOwn(loaders, name)) return loaders[name as Name]();
      if (/^[A-Z]/.test(name) && !missed.has(name)) console.warn(`There is no ${what} named ${name}`);
      missed.add(name);
      return undefined;
    },
  }) as unknown as Readonly<Record<Name, Drawing>>;
};
