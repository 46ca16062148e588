import {useEffect, useRef, useState} from 'react';

import {cameraAccess} from '#/platform/camera';
import type {InlineNotificationsHandle} from '#/ui-kit/InlineNotifications';
import {useLater} from '#/ui-kit/useLater';

/** Time to read how it went and to take the code out of sight. */
const PAUSE = 5000;
/** For so long a code counts as being before the camera after it was seen. */
const GLANCE = 1000;

const MODES = {
  scanning: {frameColor: 'white', message: 'general', takesCodes: true},
  sending: {frameColor: 'white', message: 'sending', takesCodes: false},
  /** What was sent is still before the camera, and others are taken already. */
  waiting: {frameColor: 'white', message: 'sending', takesCodes: true},
  success: {frameColor: 'green', message: 'general', takesCodes: false},
  error: {frameColor: 'red', message: 'general', takesCodes: false},
} as const;

type Notice = Parameters<InlineNotificationsHandle['showNotification']>;

/** The state of a screen that scans codes; `QrScanner` draws it. */
export const useQrScanner = () => {
  /** Missing while the user is being asked. */
  const [hasCameraPermission, setHasCameraPermission] = useState<boolean>();
  const [mode, setMode] = useState<keyof typeof MODES>('scanning');
  const notices = useRef<InlineNotificationsHandle>(null);
  /** What the mode belongs to, as far as the server hasn't answered yet. */
  const awaited = useRef<string>(undefined);
  // The camera may report a code again before the screen is drawn anew.
  const isOpen = useRef(true);
  const later = useLater();

  useEffect(() => {
    cameraAccess.requestPermission().then(
      (answer) => setHasCameraPermission(answer === 'granted'),
      () => setHasCameraPermission(false),
    );
    return () => {
      awaited.current = undefined;
    };
  }, []);

  const change = (next: typeof mode, code?: string) => {
    awaited.current = code;
    isOpen.current = MODES[next].takesCodes;
    setMode(next);
  };
  /** Takes codes again at once: there is nothing to tell. */
  const resume = () => change('scanning');
  /** A code is before the camera that is still on its way. */
  const keepWaiting = (code: string) => {
    change('waiting', code);
    later(resume, GLANCE);
  };

  return {
    hasCameraPermission,
    ...MODES[mode],
    notices,
    isOpen,
    resume,
    keepWaiting,
    /** A code is on its way to the server. On a bad line the next one doesn't wait for its answer. */
    startSending: (code: string) => {
      change('sending', code);
      later(() => keepWaiting(code), PAUSE);
    },
    /** Whether the code is still before the camera: how another one went must not pass for the answer to this. */
    isAwaited: (code: string) => awaited.current === code,
    /** Tells how it went, then takes codes again after a pause. */
    report: (...notice: Notice) => {
      notices.current?.showNotification(...notice);
      change(notice[0]);
      later(resume, PAUSE);
    },
  };
};
