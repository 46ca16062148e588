import {createModuleActions} from '#/core/store/moduleActions';
import type {Id} from '#/core/utils/values';

import type {CommentsState} from './slice';
import type {Comment, NewComment, Thread} from './types';

export const {Actions, ActionTypes} = createModuleActions('COMMENTS', {
  // What the worker does
  fetchRequest: (payload: Thread) => ({payload}),
  postComment: (payload: NewComment) => ({payload}),

  // What the slice remembers
  postCommentSuccess: (payload: Thread) => ({payload}),
  postCommentFailure: (payload: Thread) => ({payload}),
  /** Keeps what is being written until it is sent. */
  setTyping: (payload: Thread & {text: string}) => ({payload}),
  loadSuccess: (data: Partial<CommentsState>) => ({data}),
  fetchSuccess: (forEntityType: Thread['forEntityType'], forEntityId: Id, data: Comment[]) => ({
    forEntityType,
    forEntityId,
    data,
  }),
});
