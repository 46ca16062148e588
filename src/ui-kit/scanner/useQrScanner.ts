import {useEffect, useRef, useState} from 'react';

import {cameraAccess} from '#/platform/camera';
import type {InlineNotificationsHandle} from '#/ui-kit/status/InlineNotifications';
import {useTimeout} from '#/ui-kit/useTimeout';

/** Milliseconds to read the result and move the code out of view. */
const PAUSE = 5000;
/** Milliseconds for which a code counts as being in view after it was last seen. */
const IN_VIEW_MS = 1000;

const MODES = {
  scanning: {frameColor: 'white', message: 'general', acceptsCodes: true},
  sending: {frameColor: 'white', message: 'sending', acceptsCodes: false},
  /** The code being sent is still in view, but others are already accepted. */
  waiting: {frameColor: 'white', message: 'sending', acceptsCodes: true},
  success: {frameColor: 'green', message: 'general', acceptsCodes: false},
  error: {frameColor: 'red', message: 'general', acceptsCodes: false},
} as const;

type Notice = Parameters<InlineNotificationsHandle['showNotification']>;

/** The state of a screen that scans codes, for `QrScanner`. */
export const useQrScanner = () => {
  /** Undefined while the user is being asked. */
  const [hasCameraPermission, setHasCameraPermission] = useState<boolean>();
  const [mode, setMode] = useState<keyof typeof MODES>('scanning');
  const notices = useRef<InlineNotificationsHandle>(null);
  /** The code that the mode refers to, until the server has responded. */
  const codeInView = useRef<string>(undefined);
  // A ref, as the camera may report a code again before the next render.
  const isOpen = useRef(true);
  const later = useTimeout();

  useEffect(() => {
    cameraAccess.requestPermission().then(
      (answer) => setHasCameraPermission(answer === 'granted'),
      () => setHasCameraPermission(false),
    );
    return () => {
      codeInView.current = undefined;
    };
  }, []);

  const change = (next: typeof mode, code?: string) => {
    codeInView.current = code;
    isOpen.current = MODES[next].acceptsCodes;
    setMode(next);
  };
  /** Accepts codes again at once, without reporting a result. */
  const resume = () => change('scanning');
  /** Shows that a code in view is still being sent. */
  const keepWaiting = (code: string) => {
    change('waiting', code);
    later(resume, IN_VIEW_MS);
  };

  return {
    hasCameraPermission,
    ...MODES[mode],
    notices,
    isOpen,
    resume,
    keepWaiting,
    /** Shows that a code is being sent. On a slow connection, the next one can be scanned before the response. */
    startSending: (code: string) => {
      change('sending', code);
      later(() => keepWaiting(code), PAUSE);
    },
    /** Whether the code is still in view. Otherwise, its result would be taken for that of another code. */
    isInView: (code: string) => codeInView.current === code,
    /** Shows the result, and accepts codes again after a pause. */
    report: (...notice: Notice) => {
      notices.current?.showNotification(...notice);
      change(notice[0]);
      later(resume, PAUSE);
    },
  };
};
