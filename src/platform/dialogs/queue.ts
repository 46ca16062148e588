import {expectSecondTap} from '#/platform/secondTap';

import type {Dialogs, Pause} from './types';

type Alert = Parameters<Dialogs['alert']>;
/** Puts an alert on the screen and gives a function that takes it away again. */
type Show = (...alert: Alert) => () => void;

/** Nobody reads and answers an alert in so many milliseconds. */
const UNREAD = 400;

/** Answers an alert as if the user had pressed Cancel or, where it has none, beside it. */
const refuse = ([, , buttons = [], options]: Alert) =>
  (buttons.find(({style}) => style === 'cancel')?.onPress ?? options?.onDismiss)?.();

/** An alert that has only an OK tells something and asks nothing. */
const isQuestion = ([, , buttons = []]: Alert) => buttons.length > 1;

/**
 * Shows one alert after the other. Android has room for one: a second takes the first one's place, which nobody has
 * answered, and what is to be shown while the app is away gets lost.
 */
export const queue = (show: Show): Omit<Dialogs, 'takesBack'> => {
  let pause: Pause = null;
  let waiting: Alert[] = [];
  let open: {alert: Alert; close: () => void} | undefined;
  const seen = new WeakSet<Alert>();

  const mayStand = ([, , , options]: Alert) => !pause || (pause === 'locked' && options?.isOfLock);

  const showNext = () => {
    const alert = waiting.find(mayStand);
    if (open || !alert) return;
    waiting = waiting.filter((other) => other !== alert);
    const [title, message, buttons = [{text: 'OK'}], options] = alert;
    const shown = {alert, close: () => {}};
    open = shown;
    seen.add(alert);
    const shownAt = performance.now();
    const ending = (then?: () => void) => () => {
      // The phone also reports the end of an alert that `takeBack` has closed.
      if (open !== shown) return;
      open = undefined;
      expectSecondTap();
      // A tap that was meant for what stood there before has hit it: it comes again.
      if (performance.now() - shownAt < UNREAD) waiting.unshift(alert);
      else then?.();
      showNext();
    };
    const endingButtons = buttons.map((button) => ({...button, onPress: ending(button.onPress)}));
    shown.close = show(title, message, endingButtons, {...options, onDismiss: ending(() => refuse(alert))});
  };

  /** Takes the open alert off the screen and puts it first in line. */
  const takeBack = () => {
    if (!open) return;
    const {alert, close} = open;
    open = undefined;
    waiting.unshift(alert);
    close();
  };

  const refuseAll = (isRefused: (alert: Alert) => boolean) => {
    takeBack();
    const refused = waiting.filter(isRefused);
    waiting = waiting.filter((alert) => !isRefused(alert));
    refused.forEach(refuse);
  };

  return {
    alert: (...alert) => {
      waiting.push(alert);
      showNext();
    },
    pause: (reason) => {
      pause = reason;
      takeBack();
      showNext();
    },
    clearForLock: () => refuseAll((alert) => isQuestion(alert) && seen.has(alert)),
    dismissAll: () => refuseAll(() => true),
  };
};
