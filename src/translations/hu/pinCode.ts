/*
 * Holds the Hungarian texts for setting, confirming and entering a PIN code, including lockout and
 * device authentication prompts.
 */
import type {pinCode as english} from '../en/pinCode';

/**
 * These values repeat the `global.pinCodeScreen.*` entries of the Hungarian global table word for
 * word. Change both together, or the same prompt will read differently depending on which key is
 * used.
 */
export const pinCode: typeof english = {
  'pinCode.incorrectPinCode': 'Hibás PIN kód',
  'pinCode.choosePinCode': '1 - Adja meg a PIN kódot',
  'pinCode.choosePinCodeSubtitle': 'hogy adatai biztonságban legyenek',
  'pinCode.confirmPinCode': '2 - Erősítse meg a PIN kódját',
  'pinCode.entriesComparationFailed': 'A megadott adatok nem egyeznek meg',
  'pinCode.enterPinCode': 'Adja meg a PIN kódját',
  'pinCode.tryAgin': 'Kérem, próbálja meg újra',
  'pinCode.maximumAttemptsReached': 'Elérte a maximális próbálkozások számát',
  'pinCode.accessLocked': 'Az információ megvédése érdekében, a hozzáférés felfüggesztve {{timeLocked}} percre.',
  'pinCode.comeBackLater': 'Térjen vissza később és próbálja meg újra',
  'pinCode.askUsePin': 'PIN kódot akar használni?',
  'pinCode.touchIDTitle': 'Azonosítás szükséges',
  'pinCode.touchIDSentence': 'Az alkalmazás feloldásához',
  'pinCode.alertYes': 'Igen',
  'pinCode.alertNo': 'Nem',
  'pinCode.alertTitle': 'Biztos benne?',
};
