/*
 * Supplies the Italian texts for comment threads and their replies, with keys and plural forms
 * typed from the English table.
 */
import type {comments as english} from '../en/comments';

/**
 * Countable entries hold one string per plural form. A count of 1 with `one` gives "1 commento",
 * and 5 with `other` gives "5 commenti". Only the total has a `zero` form; the two showPrevious
 * entries have none, since they offer earlier items to reveal.
 */
export const comments: typeof english = {
  'comments.reply': 'Rispondi',
  'comments.title': 'Commenti',
  'comments.replyTitle': 'Risposte',
  'comments.total': {
    zero: 'Nessun commento ancora',
    one: '{{count}} commento',
    other: '{{count}} commenti',
  },
  'comments.showPrevious': {
    one: 'Mostra {{count}} il commento precedente',
    other: 'Mostra {{count}} i commenti precedenti',
  },
  'comments.showPreviousReplies': {
    one: 'Mostra {{count}} risposta precedente',
    other: 'Mostra {{count}} risposte precedenti',
  },
  'comments.write': 'Scrivi un commento',
  'comments.writePlaceholder': 'Scrivi un commento...',
  'comments.replyPlaceholder': 'Rispondi a un commento...',
  'comments.failure': "Errore durante l'invio del commento. Si prega di riprovare.",
};
