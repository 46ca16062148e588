import type {Dialogs, Hold} from './types';

type Alert = Parameters<Dialogs['alert']>;
/** Puts an alert on the screen; what it gives takes it away again. */
type Show = (...alert: Alert) => () => void;

/** What an alert counts as that goes unanswered: its Cancel, where it has one. */
const refuse = ([, , buttons = [], options]: Alert) =>
  (buttons.find(({style}) => style === 'cancel')?.onPress ?? options?.onDismiss)?.();

/** One with nothing but an OK tells something and asks nothing. */
const isQuestion = ([, , buttons = []]: Alert) => buttons.length > 1;

/**
 * Shows one alert after the other. Android has room for one: a second takes the first one's place, which nobody has
 * answered, and what is to be shown while the app is away gets lost.
 */
export const queue = (show: Show): Omit<Dialogs, 'takesBack'> => {
  let held: Hold = null;
  let waiting: Alert[] = [];
  let open: {alert: Alert; close: () => void} | undefined;

  const mayStand = ([, , , options]: Alert) => !held || (held === 'locked' && options?.isOfLock);

  const showNext = () => {
    const alert = waiting.find(mayStand);
    if (open || !alert) return;
    waiting = waiting.filter((other) => other !== alert);
    const [title, message, buttons = [{text: 'OK'}], options] = alert;
    const shown = {alert, close: () => {}};
    open = shown;
    const ending = (then?: () => void) => () => {
      // The phone also tells of one that was taken away.
      if (open !== shown) return;
      open = undefined;
      then?.();
      showNext();
    };
    const endingButtons = buttons.map((button) => ({...button, onPress: ending(button.onPress)}));
    shown.close = show(title, message, endingButtons, {...options, onDismiss: ending(() => refuse(alert))});
  };

  /** The open one stands first in line again. */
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
    hold: (reason) => {
      held = reason;
      takeBack();
      showNext();
    },
    clearForLock: () => refuseAll(isQuestion),
    dismissAll: () => refuseAll(() => true),
  };
};
