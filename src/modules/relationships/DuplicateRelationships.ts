/** The site's answer to a relationship that exists already. */
export const DUPLICATE = 'Duplicate Relationship';

/** So many of the relationships that were to be created exist already. The others were created. */
export class DuplicateRelationships extends Error {
  constructor(readonly count: number) {
    super('DUPLICATE_RELATIONSHIP');
  }
}
