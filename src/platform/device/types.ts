export type Device = {
  /** In a browser `android`, or `ios` with `?os=ios` in the address. */
  os: 'android' | 'ios';
  /** Window size in points when the app started. In a wide browser window it is the size the phone frame is to be drawn in. */
  window: {width: number; height: number; scale: number; fontScale: number};
  statusBarHeight: number;
  isTablet: boolean;
  /** Milliseconds since the phone started, its sleep included; changes of the clock don't move it. */
  getMillisecondsSinceBoot(): Promise<number>;
};

/** The same size as it is by now: windows change it while the app runs, on phones too. */
export type UseWindowSize = () => {width: number; height: number};
