import type {Files} from './types';

export const files: Files = {
  async forUpload(uri, name, type) {
    const picked = await fetch(uri);
    return new File([await picked.blob()], name, {type});
  },
};
