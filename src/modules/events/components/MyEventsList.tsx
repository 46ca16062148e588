import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {Button} from '#/ui-kit/buttons/Button';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';

import {Actions} from '../actions';
import {OWN_LISTS, type EventListKey} from '../types';
import {EventItem} from './EventItem';
import {NoEvents} from './EventsList';
import {useEventList} from './useEventList';

const MORE = 'show-more';

/** Event ids with headings. Next to upcoming events, only one past event is shown; a button leads to the others. */
const rowsOf = (past: string[], upcoming: string[]) => [
  ...(past.length ? ['title-myPast', ...(upcoming.length ? past.slice(0, 1) : past)] : []),
  ...(upcoming.length && past.length > 1 ? [MORE] : []),
  ...(upcoming.length ? ['title-myActual', ...upcoming] : []),
];

/** The events that the user, or a visitor on this phone, has registered for. */
export const MyEventsList = ({componentId}: {componentId: PageId}) => {
  const dispatch = useDispatch();
  const past = useEventList('myPast');
  const upcoming = useEventList('myActual');
  const rows = rowsOf(past.ids, upcoming.ids);
  // Scrolling only loads more past events if there are no others: otherwise they have a page of their own.
  const [pagedKey, paged]: [EventListKey, typeof past] = upcoming.ids.length
    ? ['myActual', upcoming]
    : ['myPast', past];
  const fetchPage = (reset: boolean) => dispatch(Actions.fetchEventsPageRequest(reset ? OWN_LISTS : [pagedKey], reset));

  useFirstAppear(() => fetchPage(true));

  const renderRow = (row: string) => {
    if (row === 'title-myPast') return <ListSectionHeader title={t('events.list.title.myPast')} />;
    if (row === 'title-myActual') return <ListSectionHeader title={t('events.list.title.myActual')} />;
    if (row === MORE) return <MoreButton componentId={componentId} />;
    const next = rows[rows.indexOf(row) + 1];
    return (
      <>
        <EventItem id={row} componentId={componentId} />
        {next && !next.includes('-') && <ListItemSeparator />}
      </>
    );
  };

  return (
    <ListScreen
      ids={rows}
      isLastPage={paged.isLastPage}
      isFetching={past.isFetching || upcoming.isFetching}
      hasFailed={past.hasFailed || upcoming.hasFailed}
      testID="MyEventsList"
      renderRow={renderRow}
      hasLines={false}
      fetchPage={fetchPage}
      refetch={() => dispatch(Actions.fetchEventsSnapshotRequest(OWN_LISTS))}
      empty={<NoEvents listKey="myActual" onRetryPress={() => fetchPage(true)} />}
    />
  );
};

const MoreButton = ({componentId}: {componentId: PageId}) => (
  <Button
    title={t('seeMoreButton')}
    titleStyle={styles.moreTitle}
    style={styles.more}
    testID="MyEventsList.seeMore"
    onPress={() =>
      void NavigationService.pushScreen(componentId, 'events.OneKeyEvents', {
        passProps: {title: t('events.list.title.myPast'), listKey: 'myPast'},
      })
    }
  />
);

const styles = StyleSheet.create({
  more: {height: 48, alignSelf: 'flex-start', marginHorizontal: 16, paddingHorizontal: 0},
  moreTitle: {fontSize: 15, color: AppConfig.colors.secondaryButtonColor},
});
