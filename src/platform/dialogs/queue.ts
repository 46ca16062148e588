import {expectSecondTap} from '#/platform/secondTap';

import type {Dialogs, Pause} from './types';

type Alert = Parameters<Dialogs['alert']>;
/** Shows an alert and returns a function that closes it. */
type Show = (...alert: Alert) => () => void;

/** An alert that is answered within this many milliseconds can't have been read. */
export const MIN_READING_MS = 400;

/** Answers an alert as if the user had pressed Cancel or, if there is no such button, tapped outside. */
const dismiss = ([, , buttons = [], options]: Alert) =>
  (buttons.find(({style}) => style === 'cancel')?.onPress ?? options?.onDismiss)?.();

/** An alert with only an OK button is a message, not a question. */
const isQuestion = ([, , buttons = []]: Alert) => buttons.length > 1;

/**
 * Shows one alert after the other. Android can only show one: a second one replaces the first, which is then
 * unanswered, and alerts opened in the background are lost.
 */
export const queue = (show: Show): Omit<Dialogs, 'pressBack'> => {
  let pause: Pause = null;
  let waiting: Alert[] = [];
  let open: {alert: Alert; close: () => void} | undefined;
  const seen = new WeakSet<Alert>();

  const mayShow = ([, , , options]: Alert) => !pause || (pause === 'locked' && options?.isOfLock);

  const showNext = () => {
    const alert = waiting.find(mayShow);
    if (open || !alert) return;
    waiting = waiting.filter((other) => other !== alert);
    const [title, message, buttons = [{text: 'OK'}], options] = alert;
    const shown = {alert, close: () => {}};
    open = shown;
    seen.add(alert);
    const shownAt = performance.now();
    const ending = (then?: () => void) => () => {
      // The phone also reports the end of an alert that `requeue` has closed.
      if (open !== shown) return;
      open = undefined;
      expectSecondTap();
      // The tap was meant for what was there before, so show the alert again.
      if (performance.now() - shownAt < MIN_READING_MS) waiting.unshift(alert);
      else then?.();
      showNext();
    };
    const endingButtons = buttons.map((button) => ({...button, onPress: ending(button.onPress)}));
    shown.close = show(title, message, endingButtons, {...options, onDismiss: ending(() => dismiss(alert))});
  };

  /** Closes the open alert and puts it first in the queue. */
  const requeue = () => {
    if (!open) return;
    const {alert, close} = open;
    open = undefined;
    waiting.unshift(alert);
    close();
  };

  const dismissWhere = (isMatch: (alert: Alert) => boolean) => {
    requeue();
    const dismissed = waiting.filter(isMatch);
    waiting = waiting.filter((alert) => !isMatch(alert));
    dismissed.forEach(dismiss);
  };

  return {
    alert: (...alert) => {
      waiting.push(alert);
      showNext();
    },
    pause: (reason) => {
      pause = reason;
      requeue();
      showNext();
    },
    clearForLock: () => dismissWhere((alert) => isQuestion(alert) && seen.has(alert)),
    dismissAll: () => dismissWhere(() => true),
  };
};
