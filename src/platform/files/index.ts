import {File} from 'expo-file-system';

import type {Files} from './types';

export const files: Files = {
  // The phone's `fetch` takes whatever can give its bytes, and the form's other headers from the fields beside them.
  forUpload: async (uri, name, type) => ({name, type, bytes: () => new File(uri).bytes()}) as unknown as Blob,
};
