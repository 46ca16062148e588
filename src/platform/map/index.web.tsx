import {lazy, Suspense} from 'react';

import {links} from '../links';
import type {FindMapApps, MapProps} from './types';

/** If the map's code can't be loaded, the rest of the page is shown without the map. */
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

export const findMapApps: FindMapApps = async ({latitude, longitude}) =>
  mapSites.map(({name, getUrl}) => ({id: name, name, open: () => links.open(getUrl(`${latitude},${longitude}`))}));
