import {createContext, useContext, useEffect, useId, useState, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Covered} from './Covered';
import type {PageId} from './types';

type Layer = {pageId: PageId; element: ReactNode};

/** The layers above the pages. Kept outside React's state, so that a change doesn't re-render the pages. */
const createLayers = () => {
  let layers: Record<string, Layer> = {};
  const listeners = new Set<() => void>();
  return {
    get: () => layers,
    set: (key: string, layer: Layer | null) => {
      const {[key]: _former, ...others} = layers;
      layers = layer === null ? others : {...others, [key]: layer};
      listeners.forEach((listener) => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

type Layers = ReturnType<typeof createLayers>;

/** The page that a component belongs to. */
export const PageContext = createContext<{id: PageId; layers: Layers} | null>(null);

const LayersContext = createContext<Layers | null>(null);

/** Surrounds pages and what they share, such as their tabs. The sheets of the page shown lie above all of it. */
export const LayerHost = ({shown, children}: {shown?: PageId; children: ReactNode}) => {
  const [layers] = useState(createLayers);
  const entries = Object.entries(useSyncExternalStore(layers.subscribe, layers.get));
  return (
    <LayersContext.Provider value={layers}>
      <Covered isCovered={entries.some(([, {pageId}]) => pageId === shown)} style={styles.host}>
        {children}
      </Covered>
      {entries.map(([key, {pageId, element}]) => (
        <PageContext.Provider key={key} value={{id: pageId, layers}}>
          <View style={[StyleSheet.absoluteFill, pageId !== shown && styles.away]} pointerEvents="box-none">
            {element}
          </View>
        </PageContext.Provider>
      ))}
    </LayersContext.Provider>
  );
};

/** Surrounds everything that a page renders. */
export const PageRoot = ({id, children}: {id: PageId; children: ReactNode}) => {
  const layers = useContext(LayersContext);
  if (layers) return <PageContext.Provider value={{id, layers}}>{children}</PageContext.Provider>;
  return (
    <LayerHost shown={id}>
      <PageRoot id={id}>{children}</PageRoot>
    </LayerHost>
  );
};

/**
 * Renders its children above the whole page, including top bar and tabs. Used for sheets and pickers. They are hidden
 * together with the page, unlike React Native's `Modal`, which would stay above everything, even the PIN.
 */
export const PageLayer = ({children}: {children: ReactNode}) => {
  const {id: pageId = '', layers} = useContext(PageContext) ?? {};
  const key = useId();
  useEffect(() => layers?.set(key, {pageId, element: children}), [layers, pageId, key, children]);
  useEffect(() => () => layers?.set(key, null), [layers, key]);
  return null;
};

const styles = StyleSheet.create({host: {flex: 1}, away: {display: 'none'}});
