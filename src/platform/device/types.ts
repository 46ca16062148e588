export type Device = {
  /** In a browser `android`, or `ios` with `?os=ios` in the address. */
  os: 'android' | 'ios';
  /** Window size in points at the app's start; in a wide browser window, the size of the phone frame. */
  window: {width: number; height: number; scale: number; fontScale: number};
  statusBarHeight: number;
  isTablet: boolean;
  /** Milliseconds since the phone started, including sleep; not affected by changes of the clock. */
  getMillisecondsSinceBoot(): Promise<number>;
};

/** The current size, which can change while the app runs, on phones too. */
export type UseWindowSize = () => {width: number; height: number};
