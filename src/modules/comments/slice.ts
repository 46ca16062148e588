import {idsOf} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import {withNewer, withoutKey} from '#/core/utils/keyedBy';

import {Actions} from './actions';
import type {Comment, Thread} from './types';

type PostingStatus = 'none' | 'inprogress' | 'success' | 'failure';

export type CommentsState = {
  entities: Record<string, Comment>;
  /** Ids of each thread's comments, oldest first, without replies. */
  ids: Record<string, string[]>;
  /** Drafts, by thread. */
  typing: Record<string, string>;
  /** Thread and status of the latest comment that was sent. */
  posting: {id: string; status: PostingStatus};
};

declare module '#/core/store/RootState' {
  interface RootState {
    comments: CommentsState;
  }
}

export const INITIAL_STATE: CommentsState = {entities: {}, ids: {}, typing: {}, posting: {id: '', status: 'none'}};

/** Returns the key of a thread, such as "activity-12". */
export const threadKey = ({forEntityType, forEntityId}: Thread) => `${forEntityType}-${forEntityId}`;

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))
    .addCase(Actions.fetchSuccess, (state, {data, ...thread}) => ({
      ...state,
      entities: withNewer(state.entities, data),
      ids: {...state.ids, [threadKey(thread)]: idsOf(data)},
    }))
    .addCase(Actions.postComment, (state, {payload}) => ({
      ...state,
      posting: {id: threadKey(payload), status: 'inprogress'},
    }))
    .addCase(Actions.postCommentSuccess, (state, {payload}) => ({
      ...state,
      typing: withoutKey(state.typing, threadKey(payload)),
      posting: {id: threadKey(payload), status: 'success'},
    }))
    .addCase(Actions.postCommentFailure, (state, {payload}) => ({
      ...state,
      posting: {id: threadKey(payload), status: 'failure'},
    }))
    .addCase(Actions.setTyping, (state, {payload}) => ({
      ...state,
      typing: {...state.typing, [threadKey(payload)]: payload.text},
    })),
);

export const Selectors = {
  /** The state to save. No request survives a restart. */
  rehydration: ({comments}: RootState): CommentsState => ({...comments, posting: INITIAL_STATE.posting}),
};
