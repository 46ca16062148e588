/*
 * Holds the French texts for comments and replies. Most entries are strings, but those that depend
 * on a number are objects with one text per plural form, and the type from the English map
 * requires the same forms here.
 */
import type {comments as english} from '../en/comments';

/**
 * The count selects a form and then replaces {{count}}: 1 gives "1 commentaire" and 5 gives "5
 * commentaires". Only comments.total has a zero form, a sentence without a number; the two
 * showPrevious entries define just one and other.
 */
export const comments: typeof english = {
  'comments.reply': 'Répondre',
  'comments.title': 'Commentaires',
  'comments.replyTitle': 'Réponses',
  'comments.total': {
    zero: "Aucun commentaire pour l'instant",
    one: '{{count}} commentaire',
    other: '{{count}} commentaires',
  },
  'comments.showPrevious': {
    one: 'Afficher {{count}} le commentaire précédent',
    other: 'Afficher {{count}} les commentaires précédents',
  },
  'comments.showPreviousReplies': {
    one: 'Afficher {{count}} la réponse précédente',
    other: 'Afficher {{count}} les réponses précédentes',
  },
  'comments.write': 'Écrire un commentaire',
  'comments.writePlaceholder': 'Écrire un commentaire...',
  'comments.replyPlaceholder': 'Répondre un commentaire...',
  'comments.failure': "Erreur lors de l'envoi d'un commentaire. s'il vous plaît.",
};
