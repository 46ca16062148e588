import type {ReactNode} from 'react';

export type MapMarker = {latitude: number; longitude: number; title?: string; description?: string};

export type MapProps = {
  marker: MapMarker;
  /** Drawn at the place instead of a pin. */
  icon?: ReactNode;
  /** How much of the world is in sight, from south to north. */
  latitudeSpan?: number;
  /** A still picture of the place: no moving, no zoom. */
  isStatic?: boolean;
  onPress?: () => void;
  testID?: string;
};

/** Lets the user choose one of the phone's map apps and opens the place there. */
export type OpenInMaps = (place: MapMarker, texts: {title: string; message: string; cancel: string}) => Promise<void>;
