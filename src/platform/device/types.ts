export type Device = {
  /** In a browser `android`, or `ios` with `?os=ios` in the address. */
  os: 'android' | 'ios';
  /** Window size in points when the app started; in a browser that of the phone frame. */
  window: {width: number; height: number; scale: number; fontScale: number};
  statusBarHeight: number;
  isTablet: boolean;
  /** Milliseconds since the phone started; changes of the clock don't move it. */
  getMillisecondsSinceBoot(): Promise<number>;
};
