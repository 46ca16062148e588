import type {RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import type {Contact} from '#/modules/contacts/types';

import type {SearchFilter} from './types';

export class SearchApi {
  constructor(private api: RestApi) {}

  getContacts(term: string, range: PageRange, filter: SearchFilter) {
    const {apiFields, filters, sort, sortAsc} = AppConfig.search;
    return this.api.getList<Contact>('Contact', {
      filters: {display_name: term, ...filters, ...filter},
      fields: apiFields,
      sortBy: sort,
      sortAsc,
      ...range,
    });
  }
}
