import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'search',
  storageKey: 'search-data',
  screens: {
    searchModal: null,
  },
});
