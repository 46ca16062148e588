import {createContext, useContext, useEffect, useId, type ReactNode} from 'react';

import type {PageId} from './types';

export type PageContextValue = {
  id: PageId;
  /** Draws something above the page's content and top bar, or takes it away. */
  setLayer: (key: string, layer: ReactNode | null) => void;
};

/** Tells what stands in a page which page that is. */
export const PageContext = createContext<PageContextValue | null>(null);

/**
 * Draws its children over the whole page, top bar included, from anywhere inside it: sheets and pickers. They go and
 * come with the page, unlike React Native's `Modal`, which would stay on top of everything, the PIN too.
 */
export const PageLayer = ({children}: {children: ReactNode}) => {
  const page = useContext(PageContext);
  const key = useId();
  const setLayer = page?.setLayer;
  useEffect(() => setLayer?.(key, children), [setLayer, key, children]);
  useEffect(() => () => setLayer?.(key, null), [setLayer, key]);
  return null;
};
