import {View} from 'react-native';

import {t} from '#/core/i18n/t';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';

import {isSupported} from '../fields';
import type {CustomGroup} from '../types';
import {CustomFieldRow} from './CustomFieldRow';

/** A group of custom fields with their values, and an edit button if `onEdit` is set. */
export const CustomGroupCard = ({group, onEdit}: {group: CustomGroup; onEdit?: () => void}) => (
  <View testID={`CustomGroupCard.${group.id}`}>
    <ListSectionHeader
      title={group.title ?? ''}
      butonTitle={t('customFields.additionalInfoScreen.edit')}
      onPress={onEdit}
    />
    {group.custom_fields?.filter(isSupported).map((field, index) => (
      <View key={field.id}>
        {index > 0 && <ListItemSeparator />}
        <CustomFieldRow field={field} />
      </View>
    ))}
  </View>
);
