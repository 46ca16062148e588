import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {describeError} from '#/core/utils/describeError';
import {Icons} from '#/icons/Icons';
import {openInMaps, PlaceMap} from '#/platform/map';
import {Button} from '#/ui-kit/Button';
import {NetworkActivityBar} from '#/ui-kit/NetworkActivityBar';

type FullscreenMapProps = ScreenProps & {
  latitude: string | number;
  longitude: string | number;
  markerTitle?: string;
  markerDescription?: string;
};

/** One place on a map, and the way there by the phone's own map app. */
export default function FullscreenMap({latitude, longitude, markerTitle, markerDescription}: FullscreenMapProps) {
  const {bottom} = useSafeAreaInsets();
  const place = {
    latitude: Number(latitude),
    longitude: Number(longitude),
    title: markerTitle,
    description: markerDescription,
  };

  const getDirections = () => {
    const texts = {
      title: t('userBioScreenTitle.mapModal.title'),
      message: t('userBioScreenTitle.mapModal.subtitle'),
      cancel: t('common.cancel'),
    };
    openInMaps(place, texts).catch((error) => console.warn(`OPEN MAP ERROR: ${describeError(error)}`));
  };

  return (
    <View style={styles.page}>
      <NetworkActivityBar />
      <View style={styles.page}>
        <PlaceMap marker={place} icon={<Icons.CheckIn />} latitudeSpan={0.03} testID="global.map" />
      </View>
      <Button
        primary
        title={t('userBioScreenTitle.getDirection')}
        onPress={getDirections}
        style={[styles.button, {bottom: bottom + 20}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  // Above the map's own layers in a browser.
  button: {position: 'absolute', alignSelf: 'center', width: 200, paddingHorizontal: 8, zIndex: 1000},
});
