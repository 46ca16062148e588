import {lazy} from 'react';

import type {ScreenTable} from '#/core/navigation/types';
import type {FeatureModule} from '#/core/store/FeatureModule';
import {titled} from '#/modules/titled';

import {Actions} from './actions';
import {reducer} from './slice';
import {createSaga} from './worker';

export {Actions, ActionTypes} from './actions';
export {SharedSagas} from './worker';

/** The thread of an activity or a case, as a part of its page. */
export const CommentsListItem = lazy(() => import('./components/CommentsListItem'));

const screens = {
  comments: {
    load: () => import('./screens/Comments'),
    options: ({isReply}: {isReply?: boolean}) => ({
      ...titled(isReply ? 'comments.replyTitle' : 'comments.title')(),
      bottomTabs: {visible: false},
    }),
  },
} satisfies ScreenTable;

const comments = {key: 'comments', reducer, Actions, createSaga, screens} satisfies FeatureModule;

export default comments;
