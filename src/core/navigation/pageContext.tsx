import {createContext, useContext, useEffect, useId, useState, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Covered} from './Covered';
import type {PageId} from './types';

/** What is drawn above a page. Kept beside React's state, so that a change draws these layers anew and not the page. */
const createLayers = () => {
  let layers: Record<string, ReactNode> = {};
  const listeners = new Set<() => void>();
  return {
    get: () => layers,
    set: (key: string, layer: ReactNode | null) => {
      const {[key]: _former, ...others} = layers;
      layers = layer === null ? others : {...others, [key]: layer};
      listeners.forEach((tell) => tell());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

type Layers = ReturnType<typeof createLayers>;

/** Tells what stands in a page which page that is. */
export const PageContext = createContext<{id: PageId; layers: Layers} | null>(null);

const DrawnLayers = ({layers}: {layers: Layers}) =>
  Object.entries(useSyncExternalStore(layers.subscribe, layers.get)).map(([key, layer]) => (
    <View key={key} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {layer}
    </View>
  ));

/** The page itself. It isn't drawn anew when a sheet comes above it. */
const Ground = ({layers, children}: {layers: Layers; children: ReactNode}) => {
  const isCovered = useSyncExternalStore(layers.subscribe, () => Object.keys(layers.get()).length > 0);
  return (
    <Covered isCovered={isCovered} style={styles.ground}>
      {children}
    </Covered>
  );
};

/** Stands around all that a page draws, and draws its sheets above that. */
export const PageRoot = ({id, children}: {id: PageId; children: ReactNode}) => {
  const [page] = useState(() => ({id, layers: createLayers()}));
  return (
    <PageContext.Provider value={page}>
      <Ground layers={page.layers}>{children}</Ground>
      <DrawnLayers layers={page.layers} />
    </PageContext.Provider>
  );
};

/**
 * Draws its children over the whole page, top bar included, from anywhere inside it: sheets and pickers. They go and
 * come with the page, unlike React Native's `Modal`, which would stay on top of everything, the PIN too.
 */
export const PageLayer = ({children}: {children: ReactNode}) => {
  const layers = useContext(PageContext)?.layers;
  const key = useId();
  useEffect(() => layers?.set(key, children), [layers, key, children]);
  useEffect(() => () => layers?.set(key, null), [layers, key]);
  return null;
};

const styles = StyleSheet.create({ground: {flex: 1}});
