import {createUnbuiltModule} from '#/modules/unbuiltModule';

export default createUnbuiltModule({
  key: 'comments',
  storageKey: 'comments-data',
  screens: {
    comments: 'comments.title',
  },
});
