import {createUnbuiltModule} from '#/core/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'comments',
  storageKey: 'comments-data',
  screens: {
    comments: 'comments.title',
  },
});
