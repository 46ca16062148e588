import {isSet} from '#/core/utils/values';

import type {TagItem} from './types';

/** Returns the selectable tags among these and all below them, in the order of the tree. */
export const selectableTags = (tags: TagItem[]): TagItem[] =>
  tags.flatMap((tag) => [...(String(tag.is_selectable) === '0' ? [] : [tag]), ...selectableTags(tag.child_tags ?? [])]);

export const isGiven = ({is_tag_checked}: TagItem) => isSet(is_tag_checked);

export const withTag = (tags: TagItem[], id: string, isChecked: boolean): TagItem[] =>
  tags.map((tag) => ({
    ...tag,
    ...(String(tag.id) === id && {is_tag_checked: isChecked ? '1' : '0'}),
    ...(tag.child_tags && {child_tags: withTag(tag.child_tags, id, isChecked)}),
  }));
