/*
 * Gathers Italian texts shared across the app: API error reporting, the disabled public area, PIN
 * code protection and the drawer. It is static data whose keys are checked against the English
 * table at compile time.
 */
import type {global as english} from '../en/global';

/**
 * Strings containing an apostrophe use double quotes, which avoids escaping it; keep that when
 * adding text such as "l'accesso". choosePinCodeSubtitle starts in lower case because it continues
 * the sentence begun by choosePinCode. accessLocked names minutes itself, so {{timeLocked}} must
 * be a number of minutes: 10 reads "10 minuti". Keys like tryAgin follow the English spelling and
 * cannot be altered here alone.
 */
export const global: typeof english = {
  'global.serverApiErrorTitle': 'Errore Server API',
  'global.serverApiErrorMessage':
    'Per aiutarci a diagnosticare questo errore, permetteteci di inviare il rapporto di errore al nostro server. (Potete modificare questo dalla scheda Impostazioni)',
  'global.publicApiDisabledTitle': "L'Area Pubblica è disabilitata",
  'global.publicApiDisabledMessage':
    "Ci dispiace, ma per ora l'area pubblica è disabilitata su quel server. Si prega di contattare l'amministratore per maggiori informazioni.",
  'global.yesPublicDisabled': 'Vai al Login',
  'global.noPublicDisabled': 'Chiudi',
  'global.pinCodeScreen.incorrectPinCode': 'Codice PIN errato',
  'global.pinCodeScreen.choosePinCode': '1 - Inserisci un codice PIN',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'per mantenere le tue informazioni al sicuro',
  'global.pinCodeScreen.confirmPinCode': '2 - Conferma il tuo codice PIN',
  'global.pinCodeScreen.entriesComparationFailed': 'Le tue voci non corrispondono',
  'global.pinCodeScreen.enterPinCode': 'Inserisci il tuo codice PIN',
  'global.pinCodeScreen.tryAgin': 'Si prega di riprovare',
  'global.pinCodeScreen.maximumAttemptsReached': 'Numero massimo di tentativi raggiunto',
  'global.pinCodeScreen.accessLocked':
    "Per proteggere le tue informazioni, l'accesso è stato bloccato per {{timeLocked}} minuti.",
  'global.pinCodeScreen.comeBackLater': 'Torna più tardi e riprova',
  'global.pinCodeScreen.askUsePin': 'Vuoi utilizzare un codice PIN?',
  'global.pinCodeScreen.touchIDTitle': 'Autenticazione richiesta',
  'global.pinCodeScreen.touchIDSentence': 'Per sbloccare la tua applicazione',
  'global.pinCodeScreen.alertYes': 'Sì',
  'global.pinCodeScreen.alertNo': 'No',
  'global.pinCodeScreen.alertTitle': 'Sei sicuro?',
  'global.drawer.contactSubtitle': 'Visualizza profilo',
};
