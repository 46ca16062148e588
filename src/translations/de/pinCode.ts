import type {pinCode as english} from '../en/pinCode';

export const pinCode: typeof english = {
  'pinCode.incorrectPinCode': 'Falscher PIN-Code',
  'pinCode.choosePinCode': '1 - PIN-Code eingeben',
  'pinCode.choosePinCodeSubtitle': 'um Ihre Informationen sicher zu halten',
  'pinCode.confirmPinCode': '2 - Bestätigen Sie Ihren PIN-Code',
  'pinCode.entriesComparationFailed': 'Ihre Eingaben stimmen nicht überein',
  'pinCode.enterPinCode': 'PIN-Code eingeben',
  'pinCode.tryAgin': 'Bitte erneut versuchen',
  'pinCode.maximumAttemptsReached': 'Maximale Versuche erreicht',
  'pinCode.accessLocked': 'Um Ihre Informationen zu schützen, wurde der Zugriff für {{timeLocked}} Minuten gesperrt.',
  'pinCode.comeBackLater': 'Komm später zurück und versuche es erneut',
  'pinCode.askUsePin': 'Möchten Sie einen PIN-Code verwenden?',
  'pinCode.touchIDTitle': 'Authentifizierung erforderlich',
  'pinCode.touchIDSentence': 'So entsperren Sie Ihre Anwendung',
  'pinCode.alertYes': 'Ja',
  'pinCode.alertNo': 'Nein',
  'pinCode.alertTitle': 'Bist du sicher?',
};
