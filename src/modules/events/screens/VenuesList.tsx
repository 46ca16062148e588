import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {idsOf} from '#/core/store/pagedList';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {LongList} from '#/ui-kit/lists/LongList';
import {RowArrow} from '#/ui-kit/rows/RowArrow';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {Actions} from '../actions';
import {AgendaPage} from '../components/AgendaPage';
import {Selectors} from '../slice';
import type {Venue} from '../types';

type VenuesListProps = ScreenProps & {
  /** The event's location; empty if it has none. */
  locationId: Id;
};

/** The rooms and stages of an event. */
export default function VenuesList({componentId, locationId}: VenuesListProps) {
  const venues = useAppSelector(Selectors.venues(locationId)) ?? [];
  return (
    <AgendaPage
      read={Actions.fetchEventsVenues(locationId)}
      isAlwaysFetched
      isEmpty={!venues.length}
      emptyTitle={t('events.empty.venuesListTitle')}
      testID="VenuesList"
    >
      <LongList
        ids={idsOf(venues)}
        rowHeight={ROW_HEIGHT}
        renderRow={(id) => {
          const venue = venues.find((other) => sameId(other.id, id))!;
          return (
            <VenueRow
              venue={venue}
              onPress={() =>
                void NavigationService.pushScreen(componentId, 'events.VenueDetails', {passProps: {venue}})
              }
            />
          );
        }}
      />
    </AgendaPage>
  );
}

const VenueRow = ({venue, onPress}: {venue: Venue; onPress: () => void}) => (
  <Touchable onPress={onPress} accessibilityLabel={venue.name} style={styles.row} testID={`VenuesList.${venue.id}`}>
    <View style={[styles.dot, {backgroundColor: venue.background_color}]} />
    <Text numberOfLines={1} style={styles.name} testID="VenuesList.VenueName">
      {venue.name}
    </Text>
    <RowArrow />
  </Touchable>
);

const ROW_HEIGHT = 48;

const styles = StyleSheet.create({
  row: {height: ROW_HEIGHT, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', gap: 12},
  dot: {width: 8, height: 8, borderRadius: 4},
  name: {flex: 1, fontSize: 15, color: AppConfig.colors.primaryText},
});
