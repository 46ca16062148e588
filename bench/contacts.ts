/** Filled in with the contacts screens. */
export const measureContacts = async (): Promise<[string, string][]> => [];
