import {File} from 'expo-file-system';

import type {Files} from './types';

export const files: Files = {
  // The phone's `fetch` accepts any object with a `bytes` method, and takes the part's headers from `name` and `type`.
  forUpload: async (uri, name, type) => ({name, type, bytes: () => new File(uri).bytes()}) as unknown as Blob,
};
