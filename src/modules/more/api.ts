import type {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {NotificationMessage} from './types';

export class MoreApi {
  constructor(private api: RestApi) {}

  getNotifications(contactId: Id, range: PageRange) {
    const {fields, filters, sort, sortAsc} = AppConfig.more.apiAllNotifications;
    return this.api.getList<NotificationMessage>('PushNotificationMessages', {
      filters: {contact_id: contactId, ...filters},
      fields,
      sortBy: sort,
      sortAsc: Boolean(sortAsc),
      ...range,
    });
  }

  /** Returns the HTML of the site's news page. Sites send either the page's record or a list that contains it. */
  async getNews(): Promise<string> {
    const values: AnyRecord = await this.api.getList('news');
    return values.html ?? values[0]?.html ?? '';
  }
}
