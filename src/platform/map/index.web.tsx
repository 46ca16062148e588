import {lazy, Suspense} from 'react';

import {dialogs} from '../dialogs';
import {links} from '../links';
import type {MapProps, OpenInMaps} from './types';

/** A page without its map is still of use, when the connection didn't last for the map's code. */
const LeafletMap = lazy(() => import('./LeafletMap').catch(() => ({default: (_: MapProps) => <></>})));

/** A map with one place on it, filling its container. */
export const PlaceMap = (props: MapProps) => (
  <Suspense fallback={null}>
    <LeafletMap {...props} />
  </Suspense>
);

const mapSites = [
  {
    name: 'OpenStreetMap',
    getUrl: (place: string) => `https://www.openstreetmap.org/?mlat=${place.replace(',', '&mlon=')}&zoom=16`,
  },
  {name: 'Google Maps', getUrl: (place: string) => `https://www.google.com/maps/search/?api=1&query=${place}`},
];

export const openInMaps: OpenInMaps = ({latitude, longitude}, {title, message, cancel}) =>
  new Promise((resolve, reject) => {
    const place = `${latitude},${longitude}`;
    const choices = mapSites.map(({name, getUrl}) => ({
      text: name,
      onPress: () => void links.open(getUrl(place)).then(resolve, reject),
    }));
    const goBack = {text: cancel, style: 'cancel' as const, onPress: resolve};
    dialogs.alert(title, message, [...choices, goBack], {cancelable: true, onDismiss: resolve});
  });
