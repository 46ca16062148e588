import {LinearGradient} from 'expo-linear-gradient';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Icons, type IconComponent} from '#/icons/Icons';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

import {Actions} from '../actions';
import {Selectors} from '../slice';

type AgendaMenuProps = {
  componentId: PageId;
  eventId: Id;
  /** The event's location, which its venues belong to. */
  locationId: Id;
};

/** Links to an event's sessions, speakers and venues. */
export const AgendaMenu = ({componentId, eventId, locationId}: AgendaMenuProps) => {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(Actions.fetchEventsVenues(locationId));
  }, [dispatch, locationId]);
  const title = useAppSelector((state) => Selectors.event(eventId)(state)?.title ?? '');
  return (
    <View style={styles.row}>
      <Tile
        name="Sessions"
        icon={Icons.Agenda}
        label={t('events.speakerScreen.sessions')}
        onPress={() => void NavigationService.pushScreen(componentId, 'events.Agenda', {passProps: {eventId, title}})}
      />
      <Tile
        name="Speakers"
        icon={Icons.Speakers}
        label={t('events.menu.speakers')}
        onPress={() => void NavigationService.pushScreen(componentId, 'events.SpeakersList', {passProps: {eventId}})}
      />
      <Tile
        name="Venues"
        icon={Icons.Venues}
        label={t('events.menu.venues')}
        onPress={() => void NavigationService.pushScreen(componentId, 'events.VenuesList', {passProps: {locationId}})}
      />
    </View>
  );
};

type TileProps = {name: string; icon: IconComponent; label: string; onPress: () => void};

const Tile = ({name, icon: Icon, label, onPress}: TileProps) => (
  <Touchable onPress={onPress} accessibilityLabel={label} style={styles.tile} testID={`AgendaMenu.${name}`}>
    <LinearGradient
      colors={[colors.headerGradientStart, colors.headerGradientEnd]}
      start={{x: 0, y: 0.5}}
      end={{x: 1, y: 0.5}}
      style={styles.badge}
    >
      <Icon stroke={colors.whiteText} fill={colors.whiteText} />
    </LinearGradient>
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const {colors} = AppConfig;
const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', paddingVertical: 12},
  tile: {flexGrow: 1, flexBasis: 88, paddingHorizontal: 2, alignItems: 'center', gap: 6},
  badge: {width: 52, height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center'},
  label: {textAlign: 'center', fontSize: 12, color: colors.primaryText},
});
