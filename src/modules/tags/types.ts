import type {Id} from '#/core/utils/values';

/** A tag to filter by. */
export type Tag = {id: Id; name: string; [field: string]: unknown};

/** A tag as seen from one contact. */
export type TagItem = {
  id: Id;
  name: string;
  /** `0` for a tag that only groups others. */
  is_selectable?: Id;
  /** Whether the contact has it. */
  is_tag_checked?: Id;
  child_tags?: TagItem[];
};

/** `tag_tree`: the top of the tree; `tag_sets`: one entry for each set, with its tags as children. */
export type TagStructure = Record<string, TagItem[]>;
