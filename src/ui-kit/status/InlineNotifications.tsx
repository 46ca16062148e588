import {useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref} from 'react';
import {View} from 'react-native';

import {t} from '#/core/i18n/t';

import {InlineNotificationItem} from './InlineNotificationItem';

type Notice = {
  key: string;
  type: 'success' | 'error';
  /** A function is called each time the notice is rendered. */
  content: ReactNode | (() => ReactNode);
  /** Undoes the reported action. If given, the notice has a "Cancel" button in place of the close icon. */
  undo?: () => void;
};

export type InlineNotificationsHandle = {
  showNotification: (type: Notice['type'], content: Notice['content'], undo?: Notice['undo']) => void;
  removeNotification: (key: string) => void;
};

const SHOWN_FOR = 7000;

/** Short notices about the result of an action. The screen shows them through `ref`; they disappear after a while. */
export const InlineNotifications = ({ref}: {ref?: Ref<InlineNotificationsHandle>}) => {
  const [notices, setNotices] = useState<Notice[]>([]);
  const lastKey = useRef(0);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());

  useEffect(() => {
    const running = timers.current;
    return () => running.forEach(clearTimeout);
  }, []);

  const removeNotification = (key: string) => setNotices((shown) => shown.filter((notice) => notice.key !== key));

  const showNotification: InlineNotificationsHandle['showNotification'] = (type, content, undo) => {
    // Two notices within a millisecond need different keys.
    lastKey.current = Math.max(Date.now(), lastKey.current + 1);
    const key = String(lastKey.current);
    setNotices((shown) => [...shown, {key, type, content, undo}]);
    const timer = setTimeout(() => {
      timers.current.delete(timer);
      removeNotification(key);
    }, SHOWN_FOR);
    timers.current.add(timer);
  };

  useImperativeHandle(ref, () => ({showNotification, removeNotification}));

  return (
    <View>
      {notices.map(({key, type, content, undo}) => (
        <InlineNotificationItem
          key={key}
          id={key}
          state={type}
          closeTitle={undo && t('common.cancel')}
          onClosePress={() => {
            undo?.();
            removeNotification(key);
          }}
        >
          {typeof content === 'function' ? content() : content}
        </InlineNotificationItem>
      ))}
    </View>
  );
};
