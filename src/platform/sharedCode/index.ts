import type {SharedCode} from './types';

/** A phone has all code in one file. */
export const sharedCode: SharedCode = {fetchWithNextScreen: () => {}};
