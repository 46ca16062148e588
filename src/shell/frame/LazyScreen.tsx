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

/** Fetches the code of screens that are likely to be opened. What can't be fetched now is fetched when it is shown. */
export const loadNextScreens = (ids: readonly string[]) => {
  const entries = ids.flatMap((id) => NavigationService.getScreen(id) ?? []);
  return Promise.all(entries.map((entry) => loadScreen(entry).catch(() => undefined)));
};

/** The screen that stands has to be drawn and filled first. */
const PAUSE_BEFORE_NEXT = 1000;

const useNextScreens = ({leadsTo = []}: ScreenEntry) => {
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useFirstAppear(() => {
    pause.current = setTimeout(() => void loadNextScreens(leadsTo), PAUSE_BEFORE_NEXT);
  });
  useEffect(() => () => clearTimeout(pause.current), []);
};

/**
 * Shows a screen as soon as its code is there. React's own `Suspense` keeps what it waited for back for 300 ms, which
 * would be a third of the app's start.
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
