/** So many of the relationships that were to be created exist already. The others were created. */
export class DuplicateRelationships extends Error {
  constructor(readonly count: number) {
    super('DUPLICATE_RELATIONSHIP');
  }
}
