import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useDispatch, useStore} from 'react-redux';

import {t} from '#/core/i18n/t';
import {AppState} from '#/core/services/AppState';
import {Notifications} from '#/core/services/Notifications';
import type {RootState} from '#/core/store/RootState';
import {appInfo} from '#/platform/appInfo';
import {dialogs} from '#/platform/dialogs';
import {push} from '#/platform/push';

import {chooseNotifications} from '../actions';

/**
 * The notifications switch: on if the user wants messages and the phone permits them. Without that permission it only
 * offers to open the phone's settings, and shows the result when the user returns from there.
 */
export const useNotificationsSwitch = () => {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [hasPermission, setHasPermission] = useState(false);
  const [isOn, setIsOn] = useState(false);
  const latest = useRef(false);

  const choose = (value: boolean) => {
    latest.current = value;
    setIsOn(value);
    dispatch(chooseNotifications(value));
  };

  const askForPermission = (value: boolean) =>
    dialogs.alert(
      t(value ? 'more.screenMore.notificationsTitle' : 'more.screenMore.notificationsTitleOff'),
      t(value ? 'more.screenMore.notificationsSubtitle' : 'more.screenMore.notificationsSubtitleOff'),
      [
        {text: t('more.screenMore.notificationsCancel'), style: 'cancel', onPress: () => choose(!value)},
        {text: t('more.screenMore.notificationsGo'), onPress: () => void appInfo.openSettings()},
      ],
      {cancelable: false},
    );

  const change = async (value: boolean) => {
    choose(value);
    if (!hasPermission) return askForPermission(value);
    await (value ? Notifications.requestToken() : Notifications.removeToken());
    // Unless the user has changed the switch again during the request.
    if (latest.current === value) choose(value);
  };

  const show = useEffectEvent((isGranted: boolean) => {
    setHasPermission(isGranted);
    setIsOn(isGranted && store.getState().more.enableNotifications);
  });
  const onReturn = useEffectEvent((isGranted: boolean) => {
    if (isOn && !isGranted) choose(false);
    show(isGranted);
  });
  useEffect(() => {
    let isShown = true;
    const checkPermission = async (then: (isGranted: boolean) => void) => {
      const isGranted = await push.hasPermission();
      if (isShown) then(isGranted);
    };
    const onForeground = () => void checkPermission((isGranted) => onReturn(isGranted));
    void checkPermission((isGranted) => show(isGranted));
    AppState.on('FG', onForeground);
    return () => {
      isShown = false;
      AppState.removeListener('FG', onForeground);
    };
  }, []);

  return {isOn, change};
};
