import {StyleSheet, useWindowDimensions} from 'react-native';
import {showLocation} from 'react-native-map-link';
import MapView, {Marker} from 'react-native-maps';

import type {MapProps, OpenInMaps} from './types';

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
      <Marker coordinate={{latitude, longitude}} title={title} description={description}>
        {icon}
      </Marker>
    </MapView>
  );
};

export const openInMaps: OpenInMaps = async ({latitude, longitude, title}, texts) => {
  await showLocation({
    latitude,
    longitude,
    title,
    dialogTitle: texts.title,
    dialogMessage: texts.message,
    cancelText: texts.cancel,
  });
};
