import {useEffect, useRef, useState} from 'react';

import {cameraAccess} from '#/platform/camera';
import type {InlineNotificationsHandle} from '#/ui-kit/InlineNotifications';
import {useLater} from '#/ui-kit/useLater';

/** Time to read how it went and to take the code out of sight. */
const PAUSE = 5000;

type Mode = 'scanning' | 'sending' | 'reporting';
type Notice = Parameters<InlineNotificationsHandle['showNotification']>;

/** The state of a screen that scans codes; `QrScanner` draws it. */
export const useQrScanner = () => {
  /** Missing while the user is being asked. */
  const [hasCameraPermission, setHasCameraPermission] = useState<boolean>();
  const [mode, setMode] = useState<Mode>('scanning');
  const [frameColor, setFrameColor] = useState('white');
  const notices = useRef<InlineNotificationsHandle>(null);
  // The camera may report a code again before the screen is drawn anew.
  const isOpen = useRef(true);
  const later = useLater();

  useEffect(() => {
    cameraAccess.requestPermission().then(
      (answer) => setHasCameraPermission(answer === 'granted'),
      () => setHasCameraPermission(false),
    );
  }, []);

  const change = (next: Mode, color: string) => {
    isOpen.current = next === 'scanning';
    setMode(next);
    setFrameColor(color);
  };

  return {
    hasCameraPermission,
    mode,
    frameColor,
    notices,
    isOpen,
    /** A code is on its way to the server. On a bad line the next one doesn't wait for its answer. */
    startSending: () => {
      change('sending', 'white');
      later(() => change('scanning', 'white'), PAUSE);
    },
    /** Takes codes again at once: there is nothing to tell. */
    resume: () => change('scanning', 'white'),
    /** Tells how it went, then takes codes again after a pause. */
    report: (...notice: Notice) => {
      notices.current?.showNotification(...notice);
      change('reporting', notice[0] === 'error' ? 'red' : 'green');
      later(() => change('scanning', 'white'), PAUSE);
    },
  };
};
