import {useSyncExternalStore} from 'react';

import type {Device, UseWindowSize} from './types';

const PHONE = {width: 390, height: 844};
const WIDE = 600;

const getOs = (): Device['os'] => {
  try {
    // Stored for this tab, since reloads by the app and its history entries drop the address's query.
    const requested = new URLSearchParams(location.search).get('os');
    if (requested) sessionStorage.setItem('fernhop.os', requested);
    return (requested ?? sessionStorage.getItem('fernhop.os')) === 'ios' ? 'ios' : 'android';
  } catch {
    return 'android'; // No storage, or refused by the browser.
  }
};

const getWindow = (): Device['window'] => {
  if (typeof window === 'undefined' || !window.innerWidth) return {...PHONE, scale: 1, fontScale: 1};
  const {innerWidth, innerHeight, devicePixelRatio} = window;
  const size =
    innerWidth > WIDE
      ? {width: PHONE.width, height: Math.min(PHONE.height, innerHeight)}
      : {width: innerWidth, height: innerHeight};
  return {...size, scale: devicePixelRatio, fontScale: 1};
};

/** Cached, since reading the size during rendering would slow down the page. */
let size = getWindow();
globalThis.window?.addEventListener('resize', () => {
  size = getWindow();
});

const subscribe = (listener: () => void) => {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
};

export const useWindowSize: UseWindowSize = () => useSyncExternalStore(subscribe, () => size);

export const device: Device = {
  os: getOs(),
  window: size,
  statusBarHeight: 0,
  isTablet: false,
  // Counted from 1970, so that a reload doesn't reset it, and tests that change the browser's clock change it, too.
  getMillisecondsSinceBoot: async () => Date.now(),
};
