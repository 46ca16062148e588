import type {Id} from '#/core/utils/values';

/** A petition that was signed on this phone, with the answers by the questions' names. */
export type CompletedPetition = {id: Id; values: Record<string, unknown>};
