import {idsOf} from '#/core/store/pagedList';
import {createPlainReducer} from '#/core/store/plainReducer';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';

import {Actions} from './actions';
import {withTag} from './tagItems';
import type {Tag, TagStructure} from './types';

export type TagsState = {
  tagsByContactId: Record<string, TagStructure>;
  /** Selectable top-level tags by id, collected from all responses. */
  allTagsList: Record<string, Tag>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    tags: TagsState;
  }
}

export const INITIAL_STATE: TagsState = {tagsByContactId: {}, allTagsList: {}};

const withContact = (state: TagsState, contactId: Id, tags: TagStructure): TagsState => ({
  ...state,
  tagsByContactId: {...state.tagsByContactId, [contactId]: tags},
});

export const reducer = createPlainReducer(INITIAL_STATE, (builder) =>
  builder
    .addCase(Actions.loadSuccess, (_, {data}) => ({...INITIAL_STATE, ...data}))

    .addCase(Actions.fetchTagsByContactSuccess, (state, {contactId, tags}) => withContact(state, contactId, tags))
    .addCase(Actions.updateTagSuccess, (state, {contactId, tagId, isChecked}) => {
      const sections = Object.entries(state.tagsByContactId[contactId] ?? {});
      const changed = sections.map(([name, tags]) => [name, withTag(tags, String(tagId), isChecked)]);
      return withContact(state, contactId, Object.fromEntries(changed));
    })

    .addCase(Actions.fetchAllTagsRequestSuccess, (state, {data}) => {
      const allTagsList = {...state.allTagsList};
      for (const tag of data) {
        for (const id of idsOf([tag])) allTagsList[id] = {...allTagsList[id], ...tag};
      }
      return {...state, allTagsList};
    }),
);

const NO_TAGS: TagStructure = {};

export const Selectors = {
  rehydration: ({tags}: RootState): TagsState => tags,
  tagsOf:
    (contactId: Id) =>
    ({tags}: RootState) =>
      tags.tagsByContactId[contactId] ?? NO_TAGS,
};
