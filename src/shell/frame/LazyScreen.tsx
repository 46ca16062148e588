import {createElement, useEffect, useRef, useState, type ComponentType} from 'react';

import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenEntry} from '#/core/navigation/types';

import {WaitingForScreen} from './WaitingForScreen';

type Props = {entry: ScreenEntry; screenProps: object};

const loadedScreens = new WeakMap<ScreenEntry, ComponentType<any>>();

const loadScreen = async (entry: ScreenEntry) => {
  const {default: component} = await entry.load();
  loadedScreens.set(entry, component);
  return component;
};

/** Fetches the code of screens that may be opened next. Code that can't be fetched now is fetched when needed. */
export const loadNextScreens = (ids: readonly string[]) => {
  const entries = ids.flatMap((id) => NavigationService.getScreen(id) ?? []);
  return Promise.all(entries.map((entry) => loadScreen(entry).catch(() => undefined)));
};

/** Leaves time to render and fill the current screen first. */
const PAUSE_BEFORE_NEXT = 1000;

const useNextScreens = ({leadsTo = []}: ScreenEntry) => {
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useFirstAppear(() => {
    pause.current = setTimeout(() => void loadNextScreens(leadsTo), PAUSE_BEFORE_NEXT);
  });
  useEffect(() => () => clearTimeout(pause.current), []);
};

/**
 * Shows a screen as soon as its code is loaded. React's own `Suspense` holds it back for 300 ms, which would be a third
 * of the app's start.
 */
export const LazyScreen = ({entry, screenProps}: Props) => {
  const [component, setComponent] = useState(() => loadedScreens.get(entry));
  const [error, setError] = useState<{reason: unknown}>();
  useNextScreens(entry);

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
