import type {global as english} from '../en/global';

export const global: typeof english = {
  'global.serverApiErrorTitle': 'Server API probleem',
  'global.serverApiErrorMessage':
    'Help ons met het diagnosticeren van dit probleem door een rapport naar onze server te versturen. (Je kan deze instelling altijd nog aanpassen bij het tabje instellingen)',
  'global.publicApiDisabledTitle': 'Publiek gebied is uitgeschakeld',
  'global.publicApiDisabledMessage':
    'Sorry, maar op dit moment is openbare ruimte uitgeschakeld op die server. Neem alstublieft contact op met uw beheerder voor meer informatie.',
  'global.yesPublicDisabled': 'Ga naar aanmelden',
  'global.noPublicDisabled': 'Afsluiten',
  'global.pinCodeScreen.incorrectPinCode': 'Onjuiste pincode',
  'global.pinCodeScreen.choosePinCode': '1 - Pincode invoeren',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'om je informatie veilig te houden',
  'global.pinCodeScreen.confirmPinCode': '2 - PIN-code bevestigen',
  'global.pinCodeScreen.entriesComparationFailed': 'Uw ingevoerde gegevens komen niet overeen',
  'global.pinCodeScreen.enterPinCode': 'PIN-code invoeren',
  'global.pinCodeScreen.tryAgin': 'Opnieuw proberen a.u.b',
  'global.pinCodeScreen.maximumAttemptsReached': 'Maximum aantal pogingen bereikt',
  'global.pinCodeScreen.accessLocked':
    'Om je informatie te beschermen, is de toegang gedurende {{timeLocked}} minuten vergrendeld.',
  'global.pinCodeScreen.comeBackLater': 'Kom later terug en probeer het opnieuw',
  'global.pinCodeScreen.askUsePin': 'Wilt u een PIN-code gebruiken?',
  'global.pinCodeScreen.touchIDTitle': 'Authenticatie vereist',
  'global.pinCodeScreen.touchIDSentence': 'Om je applicatie te ontgrendelen',
  'global.pinCodeScreen.alertYes': 'Ja',
  'global.pinCodeScreen.alertNo': 'Nee',
  'global.pinCodeScreen.alertTitle': 'Weet je het zeker?',
  'global.drawer.contactSubtitle': 'Profiel weergeven',
};
