import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {useShownContact, type AboutContact} from '#/core/navigation/shownContact';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {TagSection} from '../components/TagSection';
import {Selectors} from '../slice';

/** A contact's tags. A press removes one; others are added from a checklist. */
export default function Tags(props: ScreenProps & AboutContact & {showBackButton?: boolean}) {
  const dispatch = useDispatch();
  const contactId = useShownContact(props);
  const tags = useAppSelector(Selectors.tagsOf(contactId));
  const status = useRequestStatus(Actions.getTagsByContact(contactId));
  const read = () => dispatch(Actions.getTagsByContact(contactId));

  useFeatureBar(props, {title: t('tags.tagsScreen.screenTitle')});
  useFirstAppear(read);

  return (
    <ListScreen
      testID="tags.TagList.Container"
      ids={Object.keys(tags).filter((section) => tags[section].length)}
      renderRow={(section) => <TagSection contactId={contactId} section={section} />}
      hasLines={false}
      isFetching={status === 'inprogress'}
      hasFailed={status === 'failed'}
      isLastPage
      fetchPage={read}
      refetch={read}
      refetchesAfterWrites
      empty={
        <EmptyScreenState
          svg="searchEmpty"
          title={t('tags.emptyScreen.tagList.title')}
          subtitle={t('tags.emptyScreen.tagList.description')}
          onRetryPress={read}
        />
      }
    />
  );
}
