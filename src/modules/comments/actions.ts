import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CommentsState} from './slice';
import type {Comment, NewComment, Thread} from './types';

export const {Actions, ActionTypes} = createModuleActions('COMMENTS', {
  // For the worker
  fetchRequest: (payload: Thread) => ({payload}),
  postComment: (payload: NewComment) => ({payload}),

  // For the slice
  postCommentSuccess: (payload: Thread) => ({payload}),
  postCommentFailure: (payload: Thread) => ({payload}),
  /** Stores a draft until it is sent. */
  setTyping: (payload: Thread & {text: string}) => ({payload}),
  loadSuccess: (data: Partial<CommentsState>) => ({data}),
  fetchSuccess: (forEntityType: Thread['forEntityType'], forEntityId: Id, data: Comment[]) => ({
    forEntityType,
    forEntityId,
    data,
  }),
});
