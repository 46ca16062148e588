/** A column contains text, like the site's responses, or a list of ids. A missing key is an empty column. */
export type Value = string | string[];
export type Row = {id: string} & Record<string, Value | undefined>;

/** All rows of one site, by entity and id. */
export class Tables {
  private readonly byEntity = new Map<string, Map<string, Row>>();
  private readonly indexes = new Map<string, Map<string, Map<string, Row[]>>>();

  find(entity: string, id: Value | undefined): Row | undefined {
    return typeof id === 'string' ? this.byEntity.get(entity)?.get(id) : undefined;
  }

  all(entity: string): Row[] {
    return [...(this.byEntity.get(entity)?.values() ?? [])];
  }

  /** Returns the rows with this value in a column, without reading the whole table. */
  where(entity: string, column: string, value: Value | undefined): Row[] {
    if (typeof value !== 'string') return [];
    const indexes = this.indexesOf(entity);
    let index = indexes.get(column);
    if (!index) {
      index = new Map();
      for (const row of this.all(entity)) {
        for (const key of [row[column] ?? []].flat()) {
          const rows = index.get(key);
          if (rows) rows.push(row);
          else index.set(key, [row]);
        }
      }
      indexes.set(column, index);
    }
    return index.get(value) ?? [];
  }

  add(entity: string, columns: Record<string, Value | undefined>): Row {
    const table = this.byEntity.get(entity) ?? new Map<string, Row>();
    this.byEntity.set(entity, table);
    const row: Row = {...columns, id: typeof columns.id === 'string' ? columns.id : this.nextId(entity)};
    table.set(row.id, row);
    this.changed(entity);
    return row;
  }

  change(entity: string, row: Row, columns: Record<string, Value | undefined>): Row {
    Object.assign(row, columns, {id: row.id});
    this.changed(entity);
    return row;
  }

  remove(entity: string, id: string): void {
    this.byEntity.get(entity)?.delete(id);
    this.changed(entity);
  }

  private readonly lastIds = new Map<string, number>();

  /** Ids are never reused, not even after the newest row was deleted. */
  private nextId(entity: string): string {
    const id = (this.lastIds.get(entity) ?? 0) + 1;
    this.lastIds.set(entity, id);
    return String(id);
  }

  private indexesOf(entity: string): Map<string, Map<string, Row[]>> {
    const indexes = this.indexes.get(entity) ?? new Map<string, Map<string, Row[]>>();
    this.indexes.set(entity, indexes);
    return indexes;
  }

  private changed(entity: string): void {
    this.indexes.get(entity)?.clear();
  }
}
