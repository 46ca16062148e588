/*
 * Supplies the Hungarian texts for reading, writing and replying to comments. The English import
 * is type-only, so it shapes this table at compile time and loads nothing at runtime.
 */
import type {comments as english} from '../en/comments';

/**
 * Keys have to match the English table. Entries that depend on a number are objects of plural
 * forms: with a count of 3, the `other` form of the total reads "3 megjegyzések". Its `zero` form
 * has no {{count}} token, so an empty list is worded without a number.
 */
export const comments: typeof english = {
  'comments.reply': 'Válasz',
  'comments.title': 'Megjegyzés',
  'comments.replyTitle': 'Válaszok',
  'comments.total': {
    zero: 'Nincs még megjegyzés',
    one: '{{count}} megjegyzés',
    other: '{{count}} megjegyzések',
  },
  'comments.showPrevious': {
    one: 'Mutasson {{count}} előző megjegyzést',
    other: 'Mutasson{{count}} előző megjegyzést',
  },
  'comments.showPreviousReplies': {
    one: 'Mutasson {{count}} előző választ',
    other: 'Mutasson {{count}} előző választ',
  },
  'comments.write': 'Hozzászólás írása',
  'comments.writePlaceholder': 'Hozzászólás írása...',
  'comments.replyPlaceholder': 'Válasz a hozzászólásra...',
  'comments.failure': 'Hozzászólás küldési hiba. Kérem próbálja meg újra.',
};
