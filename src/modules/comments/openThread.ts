import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';

import type {Comment, Thread} from './types';

/** Opens the page of a thread, with the text field focused if `autoFocus` is set. */
export const openThread = (componentId: PageId, thread: Thread, autoFocus: boolean) =>
  void NavigationService.pushScreen(componentId, 'comments.Comments', {passProps: {...thread, autoFocus}});

/** Opens the page of one comment with its replies, to write another. */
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
