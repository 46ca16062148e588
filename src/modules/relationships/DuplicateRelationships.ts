/** The site's error message for a relationship that exists already. */
export const DUPLICATE = 'Duplicate Relationship';

/** Thrown if `count` of the relationships to be created exist already. The others were created. */
export class DuplicateRelationships extends Error {
  constructor(readonly count: number) {
    super('DUPLICATE_RELATIONSHIP');
  }
}
