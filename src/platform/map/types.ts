import type {ReactNode} from 'react';

type MapMarker = {latitude: number; longitude: number; title?: string; description?: string};

export type MapProps = {
  marker: MapMarker;
  /** Drawn instead of the map's own pin, 40 high. The middle of its lower edge is the place. */
  icon?: ReactNode;
  /** How much of the world is in sight, from south to north. */
  latitudeSpan?: number;
  /** A still picture of the place: no moving, no zoom. */
  isStatic?: boolean;
  onPress?: () => void;
  testID?: string;
};

/** A map app of the phone, which opens at the place. */
export type MapApp = {id: string; name: string; open: () => Promise<unknown>};

export type FindMapApps = (place: MapMarker) => Promise<MapApp[]>;
