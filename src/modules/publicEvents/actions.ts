import {createModuleActions} from '#/core/store/moduleActions';

import type {PublicEventsState} from './slice';

export const {Actions, ActionTypes} = createModuleActions('PUBLIC-EVENTS', {
  loadSuccess: (data: Partial<PublicEventsState>) => ({data}),
  /** The tips have been read, or skipped. */
  setHideEventTips: () => ({}),
});
