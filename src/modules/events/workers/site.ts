import type {RestApi} from '#/core/api/RestApi';
import {select} from '#/core/store/effects';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

import {EventsApi, PublicEventsApi} from '../api';

/** The clients for users and for visitors. */
export const createSite = (restApi: RestApi) => {
  const users = new EventsApi(restApi);
  const visitors = new PublicEventsApi(restApi);
  return {
    users,
    visitors,
    /** A client that stays with the current site, even if the app changes to another one or somebody logs in. */
    visitorsOfNow: () => new PublicEventsApi(restApi.copy()),
    /** For data that both may read. */
    *reader() {
      return (yield* select(AuthSelectors.isLoggedIn)) ? users : visitors;
    },
  };
};

export type Site = ReturnType<typeof createSite>;
