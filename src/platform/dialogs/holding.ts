import type {DialogButton, Dialogs} from './types';

type Alert = Parameters<Dialogs['alert']>;
/** Puts an alert on the screen; what it gives takes it away again, where the phone can. */
type Show = (...alert: Alert) => () => void;

/** What a question counts as that is taken away unanswered: its Cancel, where it has one. */
const refuse = ([, , buttons = [], options]: Alert) =>
  (buttons.find(({style}) => style === 'cancel')?.onPress ?? options?.onDismiss)?.();

/** Nothing but an OK: it tells something and asks nothing. */
const isMessage = ([, , buttons = []]: Alert) => buttons.length < 2;

/** Keeps alerts back while a lock covers the app, and remembers which stand on the screen. */
export const holding = (show: Show): Dialogs => {
  let isHeld = false;
  let waiting: Alert[] = [];
  const open = new Map<Alert, () => void>();

  const present = (alert: Alert) => {
    const [title, message, buttons = [{text: 'OK'}], options] = alert;
    // A phone may leave an alert on the screen that was taken away: its buttons do nothing then.
    const ending = (then?: () => void) => () => {
      if (open.delete(alert)) then?.();
    };
    const shown: DialogButton[] = buttons.map((button) => ({...button, onPress: ending(button.onPress)}));
    open.set(alert, show(title, message, shown, {...options, onDismiss: ending(options?.onDismiss)}));
  };
  const takeOpen = () => {
    const taken = [...open];
    open.clear();
    taken.forEach(([, close]) => close());
    return taken.map(([alert]) => alert);
  };
  const takeWaiting = () => {
    const taken = waiting;
    waiting = [];
    return taken;
  };

  return {
    alert: (...alert) => {
      if (isHeld && !alert[3]?.isOfLock) waiting.push(alert);
      else present(alert);
    },
    hold: (isLocked) => {
      isHeld = isLocked;
      if (!isLocked) takeWaiting().forEach(present);
    },
    clearForLock: () => {
      const taken = takeOpen();
      waiting = [...taken.filter(isMessage), ...waiting];
      taken.filter((alert) => !isMessage(alert)).forEach(refuse);
    },
    takesBack: () => {
      const [alert, close] = [...open].at(-1) ?? [];
      if (alert?.[3]?.cancelable) {
        open.delete(alert);
        close?.();
        alert[3].onDismiss?.();
      }
      return alert !== undefined;
    },
    dismissAll: () => [...takeOpen(), ...takeWaiting()].forEach(refuse),
  };
};
