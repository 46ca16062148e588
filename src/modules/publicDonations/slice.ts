import {createPages, type PagesState} from '#/modules/donations/pages/createPages';

declare module '#/core/store/RootState' {
  interface RootState {
    publicDonations: PagesState;
  }
}

export const {Actions, reducer, createSaga} = createPages({
  key: 'publicDonations',
  prefix: 'PUBLIC-DONATIONS',
  storageKey: 'public-donations-data',
  request: (api, entity, options) => api.getPublic(entity, options),
});
