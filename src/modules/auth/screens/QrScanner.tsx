import {useRef} from 'react';

import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {QrScanner} from '#/ui-kit/scanner/QrScanner';
import {useQrScanner} from '#/ui-kit/scanner/useQrScanner';

import {parseQrLogin} from '../qrLogin';
import type {QrLoginPayload} from '../types';

type QrScannerScreenProps = ScreenProps & {onSetDataFromQr: (payload: QrLoginPayload) => void};

/** Scans the QR code that a site shows for logging in. */
export default function QrScannerScreen({componentId, onSetDataFromQr}: QrScannerScreenProps) {
  const scanner = useQrScanner();
  const isDone = useRef(false);
  const goBack = () => void NavigationService.popScreen(componentId);

  const takeCode = (text: string) => {
    if (isDone.current) return;
    const payload = parseQrLogin(text);
    if (!payload) return scanner.report('error', t('auth.qrCode.errors.invalid_qr_code'));
    isDone.current = true;
    onSetDataFromQr(payload);
    goBack();
  };

  return (
    <QrScanner
      scanner={scanner}
      texts="auth"
      onCode={takeCode}
      onBack={goBack}
      testID="auth.QRScannerScreen"
      backTestID="auth.QRBackButton"
    />
  );
}
