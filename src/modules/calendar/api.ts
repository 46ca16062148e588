import {ALL_ROWS, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {Id} from '#/core/utils/values';

import type {CalendarItem} from './types';

export class CalendarApi {
  constructor(private api: RestApi) {}

  /** Returns a contact's calendar entries between two times on the site's clock. */
  getData(contactId: Id, start: string, end: string) {
    const {entity, apiFields: fields, filters, sort: sortBy, sortAsc} = AppConfig.calendar;
    return this.api.getList<CalendarItem>(entity, {
      fields,
      filters: {...filters, contact_id: contactId, start, end},
      limit: ALL_ROWS,
      sortBy,
      sortAsc,
    });
  }
}
