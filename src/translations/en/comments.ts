export const comments = {
  'comments.reply': 'Reply',
  'comments.title': 'Comments',
  'comments.replyTitle': 'Replies',
  'comments.total': {
    zero: 'No comments yet',
    one: '{{count}} comment',
    other: '{{count}} comments',
  },
  'comments.showPrevious': {
    one: 'Show {{count}} previous comment',
    other: 'Show {{count}} previous comments',
  },
  'comments.showPreviousReplies': {
    one: 'Show {{count}} previous reply',
    other: 'Show {{count}} previous replies',
  },
  'comments.write': 'Write a comment',
  'comments.writePlaceholder': 'Write a comment...',
  'comments.replyPlaceholder': 'Reply to a comment...',
  'comments.failure': 'Error sending comment. Please try again.',
};
