import {createContext, useContext, useEffect, useId, useState, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Covered} from './Covered';
import type {PageId} from './types';

type Layer = {pageId: PageId; drawn: ReactNode};

/** What is drawn above pages. Kept beside React's state, so that a change draws these layers anew and not the pages. */
const createLayers = () => {
  let layers: Record<string, Layer> = {};
  const listeners = new Set<() => void>();
  return {
    get: () => layers,
    set: (key: string, layer: Layer | null) => {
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

const LayersContext = createContext<Layers | null>(null);

/** Stands around pages and what they share, such as their tabs: the shown page's sheets lie above all of it. */
export const SheetGround = ({shown, children}: {shown?: PageId; children: ReactNode}) => {
  const [layers] = useState(createLayers);
  const entries = Object.entries(useSyncExternalStore(layers.subscribe, layers.get));
  return (
    <LayersContext.Provider value={layers}>
      <Covered isCovered={entries.some(([, {pageId}]) => pageId === shown)} style={styles.ground}>
        {children}
      </Covered>
      {entries.map(([key, {pageId, drawn}]) => (
        <PageContext.Provider key={key} value={{id: pageId, layers}}>
          <View style={[StyleSheet.absoluteFill, pageId !== shown && styles.away]} pointerEvents="box-none">
            {drawn}
          </View>
        </PageContext.Provider>
      ))}
    </LayersContext.Provider>
  );
};

/** Stands around all that a page draws. */
export const PageRoot = ({id, children}: {id: PageId; children: ReactNode}) => {
  const layers = useContext(LayersContext);
  if (layers) return <PageContext.Provider value={{id, layers}}>{children}</PageContext.Provider>;
  return (
    <SheetGround shown={id}>
      <PageRoot id={id}>{children}</PageRoot>
    </SheetGround>
  );
};

/**
 * Draws its children over the whole page, top bar and tabs included, from anywhere inside it: sheets and pickers. They go
 * and come with the page, unlike React Native's `Modal`, which would stay on top of everything, the PIN too.
 */
export const PageLayer = ({children}: {children: ReactNode}) => {
  const {id: pageId = '', layers} = useContext(PageContext) ?? {};
  const key = useId();
  useEffect(() => layers?.set(key, {pageId, drawn: children}), [layers, pageId, key, children]);
  useEffect(() => () => layers?.set(key, null), [layers, key]);
  return null;
};

const styles = StyleSheet.create({ground: {flex: 1}, away: {display: 'none'}});
