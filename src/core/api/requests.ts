import type {AnyRecord, Id} from '#/core/utils/values';

/** Chained requests, whose responses the server puts into each returned record: `{'api.Address.get': {...}}`. */
export type ExtraRequests = AnyRecord;

export type ReadOptions = {
  fields?: readonly string[];
  extraRequests?: ExtraRequests;
  /**
   * Codes of errors that the caller expects, or their messages if the server sends no specific code. They are thrown,
   * but not reported. `all` if any refusal is expected.
   */
  handledErrorCodes?: readonly (string | number)[] | 'all';
  action?: string;
};

export type ListOptions = ReadOptions & {
  filters?: AnyRecord;
  /** False for a map of records by id instead of a list. */
  sequential?: boolean;
  /** Returns the rows as sent: a user's permissions have names such as `note`, which would be taken for texts. */
  unnormalized?: boolean;
  /** `ALL_ROWS` for the whole list. */
  limit?: number;
  offset?: number;
  sortBy?: string;
  sortAsc?: boolean;
  /** Further list options, such as `{or: [['first_name', 'last_name']]}`. */
  filtersCombination?: AnyRecord;
  /**
   * Error messages that count as an empty list. Pass fewer of them if it matters whether the list is really empty, or
   * if an empty list would erase data.
   */
  emptyListErrors?: readonly string[];
};

/** The server's default page size, which doesn't have to be sent. */
const DEFAULT_LIMIT = 25;

export const sortOrder = (field: string, ascending: boolean) => `${field} ${ascending ? 'ASC' : 'DESC'}`;

const returned = (fields: readonly string[]) => (fields.length ? {return: fields.join(',')} : {});

/** The request for a record. */
export const singleRequest = (id: Id, fields: readonly string[], extraRequests: ExtraRequests) => {
  if (typeof id !== 'number' && typeof id !== 'string') {
    throw new Error(`get: Expected id as number or string but found: ${JSON.stringify(id)}`);
  }
  return {sequential: 1, id, ...returned(fields), ...extraRequests};
};

/** The request for a list, without what the server does by default. */
export const listRequest = ({
  filters = {},
  fields = [],
  sequential = true,
  limit = DEFAULT_LIMIT,
  offset = 0,
  sortBy = '',
  sortAsc = true,
  extraRequests = {},
  filtersCombination = {},
}: ListOptions) => {
  const options = {
    ...(limit !== DEFAULT_LIMIT && {limit}),
    // Sent in front of a sort order, even if it is 0: common firewall rules take `{"sort` for a Windows command.
    ...((offset > 0 || (sortBy && limit === DEFAULT_LIMIT)) && {offset}),
    ...(sortBy && {sort: sortOrder(sortBy, sortAsc)}),
    ...filtersCombination,
  };
  return {
    ...(sequential && {sequential: 1}),
    ...filters,
    ...returned(fields),
    ...(Object.keys(options).length > 0 && {options}),
    ...extraRequests,
  };
};
