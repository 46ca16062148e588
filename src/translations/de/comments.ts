import type {comments as english} from '../en/comments';

export const comments: typeof english = {
  'comments.reply': 'Antworten',
  'comments.title': 'Kommentare',
  'comments.replyTitle': 'Antworten',
  'comments.total': {
    zero: 'Noch keine Kommentare',
    one: '{{count}} Kommentar',
    other: '{{count}} Kommentare',
  },
  'comments.showPrevious': {
    one: 'Zeige {{count}} vorherigen Kommentar',
    other: 'Zeige {{count}} vorherige Kommentare',
  },
  'comments.showPreviousReplies': {
    one: 'Zeige {{count}} vorherige Antwort',
    other: 'Zeige {{count}} vorherige Antworten',
  },
  'comments.write': 'Schreibe einen Kommentar',
  'comments.writePlaceholder': 'Schreibe einen Kommentar...',
  'comments.replyPlaceholder': 'Antworten Sie auf einen Kommentar...',
  'comments.failure': 'Fehler beim Senden eines Kommentars. Bitte versuche es erneut.',
};
