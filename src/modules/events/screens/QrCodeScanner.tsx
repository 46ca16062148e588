import {useStore} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {usePageClosed} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {followRequest} from '#/core/store/followRequest';
import type {RootState} from '#/core/store/RootState';
import type {Id} from '#/core/utils/values';
import {QrScanner} from '#/ui-kit/scanner/QrScanner';
import {useQrScanner} from '#/ui-kit/scanner/useQrScanner';

import {Actions, checkInKey} from '../actions';
import {DoorFailure} from '../components/DoorFailure';
import {doorFailure, withBoldName} from '../components/doorMessage';
import {useDoorNotices} from '../components/useDoorNotices';
import {Selectors} from '../slice';
import {STATUS, type QrCheckInPayload} from '../types';

/**
 * Checks in people who show their tickets to the camera, one after the other. A result that comes when the next ticket
 * may be there is shown with the name, and doesn't affect the next one.
 */
export default function QrCodeScanner({componentId, eventId}: ScreenProps & {eventId: Id}) {
  const store = useStore<RootState>();
  const scanner = useQrScanner();
  const {notices, report} = useDoorNotices(eventId);
  // Sorts the check-in list. Guests who weren't in it yet have been inserted by their ids, whatever its order.
  usePageClosed(() => void store.dispatch(Actions.fetchParticipantsByEvent(eventId, 'participantByStatus')));

  const nameOf = (id: string) => Selectors.participant(eventId, id)(store.getState())?.display_name;

  const undo = (payload: QrCheckInPayload) =>
    followRequest(store, Actions.cancelQrRegistration(payload), (status, failure) => {
      const id = payload.participant_id;
      if (status === 'failed') report({id, name: nameOf(id), statusId: STATUS.registered, failure});
    });

  const checkIn = (payload: QrCheckInPayload) => {
    const id = payload.participant_id;
    scanner.startSending(id);
    followRequest(store, Actions.registerQrCode(payload), (status, failure) => {
      const name = nameOf(id);
      const isInView = scanner.isInView(id);
      if (status === 'success') {
        const showSuccess = isInView ? scanner.report : scanner.notices.current?.showNotification;
        showSuccess?.('success', withBoldName(t('events.qrCode.success'), name), () => undo(payload));
      } else if (status === 'failed') {
        if (isInView) scanner.report('error', withBoldName(doorFailure(failure), name));
        else report({id, name, statusId: STATUS.attended, failure});
      } else if (isInView) scanner.resume();
    });
  };

  const takeCode = (text: string) => {
    const {verifyUrl, parseUrl} = AppConfig.events.qrCode;
    if (!verifyUrl(text)) return scanner.report('error', t('events.qrCode.errors.invalid_qr_code'));
    const {id, token} = parseUrl(text);
    // The same ticket is still in front of the camera while the site is slow.
    if (store.getState().global.requestStatus[checkInKey(id)] === 'inprogress') return scanner.keepWaiting(id);
    checkIn({participant_id: id, qr_token: token, event_id: String(eventId)});
  };

  return (
    <QrScanner
      scanner={scanner}
      texts="events"
      onCode={takeCode}
      onBack={() => void NavigationService.popScreen(componentId)}
      testID="events.QrCodeScanner"
      backTestID="events.QrCodeScanner.back"
    >
      {notices.map((notice) => (
        <DoorFailure key={notice.key} notice={notice} />
      ))}
    </QrScanner>
  );
}
