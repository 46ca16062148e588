import {choicesOf, type OptionValue} from '#/core/api/choicesOf';
import {ALL_CHOICES, type RestApi} from '#/core/api/RestApi';
import {AppConfig} from '#/core/config/AppConfig';
import type {PageRange} from '#/core/store/pagedList';
import {parseSortFromString} from '#/core/utils/ApiUtils';
import type {AnyRecord, Id} from '#/core/utils/values';

import type {ContributionsResponse, ContributionStatistics, FinancialType} from './types';

/** The contributions module's requests. Without a contact, they are about everybody's contributions. */
export class ContributionsApi {
  constructor(private api: RestApi) {}

  getUserContributions(contactId: Id | undefined, range: PageRange, where: AnyRecord, sortBy: string) {
    const {apiFields: fields, filters, sort} = AppConfig.contributions.userContributions;
    return this.api.getList<ContributionsResponse>(
      'Contribution',
      {
        fields,
        filters: {...filters, contact_id: contactId, ...where},
        ...parseSortFromString(sortBy || sort[0].value),
        ...range,
      },
      true,
    );
  }

  getContributionsStatistics(contactId: Id | undefined, where: AnyRecord) {
    return this.api.getList<ContributionStatistics>('FernhopContributionStatistic', {
      filters: {contact_id: contactId, ...where},
    });
  }

  getContributionStatuses() {
    return this.getOptions('contribution_status');
  }

  getFinancialStatuses() {
    return this.api.getList<FinancialType>('FinancialType', {
      fields: ['id', 'name'],
      filters: {is_active: '1'},
      ...ALL_CHOICES,
    });
  }

  getPaymentMethods() {
    return this.getOptions('payment_instrument');
  }

  private getOptions(group: string) {
    return this.api.getList<OptionValue>('OptionValue', choicesOf(group));
  }
}
