import type {Id} from '#/core/utils/values';

/** A petition that was signed on this phone, and what was answered, by the questions' names. */
export type CompletedPetition = {id: Id; values: Record<string, unknown>};
