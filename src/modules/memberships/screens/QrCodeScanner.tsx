import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {QrScanner} from '#/ui-kit/scanner/QrScanner';
import {useQrScanner} from '#/ui-kit/scanner/useQrScanner';

/** Scans the QR codes of membership cards and opens each card. */
export default function QrCodeScanner({componentId}: ScreenProps) {
  const scanner = useQrScanner();
  const {verifyUrl, parseUrl} = AppConfig.memberships.qrCode;

  const takeCode = (text: string) => {
    const {membershipId = '', token} = verifyUrl(text) ? parseUrl(text) : {};
    // The code may be forged, and an id such as "constructor" would be found in the object with the stored cards.
    if (!/^\d+$/.test(membershipId) || !token)
      return scanner.report('error', t('events.qrCode.errors.invalid_qr_code'));
    void NavigationService.showModal('memberships.MembershipCard', {passProps: {membershipId}});
  };

  return (
    <QrScanner
      scanner={scanner}
      texts="events"
      onCode={takeCode}
      onBack={() => void NavigationService.popScreen(componentId)}
      testID="memberships.QrCodeScanner"
      backTestID="memberships.QrBackButton"
    />
  );
}
