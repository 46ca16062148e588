import {notBuilt} from '#/core/modules/unbuiltModule';
import type {FeatureModule} from '#/core/store/FeatureModule';

/** The site's news feed is read when its screen opens and never kept, so there is no slice. */
const news: FeatureModule = {key: 'news', screens: {news: notBuilt('news.newsScreen.screenTitle')}};

export default news;
