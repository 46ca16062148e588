/*
 * Gathers Hungarian texts that are not tied to one feature: server API errors, a disabled public
 * area, PIN code entry and the drawer. The values are static strings, and the English type fixes
 * which keys have to be present.
 */
import type {global as english} from '../en/global';

/**
 * The disabled-area message goes with two answers, one leading to login and one that closes. In
 * the PIN texts, "1 - " and "2 - " are part of the strings and show that choosing comes before
 * confirming. The unit in accessLocked is fixed as minutes, so {{timeLocked}} has to be given in
 * minutes: 5 yields "5 percre".
 */
export const global: typeof english = {
  'global.serverApiErrorTitle': 'Szerver API hiba',
  'global.serverApiErrorMessage':
    'A hiba elemzés segítésére, kérem engedje meg, hogy a hibaüzenetet elküldjük a szerverünkre. (Bármikor megváltoztathatja ezt a Beállítások fülön)',
  'global.publicApiDisabledTitle': 'Nyilvános terület letiltva',
  'global.publicApiDisabledMessage':
    'Bocsánat, a szerver nyilvános területe le lett tiltva. További információért, kérem lépjen kapcsolatba az adminisztrátorral.',
  'global.yesPublicDisabled': 'Ugrás a belépéshez',
  'global.noPublicDisabled': 'Bezárás',
  'global.pinCodeScreen.incorrectPinCode': 'Hibás PIN kód',
  'global.pinCodeScreen.choosePinCode': '1 - Adja meg a PIN kódot',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'hogy adatai biztonságban legyenek',
  'global.pinCodeScreen.confirmPinCode': '2 - Erősítse meg a PIN kódját',
  'global.pinCodeScreen.entriesComparationFailed': 'A megadott adatok nem egyeznek meg',
  'global.pinCodeScreen.enterPinCode': 'Adja meg a PIN kódját',
  'global.pinCodeScreen.tryAgin': 'Kérem, próbálja meg újra',
  'global.pinCodeScreen.maximumAttemptsReached': 'Elérte a maximális próbálkozások számát',
  'global.pinCodeScreen.accessLocked':
    'Az információ megvédése érdekében, a hozzáférés felfüggesztve {{timeLocked}} percre.',
  'global.pinCodeScreen.comeBackLater': 'Térjen vissza később és próbálja meg újra',
  'global.pinCodeScreen.askUsePin': 'PIN kódot akar használni?',
  'global.pinCodeScreen.touchIDTitle': 'Azonosítás szükséges',
  'global.pinCodeScreen.touchIDSentence': 'Az alkalmazás feloldásához',
  'global.pinCodeScreen.alertYes': 'Igen',
  'global.pinCodeScreen.alertNo': 'Nem',
  'global.pinCodeScreen.alertTitle': 'Biztos benne?',
  'global.drawer.contactSubtitle': 'Profil megtekintése',
};
