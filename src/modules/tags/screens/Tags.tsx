import {t} from '#/core/i18n/t';
import {useShownContact, type AboutContact} from '#/core/navigation/shownContact';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useAppSelector} from '#/core/store/useAppSelector';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {useWholeList} from '#/ui-kit/lists/useWholeList';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {TagSection} from '../components/TagSection';
import {Selectors} from '../slice';

/** A contact's tags. A press removes one; others are added from a checklist. */
export default function Tags(props: ScreenProps & AboutContact) {
  const contactId = useShownContact(props);
  const tags = useAppSelector(Selectors.tagsOf(contactId));
  const list = useWholeList(Actions.getTagsByContact(contactId));

  useFeatureBar(props, {title: t('tags.tagsScreen.screenTitle')});

  return (
    <ListScreen
      testID="tags.TagList.Container"
      {...list}
      ids={Object.keys(tags).filter((section) => tags[section].length)}
      renderRow={(section) => <TagSection contactId={contactId} section={section} />}
      hasLines={false}
      refetchesAfterWrites
      empty={
        <EmptyScreenState
          svg="searchEmpty"
          title={t('tags.emptyScreen.tagList.title')}
          subtitle={t('tags.emptyScreen.tagList.description')}
          onRetryPress={list.refetch}
        />
      }
    />
  );
}
