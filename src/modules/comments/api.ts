import {ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import type {Id} from '#/core/utils/values';

import type {Comment, NewComment, Thread} from './types';

/** The comments module's requests. */
export class CommentsApi {
  constructor(private api: RestApi) {}

  getComments({forEntityType, forEntityId}: Thread) {
    return this.api.getList<Comment>('FernhopComment', {
      filters: {entity: forEntityType, entity_id: forEntityId},
      limit: ALL_ROWS,
    });
  }

  postComment(contactId: Id, {forEntityType, forEntityId, title, text}: NewComment) {
    return this.api.post('FernhopComment', {
      fields: {entity: forEntityType, entity_id: forEntityId, contact_id: contactId, subject: title, note: text},
    });
  }
}
