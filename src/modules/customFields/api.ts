import type {RestApi} from '#/core/api/RestApi';
import {capitalize} from '#/core/utils/StringUtils';
import type {Id} from '#/core/utils/values';

import type {CustomGroup} from './types';

export class CustomFieldsApi {
  constructor(private api: RestApi) {}

  getFormFields(entityId: Id, entity: string, activityType?: Id) {
    return this.api.getList<CustomGroup>('FernhopCustomFields', {
      filters: {
        entity_id: entityId,
        entity: capitalize(entity),
        ...(activityType && {extends_entity_column_value: activityType}),
      },
    });
  }
}
