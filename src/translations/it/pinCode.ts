import type {pinCode as english} from '../en/pinCode';

export const pinCode: typeof english = {
  'pinCode.incorrectPinCode': 'Codice PIN errato',
  'pinCode.choosePinCode': '1 - Inserisci un codice PIN',
  'pinCode.choosePinCodeSubtitle': 'per mantenere le tue informazioni al sicuro',
  'pinCode.confirmPinCode': '2 - Conferma il tuo codice PIN',
  'pinCode.entriesComparationFailed': 'Le tue voci non corrispondono',
  'pinCode.enterPinCode': 'Inserisci il tuo codice PIN',
  'pinCode.tryAgin': 'Si prega di riprovare',
  'pinCode.maximumAttemptsReached': 'Numero massimo di tentativi raggiunto',
  'pinCode.accessLocked': "Per proteggere le tue informazioni, l'accesso è stato bloccato per {{timeLocked}} minuti.",
  'pinCode.comeBackLater': 'Torna più tardi e riprova',
  'pinCode.askUsePin': 'Vuoi utilizzare un codice PIN?',
  'pinCode.touchIDTitle': 'Autenticazione richiesta',
  'pinCode.touchIDSentence': 'Per sbloccare la tua applicazione',
  'pinCode.alertYes': 'Sì',
  'pinCode.alertNo': 'No',
  'pinCode.alertTitle': 'Sei sicuro?',
};
