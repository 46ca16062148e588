import type {SharedCode} from './types';

/** On phones, all code is in one file. */
export const sharedCode: SharedCode = {fetchWithNextScreen: () => {}};
