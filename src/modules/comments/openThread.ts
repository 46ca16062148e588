import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';

import type {Comment, Thread} from './types';

/** The page of a thread. `autoFocus`: the user wants to write. */
export const openThread = (componentId: PageId, thread: Thread, autoFocus: boolean) =>
  void NavigationService.pushScreen(componentId, 'comments.Comments', {passProps: {...thread, autoFocus}});

/** The same with one comment of the thread and its replies. */
export const openReplies = (componentId: PageId, thread: Thread, comment: Comment) =>
  void NavigationService.pushScreen(componentId, 'comments.Comments', {
    passProps: {
      forEntityType: 'note',
      forEntityId: comment.id,
      parentEntityType: thread.forEntityType,
      parentEntityId: thread.forEntityId,
      autoFocus: true,
      isReply: true,
    },
  });
