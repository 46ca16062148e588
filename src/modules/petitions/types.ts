/** Petitions that the user can sign, and those already signed. */
export type PetitionListKey = 'new' | 'completed';
