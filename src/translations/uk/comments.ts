/*
 * Ukrainian texts for comments and replies, tied to the English table by a type-only import that
 * leaves nothing at run time.
 */
import type {comments as english} from '../en/comments';

/**
 * Texts that depend on a number are objects of plural forms and keep {{count}} untranslated; only
 * the total has a form for zero.
 */
export const comments: typeof english = {
  'comments.reply': 'Відповісти',
  'comments.title': 'Коментарі',
  'comments.replyTitle': 'Відповіді',
  'comments.total': {
    zero: 'Немає коментарів',
    one: '{{count}} коментар',
    other: '{{count}} коментарі',
  },
  'comments.showPrevious': {
    one: 'Показати попередній {{count}} коментар',
    other: 'Показати попередні {{count}} коментарі',
  },
  'comments.showPreviousReplies': {
    one: 'Показати попередню {{count}} відповідь',
    other: 'Показати {{count}} попередні відповіді',
  },
  'comments.write': 'Написати коментар',
  'comments.writePlaceholder': 'Напишіть коментар...',
  'comments.replyPlaceholder': 'Напишіть відповідь...',
  'comments.failure': 'Не вдалось відправити коментар. Будь ласка, спробуйте ще раз.',
};
