import {getRefusal} from './getRefusal';
import type {Dialogs} from './types';

type Alert = Parameters<Dialogs['alert']>;

/** Keeps alerts back while a lock covers the app. `show` puts one on the screen, `refuseOpen` takes away those that are. */
export const holding = (show: Dialogs['alert'], refuseOpen: () => void): Dialogs => {
  let isHeld = false;
  let waiting: Alert[] = [];
  const takeWaiting = () => {
    const taken = waiting;
    waiting = [];
    return taken;
  };
  return {
    alert: (...alert) => {
      if (isHeld && !alert[3]?.isOfLock) waiting.push(alert);
      else show(...alert);
    },
    hold: (isLocked) => {
      isHeld = isLocked;
      if (!isLocked) takeWaiting().forEach((alert) => show(...alert));
    },
    dismissAll: () => {
      refuseOpen();
      takeWaiting().forEach(([, , buttons = [], options]) => getRefusal(buttons, options?.onDismiss)?.());
    },
  };
};
