/*
 * Holds the Spanish PIN texts: choosing and confirming a code, entering it, being locked out, and
 * unlocking by Touch ID. The same sentences also appear in the Spanish global map under
 * global.pinCodeScreen, so edit both to keep them alike.
 */
import type {pinCode as english} from '../en/pinCode';

/**
 * The "1 - " and "2 - " prefixes number the two setup steps, choose and then confirm, and are part
 * of the text itself. Keep {{timeLocked}} intact: a value of 10 gives "durante 10 minutos".
 */
export const pinCode: typeof english = {
  'pinCode.incorrectPinCode': 'Código PIN incorrecto',
  'pinCode.choosePinCode': '1 - Introduzca un código PIN',
  'pinCode.choosePinCodeSubtitle': 'para mantener su información segura',
  'pinCode.confirmPinCode': '2 - Confirma tu código PIN',
  'pinCode.entriesComparationFailed': 'Tus entradas no coinciden',
  'pinCode.enterPinCode': 'Introduzca su código PIN',
  'pinCode.tryAgin': 'Por favor, inténtalo de nuevo',
  'pinCode.maximumAttemptsReached': 'Máximo de intentos alcanzados',
  'pinCode.accessLocked': 'Para proteger su información, el acceso ha sido bloqueado durante {{timeLocked}} minutos.',
  'pinCode.comeBackLater': 'Regresa más tarde y vuelve a intentarlo',
  'pinCode.askUsePin': '¿Quieres usar un código PIN?',
  'pinCode.touchIDTitle': 'Autenticación requerida',
  'pinCode.touchIDSentence': 'Para desbloquear tu aplicación',
  'pinCode.alertYes': 'Sí',
  'pinCode.alertNo': 'No',
  'pinCode.alertTitle': '¿Estás seguro?',
};
