import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'tags',
  storageKey: 'tags',
  screens: {
    tags: 'tags.tagsScreen.screenTitle',
    addTags: null,
  },
});
