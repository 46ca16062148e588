import {createElement, useEffect, useState, type ComponentType} from 'react';

import type {ScreenEntry} from '#/core/navigation/types';

import {WaitingForScreen} from './WaitingForScreen';

type Props = {entry: ScreenEntry; screenProps: object};

const loadedScreens = new WeakMap<ScreenEntry, ComponentType<any>>();

/** Fetches a screen's code, ahead of its showing where that is known to come. */
export const loadScreen = async (entry: ScreenEntry) => {
  const {default: component} = await entry.load();
  loadedScreens.set(entry, component);
  return component;
};

/**
 * Shows a screen as soon as its code is there. React's own `Suspense` keeps what it waited for back for 300 ms, which
 * would be a third of the app's start.
 */
export const LazyScreen = ({entry, screenProps}: Props) => {
  const [component, setComponent] = useState(() => loadedScreens.get(entry));
  const [error, setError] = useState<{reason: unknown}>();

  useEffect(() => {
    if (component) return;
    let isShown = true;
    loadScreen(entry).then(
      (loaded) => isShown && setComponent(() => loaded),
      (reason) => isShown && setError({reason}),
    );
    return () => {
      isShown = false;
    };
  }, [component, entry]);

  if (error) throw error.reason;
  return component ? createElement(component, screenProps) : <WaitingForScreen />;
};
