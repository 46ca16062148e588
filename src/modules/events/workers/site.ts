import {select} from '#/core/store/effects';

import type {RestApi} from '#/core/api/RestApi';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {EventsApi, PublicEventsApi} from '../api';

/** The site as users and as visitors reach it. */
export const createSite = (restApi: RestApi) => {
  const users = new EventsApi(restApi);
  const visitors = new PublicEventsApi(restApi);
  return {
    users,
    visitors,
    /** Speaks to the site of now, also when the app turns to another one or somebody logs in meanwhile. */
    visitorsOfNow: () => new PublicEventsApi(restApi.copy()),
    /** For what both may read. */
    *reader() {
      return (yield* select(AuthSelectors.isLoggedIn)) ? users : visitors;
    },
  };
};

export type Site = ReturnType<typeof createSite>;
