import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {describeError} from '#/core/utils/describeError';
import {Icons} from '#/icons/Icons';
import {findMapApps, PlaceMap} from '#/platform/map';
import type {MapApp} from '#/platform/map/types';
import {Button} from '#/ui-kit/buttons/Button';
import {ActionSheetModal} from '#/ui-kit/sheets/ActionSheetModal';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';

type FullscreenMapProps = ScreenProps & {
  latitude?: string | number | null;
  longitude?: string | number | null;
  markerTitle?: string;
  markerDescription?: string;
};

/** Shows a place on a map, with directions by the phone's own map app. */
export default function FullscreenMap({latitude, longitude, markerTitle, markerDescription}: FullscreenMapProps) {
  const {bottom} = useSafeAreaInsets();
  const place = {
    latitude: Number(latitude),
    longitude: Number(longitude),
    title: markerTitle,
    description: markerDescription,
  };

  const [apps, setApps] = useState<MapApp[]>([]);
  const [isChoosing, setIsChoosing] = useState(false);

  const open = (app?: MapApp) => app?.open().catch((error) => console.warn(`OPEN MAP ERROR: ${describeError(error)}`));
  const getDirections = async () => {
    const found = await findMapApps(place);
    if (found.length < 2) return open(found[0]);
    setApps(found);
    setIsChoosing(true);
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
      <ActionSheetModal
        title={t('userBioScreenTitle.mapModal.title')}
        subtitle={t('userBioScreenTitle.mapModal.subtitle')}
        items={apps.map(({id, name}) => ({key: id, title: name}))}
        isVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onHide={(choice) => open(apps.find(({id}) => id === choice))}
        testID="global.mapApps"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  // Above the map's own layers in a browser.
  button: {position: 'absolute', alignSelf: 'center', width: 200, paddingHorizontal: 8, zIndex: 1000},
});
