import {useState} from 'react';
import {View} from 'react-native';
import {useStore} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import type {Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {QrScanner} from '#/ui-kit/QrScanner';
import {qrScannerStyles} from '#/ui-kit/qrScannerStyles';
import {useQrScanner} from '#/ui-kit/useQrScanner';

import {Actions, checkInKey} from '../actions';
import {doorFailureOf, withBoldName, withName} from '../components/doorMessage';
import {useIsOpen} from '../components/useIsOpen';
import {Selectors} from '../slice';
import type {QrCheckInPayload} from '../types';

/** Checks in whoever shows a ticket to the camera, one after the other. */
export default function QrCodeScanner({componentId, eventId}: ScreenProps & {eventId: Id}) {
  const store = useStore<RootState>();
  const scanner = useQrScanner();
  const isOpen = useIsOpen();
  const [waiting, setWaiting] = useState<string>();
  const isWaiting = useRequestStatus(checkInKey(waiting ?? '')) === 'inprogress';

  const nameOf = ({participant_id}: QrCheckInPayload) =>
    Selectors.participant(eventId, participant_id)(store.getState())?.display_name;

  const undo = (payload: QrCheckInPayload) =>
    followRequest(store, Actions.cancelQrRegistration(payload), (status, error) => {
      if (status !== 'failed') return;
      const message = doorFailureOf(error);
      // Meanwhile the next ticket may be before the camera: that one goes on.
      if (isOpen.current) scanner.notices.current?.showNotification('error', withBoldName(message, nameOf(payload)));
      else dialogs.alert(t('common.error'), withName(message, nameOf(payload)));
    });

  const checkIn = (payload: QrCheckInPayload) => {
    scanner.startSending();
    followRequest(store, Actions.registerQrCode(payload), (status, error) => {
      const name = nameOf(payload);
      if (!isOpen.current) {
        if (status === 'failed') dialogs.alert(t('common.error'), withName(doorFailureOf(error), name));
      } else if (status === 'success') {
        scanner.report('success', withBoldName(t('events.qrCode.success'), name), () => undo(payload));
      } else if (status === 'failed') {
        scanner.report('error', withBoldName(doorFailureOf(error), name));
      } else scanner.resume();
    });
  };

  const takeCode = (text: string) => {
    const {verifyUrl, parseUrl} = AppConfig.events.qrCode;
    if (!verifyUrl(text)) return scanner.report('error', t('events.qrCode.errors.invalid_qr_code'));
    const {id, token} = parseUrl(text);
    // Still before the camera while the site is slow.
    if (store.getState().global.requestStatus[checkInKey(id)] === 'inprogress') return setWaiting(id);
    checkIn({participant_id: id, qr_token: token, event_id: String(eventId)});
  };

  return (
    <QrScanner
      scanner={scanner}
      texts="events"
      onCode={takeCode}
      onBack={() => void NavigationService.popScreen(componentId)}
      centerUI={
        (scanner.mode === 'sending' || isWaiting) && (
          <View style={qrScannerStyles.activityIndicatorWrap}>
            <ActivityIndicator />
          </View>
        )
      }
      testID="events.QrCodeScanner"
      backTestID="events.QrCodeScanner.back"
    />
  );
}
