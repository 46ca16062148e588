import type {pinCode as english} from '../en/pinCode';

export const pinCode: typeof english = {
  'pinCode.incorrectPinCode': 'Onjuiste pincode',
  'pinCode.choosePinCode': '1 - Pincode invoeren',
  'pinCode.choosePinCodeSubtitle': 'om je informatie veilig te houden',
  'pinCode.confirmPinCode': '2 - PIN-code bevestigen',
  'pinCode.entriesComparationFailed': 'Uw ingevoerde gegevens komen niet overeen',
  'pinCode.enterPinCode': 'PIN-code invoeren',
  'pinCode.tryAgin': 'Opnieuw proberen a.u.b',
  'pinCode.maximumAttemptsReached': 'Maximum aantal pogingen bereikt',
  'pinCode.accessLocked': 'Om je informatie te beschermen, is de toegang gedurende {{timeLocked}} minuten vergrendeld.',
  'pinCode.comeBackLater': 'Kom later terug en probeer het opnieuw',
  'pinCode.askUsePin': 'Wilt u een PIN-code gebruiken?',
  'pinCode.touchIDTitle': 'Authenticatie vereist',
  'pinCode.touchIDSentence': 'Om je applicatie te ontgrendelen',
  'pinCode.alertYes': 'Ja',
  'pinCode.alertNo': 'Nee',
  'pinCode.alertTitle': 'Weet je het zeker?',
};
