import type {AnyRecord, Id} from './values';

/** How every slice keeps a list of the server's records. */
export type NormalizedCollection<T = AnyRecord> = {
  /** In the server's order. */
  ids: Id[];
  entityById: Record<string, T>;
};

const normalizeArrayOfEntities = <T extends object>(
  entities: readonly T[],
  {idField = 'id'}: {idField?: string} = {},
): NormalizedCollection<T> => {
  const collection: NormalizedCollection<T> = {ids: [], entityById: {}};
  for (const entity of entities) {
    const id: Id | null | undefined = (entity as AnyRecord)[idField];
    if (id === undefined || id === null || id === '') {
      // Its fields only: the values are other people's data.
      console.warn(`Entity with ${Object.keys(entity)} doesn't have a field '${idField}'`);
      continue;
    }
    collection.ids.push(id);
    collection.entityById[id] = entity;
  }
  return collection;
};

/** Fields that the server joined from the case (`case_id.subject`) under their own names. */
const normalizeCaseData = (records: readonly AnyRecord[]): AnyRecord[] =>
  records.map((record) =>
    Object.fromEntries(Object.entries(record).map(([key, value]) => [key.replace('case_id.', ''), value])),
  );

/** By the number in that field. */
const sortArrayOfObjsByProp = <T extends AnyRecord>(
  records: readonly T[] | Record<string, T>,
  field: string,
  descending = false,
): {data: T[]; ids: Id[]} => {
  const data = Object.values(records).sort((a, b) => Number(a[field]) - Number(b[field]));
  if (descending) data.reverse();
  return {data, ids: data.map(({id}) => id)};
};

export const ReduxUtils = {normalizeArrayOfEntities, normalizeCaseData, sortArrayOfObjsByProp};
