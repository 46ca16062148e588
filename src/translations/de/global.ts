import type {global as english} from '../en/global';

export const global: typeof english = {
  'global.serverApiErrorTitle': 'Server-API-Fehler',
  'global.serverApiErrorMessage':
    'Um die Fehlerdiagnose zu erleichtern, senden Sie uns bitte den Fehlerbericht an unseren Server. (Sie können dies jederzeit im Einstellungstab ändern)',
  'global.publicApiDisabledTitle': 'Der öffentliche Bereich ist deaktiviert',
  'global.publicApiDisabledMessage':
    'Entschuldigung, aber im Moment ist der öffentliche Bereich auf diesem Server deaktiviert. Bitte wenden Sie sich an Ihren Administrator, um weitere Informationen zu erhalten.',
  'global.yesPublicDisabled': 'Gehen Sie zu Login',
  'global.noPublicDisabled': 'Schließen',
  'global.pinCodeScreen.incorrectPinCode': 'Falscher PIN-Code',
  'global.pinCodeScreen.choosePinCode': '1 - PIN-Code eingeben',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'um Ihre Informationen sicher zu halten',
  'global.pinCodeScreen.confirmPinCode': '2 - Bestätigen Sie Ihren PIN-Code',
  'global.pinCodeScreen.entriesComparationFailed': 'Ihre Eingaben stimmen nicht überein',
  'global.pinCodeScreen.enterPinCode': 'PIN-Code eingeben',
  'global.pinCodeScreen.tryAgin': 'Bitte erneut versuchen',
  'global.pinCodeScreen.maximumAttemptsReached': 'Maximale Versuche erreicht',
  'global.pinCodeScreen.accessLocked':
    'Um Ihre Informationen zu schützen, wurde der Zugriff für {{timeLocked}} Minuten gesperrt.',
  'global.pinCodeScreen.comeBackLater': 'Komm später zurück und versuche es erneut',
  'global.pinCodeScreen.askUsePin': 'Möchten Sie einen PIN-Code verwenden?',
  'global.pinCodeScreen.touchIDTitle': 'Authentifizierung erforderlich',
  'global.pinCodeScreen.touchIDSentence': 'So entsperren Sie Ihre Anwendung',
  'global.pinCodeScreen.alertYes': 'Ja',
  'global.pinCodeScreen.alertNo': 'Nein',
  'global.pinCodeScreen.alertTitle': 'Bist du sicher?',
  'global.drawer.contactSubtitle': 'Profil anzeigen',
};
