import type {ReactNode} from 'react';

type MapMarker = {latitude: number; longitude: number; title?: string; description?: string};

export type MapProps = {
  marker: MapMarker;
  /** Replaces the map's own pin. It must be 40 high; the middle of its lower edge is put on the place. */
  icon?: ReactNode;
  /** The visible section of the map from south to north, in degrees. */
  latitudeSpan?: number;
  /** Shows a still map that can't be moved or zoomed. */
  isStatic?: boolean;
  onPress?: () => void;
  testID?: string;
};

/** An installed map app, or a map site in browsers; `open` shows the place in it. */
export type MapApp = {id: string; name: string; open: () => Promise<unknown>};

export type FindMapApps = (place: MapMarker) => Promise<MapApp[]>;
