type UpperSnake<S extends string> = S extends `${infer Head}${infer Tail}`
  ? `${Head extends Lowercase<Head> ? Uppercase<Head> : `_${Head}`}${UpperSnake<Tail>}`
  : '';

type Creators = Record<string, (...args: any[]) => object>;

type ModuleAction<Type extends string = string, Fields extends object = object> = {type: Type} & Fields;

type ActionCreator<Prefix extends string, Name extends string, Create extends (...args: any[]) => object> = {
  (...args: Parameters<Create>): ModuleAction<`QUIL/${Prefix}/${UpperSnake<Name>}`, ReturnType<Create>>;
  type: `QUIL/${Prefix}/${UpperSnake<Name>}`;
};

const toUpperSnake = (name: string) => name.replace(/([A-Z])/g, '_$1').toUpperCase();

/**
 * Creates a module's actions from a table of functions that return the fields of each action:
 *
 *   export const {Actions, ActionTypes} = createModuleActions('NOTES', {
 *     fetchNotesRequest: (contactId: Id) => ({contactId}),
 *   });
 *
 * `Actions.fetchNotesRequest(5)` is `{type: 'QUIL/NOTES/FETCH_NOTES_REQUEST', contactId: 5}`. Each creator has a
 * `type`, so it can be passed to a reducer builder's `addCase`. `Actions.ActionTypes` is the same as `ActionTypes`.
 */
export const createModuleActions = <const Prefix extends string, Table extends Creators>(
  prefix: Prefix,
  table: Table,
) => {
  const actions: Record<string, unknown> = {};
  const types: Record<string, string> = {};
  for (const [name, fields] of Object.entries(table)) {
    const key = toUpperSnake(name);
    const type = `QUIL/${prefix}/${key}`;
    types[key] = type;
    actions[name] = Object.assign((...args: unknown[]) => ({...fields(...args), type}), {type});
  }
  const ActionTypes = types as {
    [Name in keyof Table & string as UpperSnake<Name>]: `QUIL/${Prefix}/${UpperSnake<Name>}`;
  };
  const creators = actions as {[Name in keyof Table & string]: ActionCreator<Prefix, Name, Table[Name]>};
  return {Actions: Object.assign(creators, {ActionTypes}), ActionTypes};
};
