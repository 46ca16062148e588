import {ScrollView, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {useWindowSize} from '#/platform/device';
import {Container} from '#/ui-kit/Container';
import {ListSpacer} from '#/ui-kit/lists/ListSpacer';
import {MapRow} from '#/ui-kit/rows/MapRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {Text} from '#/ui-kit/Text';

import {LongText} from '../components/LongText';
import {MoreFiles, VenueFile, type VenueFiles} from '../components/VenueFile';
import type {Venue} from '../types';

type VenueDetailsProps = ScreenProps & {venue: Venue};

/** A room or stage, with its description, files and location. */
export default function VenueDetails({componentId, venue}: VenueDetailsProps) {
  const {name, description, address, address_description: wayThere, latitude, longitude} = venue;
  const files = venue.attached_files ?? [];
  const hasMap = Boolean(latitude && longitude);

  if (!address && !wayThere && !description && !latitude && !files.length) {
    return (
      <Container safeArea testID="VenueDetails.Container">
        <VenueName venue={venue} />
        <EmptyScreenState svg="noNotes" title={t('events.empty.noVenueDetails')} />
      </Container>
    );
  }

  const openMap = () =>
    void NavigationService.pushScreen(componentId, 'global.FullscreenMap', {
      passProps: {
        latitude: latitude ?? '',
        longitude: longitude ?? '',
        markerTitle: name,
        markerDescription: wayThere,
      },
    });
  return (
    <Container safeArea testID="VenueDetails.Container">
      <NetworkActivityBar />
      <ScrollView>
        <VenueName venue={venue} isLarge />
        {description ? (
          <LongText text={description} lines={7} shortLength={450} testID="VenueDetails.description" />
        ) : null}
        {files.length ? <FilesRow files={files} componentId={componentId} /> : null}
        {hasMap || address || wayThere ? <ListSpacer /> : null}
        {hasMap ? <MapRow latitude={latitude} longitude={longitude} title={address} onPress={openMap} /> : null}
        {!hasMap && address ? (
          <Text style={styles.text} testID="VenueDetails.address">
            {address}
          </Text>
        ) : null}
        {wayThere ? (
          <Text style={styles.text} testID="VenueDetails.addressDetais">
            {wayThere}
          </Text>
        ) : null}
      </ScrollView>
    </Container>
  );
}

const VenueName = ({venue, isLarge}: {venue: Venue; isLarge?: boolean}) => (
  <View style={styles.header}>
    <View style={[styles.dot, {backgroundColor: venue.background_color}]} />
    <Text accessibilityRole="header" style={[styles.name, isLarge && styles.largeName]} testID="VenueDetails.name">
      {venue.name}
    </Text>
  </View>
);

const IN_ROW = 4;

/** The files that fit in one row. If there are more, the last tile leads to all of them. */
const FilesRow = ({files, componentId}: {files: VenueFiles; componentId: PageId}) => {
  const shown = files.length > IN_ROW ? IN_ROW - 1 : files.length;
  const size = (useWindowSize().width - 32) / IN_ROW - 10;
  const openAll = () => void NavigationService.pushScreen(componentId, 'events.VenuesFiles', {passProps: {files}});
  return (
    <View testID="VenueDetails.schema">
      <ListSpacer />
      <Text style={styles.heading}>{t('events.venueScreen.showSchema')}</Text>
      <View style={styles.files}>
        {files.slice(0, shown).map((_, position) => (
          <VenueFile key={position} {...{files, position, componentId, size}} />
        ))}
        {shown < files.length && <MoreFiles count={files.length - shown} size={size} onPress={openAll} />}
      </View>
    </View>
  );
};

const {colors, fonts} = AppConfig;
const styles = StyleSheet.create({
  header: {padding: 16, paddingBottom: 4, flexDirection: 'row', alignItems: 'center', gap: 12},
  dot: {width: 8, height: 8, borderRadius: 4},
  name: {flex: 1, fontFamily: fonts.semiBold, fontSize: 15, color: colors.title},
  largeName: {fontSize: 20, lineHeight: 26},
  heading: {paddingHorizontal: 16, paddingTop: 12, fontFamily: fonts.semiBold, fontSize: 15, color: colors.title},
  files: {padding: 16, paddingTop: 12, flexDirection: 'row', gap: 13},
  text: {paddingHorizontal: 16, paddingVertical: 12, fontSize: 15, lineHeight: 20, color: colors.primaryText},
});
