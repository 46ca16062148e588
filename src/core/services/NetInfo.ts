import type {ReduxStore} from '#/core/store/AppStore';
import {GlobalActionTypes, type GlobalActions} from '#/core/store/globalActions';
import {network} from '#/platform/network';

let stop: (() => void) | undefined;

/** Keeps the store's connection type up to date: `wifi`, `cellular`, `none` … */
export const NetInfo = {
  init(reduxStore: ReduxStore) {
    stop?.();
    stop = network.subscribe((connectionType) => {
      console.log('CONNECTION:', connectionType);
      reduxStore.dispatch<GlobalActions['ON_CONNECTION_TYPE']>({
        type: GlobalActionTypes.ON_CONNECTION_TYPE,
        connectionType,
      });
    });
  },
};
