import {StyleSheet, useWindowDimensions} from 'react-native';
import {getApps} from 'react-native-map-link';
import MapView, {Marker} from 'react-native-maps';

import type {FindMapApps, MapProps} from './types';

/** A map with one place on it, filling its container. */
export const PlaceMap = ({marker, icon, latitudeSpan = 0.03, isStatic = false, onPress, testID}: MapProps) => {
  const {latitude, longitude, title, description} = marker;
  const {width, height} = useWindowDimensions();
  const region = {latitude, longitude, latitudeDelta: latitudeSpan, longitudeDelta: (latitudeSpan * width) / height};
  return (
    <MapView
      style={StyleSheet.absoluteFill}
      testID={testID}
      initialRegion={region}
      liteMode={isStatic}
      scrollEnabled={!isStatic}
      zoomEnabled={!isStatic}
      rotateEnabled={!isStatic}
      pitchEnabled={!isStatic}
      toolbarEnabled={false}
      loadingEnabled
      onPress={onPress}
    >
      <Marker {...(icon && onItsTip)} coordinate={{latitude, longitude}} title={title} description={description}>
        {icon}
      </Marker>
    </MapView>
  );
};

/** Puts the icon's tip on the place: `anchor` on Android, `centerOffset` on iPhones. */
const onItsTip = {anchor: {x: 0.5, y: 1}, centerOffset: {x: 0, y: -20}};

export const findMapApps: FindMapApps = ({latitude, longitude, title}) =>
  getApps({
    // Strings, as the package treats the number 0 as missing.
    latitude: String(latitude),
    longitude: String(longitude),
    title,
    // By default, Google Maps would search for the title.
    googleForceLatLon: true,
  });
