import type {comments as english} from '../en/comments';

export const comments: typeof english = {
  'comments.reply': 'Responder',
  'comments.title': 'Comentarios',
  'comments.replyTitle': 'Respuestas',
  'comments.total': {
    zero: 'Todavía no hay comentarios',
    one: '{{count}} comentario',
    other: '{{count}} comentarios',
  },
  'comments.showPrevious': {
    one: 'Mostrar {{count}} comentario anterior',
    other: 'Mostrar {{count}} comentarios anteriores',
  },
  'comments.showPreviousReplies': {
    one: 'Mostrar {{count}} respuesta anterior',
    other: 'Mostrar {{count}} respuestas anteriores',
  },
  'comments.write': 'Escribir un comentario',
  'comments.writePlaceholder': 'Escribir un comentario...',
  'comments.replyPlaceholder': 'Responder a una comentario...',
  'comments.failure': 'Error al enviar el comentario. Inténtelo de nuevo.',
};
