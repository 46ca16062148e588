const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

const isEqual = (a: unknown, b: unknown): boolean => {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a) as (keyof typeof a)[];
  return keys.length === Object.keys(b).length && keys.every((key) => Object.hasOwn(b, key) && isEqual(a[key], b[key]));
};

/** A set that compares objects by value. Ids, of which lists may hold thousands, are found quickly. */
class ValueSet {
  private plain = new Set<unknown>();
  private objects: object[] = [];

  constructor(items: readonly unknown[] = []) {
    items.forEach((item) => this.add(item));
  }

  has = (item: unknown) =>
    this.plain.has(item) || (isObject(item) && this.objects.some((other) => isEqual(other, item)));

  add = (item: unknown) => {
    this.plain.add(item);
    if (isObject(item)) this.objects.push(item);
  };
}

/** Returns `list` without `itemsToRemove`, which is the first parameter. */
const arrayMinusArray = <T>(itemsToRemove: readonly T[] | null | undefined, list?: readonly T[] | null): T[] => {
  const removed = new ValueSet(itemsToRemove ?? []);
  return (list ?? []).filter((item) => !removed.has(item));
};

const toggleItem = <T>(item: T, list: readonly T[]): T[] => {
  const position = list.findIndex((other) => isEqual(other, item));
  return position < 0 ? [...list, item] : list.filter((_, i) => i !== position);
};

const unionAll = <T>(...lists: (readonly T[])[]): T[] => {
  const seen = new ValueSet();
  return lists.flat().filter((item) => {
    if (seen.has(item)) return false;
    seen.add(item);
    return true;
  }) as T[];
};

/** Operations on lists, whose items are compared by value. */
export const RR = {arrayMinusArray, toggleItem, unionAll};
