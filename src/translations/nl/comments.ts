import type {comments as english} from '../en/comments';

export const comments: typeof english = {
  'comments.reply': 'Antwoord',
  'comments.title': 'Opmerkingen',
  'comments.replyTitle': 'Antwoorden',
  'comments.total': {
    zero: 'Nog geen commentaren',
    one: '{{count}} commentaar',
    other: '{{count}} commentaren',
  },
  'comments.showPrevious': {
    one: 'Toon {{count}} eerdere commentaar',
    other: 'Toon {{count}} eerdere commentaren',
  },
  'comments.showPreviousReplies': {
    one: 'Toon {{count}} eerder antwoord',
    other: 'Toon {{count}} eerdere antwoorden',
  },
  'comments.write': 'Schrijf commentaar',
  'comments.writePlaceholder': 'Schrijf commentaar...',
  'comments.replyPlaceholder': 'Antwoord op een commentaar...',
  'comments.failure': 'Fout bij versturen commentaar. Probeer opnieuw.',
};
