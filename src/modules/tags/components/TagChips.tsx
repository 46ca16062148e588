import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {usePermissionFor} from '#/core/store/permissions';
import type {Id} from '#/core/utils/values';
import {Icons} from '#/icons/Icons';
import {ImageButton} from '#/ui-kit/buttons/ImageButton';
import {TagButton} from '#/ui-kit/buttons/TagButton';

import {Actions} from '../actions';
import {isGiven, selectableTags} from '../tagItems';
import type {TagItem} from '../types';
import {useIsChanging} from './useIsChanging';

type TagChipsProps = {
  contactId: Id;
  /** Title of the tags, for screen readers. */
  title: string;
  /** Top-level tags of the tree, or a set. Of these and all tags below them, those that the contact has are shown. */
  tags: TagItem[];
  groupKey: string;
  tagGroupId?: Id;
};

/** Some of a contact's tags, with a button to add others. Tags are pale while they are being added or removed. */
export const TagChips = ({contactId, title, tags, groupKey, tagGroupId}: TagChipsProps) => {
  const dispatch = useDispatch();
  const mayAdd = usePermissionFor('tags.add', contactId);
  const mayRemove = usePermissionFor('tags.remove', contactId);
  const isChanging = useIsChanging(contactId);
  const shown = selectableTags(tags).filter((tag) => isGiven(tag) || isChanging(tag));

  return (
    <View style={styles.chips}>
      {shown.map((tag) => {
        const isRemovable = mayRemove && !isChanging(tag);
        return (
          <TagButton
            key={tag.id}
            itemId={tag.id}
            itemLabel={tag.name}
            selected
            clearButton={isRemovable}
            onPress={isRemovable ? (id: Id) => dispatch(Actions.updateTag(contactId, id, false)) : undefined}
            styles={{containerStyles: isChanging(tag) && styles.changing}}
          />
        );
      })}
      {mayAdd && (
        <ImageButton
          source={Icons.SelectContact}
          onPress={() =>
            void NavigationService.showModal('tags.AddTags', {passProps: {contactId, groupKey, tagGroupId}})
          }
          accessibilityLabel={`${t('tags.tagsScreen.addButton')}: ${title}`}
          testID={`${tagGroupId ? 'TagRow' : 'TagCattegoryRow'}.addButton`}
          style={styles.add}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 4},
  changing: {opacity: 0.5},
  add: {width: 32, height: 32, margin: 4, borderRadius: 16},
});
