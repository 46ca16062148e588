import {createPages, type PagesState} from './pages/createPages';

declare module '#/core/store/RootState' {
  interface RootState {
    donations: PagesState;
  }
}

export const {Actions, reducer, createSaga} = createPages({
  key: 'donations',
  prefix: 'DONATIONS',
  storageKey: 'donations-data',
  request: (api, entity, options) => api.getList(entity, options),
});
