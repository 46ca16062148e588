import type {FeatureModule} from '#/core/store/FeatureModule';

import {newsConfig} from './config';

/** There is no slice, since the news feed is fetched each time its screen opens and never stored. */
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
