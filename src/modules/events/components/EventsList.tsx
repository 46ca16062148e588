import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import type {EventListKey} from '../types';
import {EventItem} from './EventItem';
import {useEventList} from './useEventList';

type EventsListProps = {componentId: PageId; listKey: EventListKey};

const emptyTexts = (key: EventListKey) => {
  if (key === 'all') return {title: t('events.list.noAllEventsTitle'), subtitle: t('events.list.noAllEventsSubtitle')};
  if (key.startsWith('contact-')) return {title: t('events.list.noContactEventsTitle')};
  return {title: t('events.list.noEventsTitle'), subtitle: t('events.list.noEventsSubtitle')};
};

type NoEventsProps = {listKey: EventListKey; onRetryPress: () => void};

export const NoEvents = ({listKey, onRetryPress}: NoEventsProps) => (
  <EmptyScreenState svg="noEvents" {...emptyTexts(listKey)} onRetryPress={onRetryPress} />
);

/** The site's events, those of a contact, or the user's past ones. */
export const EventsList = ({componentId, listKey}: EventsListProps) => {
  const dispatch = useDispatch();
  const list = useEventList(listKey);
  const filter = useAppSelector(({events}) => (listKey === 'all' && events.useFilter ? events.filter : undefined));
  const fetchPage = (reset: boolean) => dispatch(Actions.fetchEventsPageRequest([listKey], reset));

  useFirstAppear(() => fetchPage(true));

  return (
    <ListScreen
      {...list}
      testID={`EventsList.${listKey}`}
      renderRow={(id) => <EventItem id={id} componentId={componentId} />}
      fetchPage={fetchPage}
      refetch={() => dispatch(Actions.fetchEventsSnapshotRequest([listKey]))}
      onChangeCriteria={filter && (() => void NavigationService.showModal('events.Filters'))}
      empty={<NoEvents listKey={listKey} onRetryPress={() => fetchPage(true)} />}
    />
  );
};
