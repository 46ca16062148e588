import {createModuleActions} from '#/core/store/moduleActions';

export const {Actions, ActionTypes} = createModuleActions('RELATIONSHIPS', {
  /** Forgets which lists were read, so that the next screen reads them again. */
  putFetchRequestsByKeyFalse: () => ({}),
});
