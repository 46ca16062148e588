import type {FeatureModule} from '#/core/store/FeatureModule';

import {newsConfig} from './config';

/** The site's news feed is read when its screen opens and never kept, so there is no slice. */
const news = {
  key: 'news',
  config: newsConfig,
  screens: {
    news: {
      load: () => import('./screens/News'),
      options: ({title = ''}: {title?: string}) => ({topBar: {title: {text: title}}}),
    },
  },
} satisfies FeatureModule;

export default news;
