/*
 * Holds the Spanish texts that belong to the app as a whole: the server error report prompt, the
 * notice for a disabled public area, the PIN code dialogs and the drawer. Its shape comes from the
 * English map, which is imported as a type and so adds nothing at runtime. The PIN texts are
 * worded exactly like those in the Spanish pinCode map, under a different key prefix, so a change
 * of wording has to be made in both to keep them equal.
 */
import type {global as english} from '../en/global';

/**
 * Keys must match the English ones letter for letter, including tryAgin and
 * entriesComparationFailed, or the file stops compiling. The {{timeLocked}} token has to survive
 * translation unchanged because it marks where the number goes: 5 gives "durante 5 minutos". The
 * type sees plain strings, so a damaged token is not reported. yesPublicDisabled and
 * noPublicDisabled carry action labels, unlike alertYes and alertNo, which are a literal yes and
 * no.
 */
export const global: typeof english = {
  'global.serverApiErrorTitle': 'Error de la API del servidor',
  'global.serverApiErrorMessage':
    'Para ayudarnos a diagnosticar este error, por favor permita enviar el informe de error a nuestro servidor. (Siempre puedes cambiar esto en la pestaña Configuración)',
  'global.publicApiDisabledTitle': 'Área pública desactivada',
  'global.publicApiDisabledMessage':
    'Lo sentimos, pero por ahora el área pública está desactivada en ese servidor. Por favor, póngase en contacto con su administrador para obtener más información.',
  'global.yesPublicDisabled': 'Ir a Login',
  'global.noPublicDisabled': 'Cerrar',
  'global.pinCodeScreen.incorrectPinCode': 'Código PIN incorrecto',
  'global.pinCodeScreen.choosePinCode': '1 - Introduzca un código PIN',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'para mantener su información segura',
  'global.pinCodeScreen.confirmPinCode': '2 - Confirma tu código PIN',
  'global.pinCodeScreen.entriesComparationFailed': 'Tus entradas no coinciden',
  'global.pinCodeScreen.enterPinCode': 'Introduzca su código PIN',
  'global.pinCodeScreen.tryAgin': 'Por favor, inténtalo de nuevo',
  'global.pinCodeScreen.maximumAttemptsReached': 'Máximo de intentos alcanzados',
  'global.pinCodeScreen.accessLocked':
    'Para proteger su información, el acceso ha sido bloqueado durante {{timeLocked}} minutos.',
  'global.pinCodeScreen.comeBackLater': 'Regresa más tarde y vuelve a intentarlo',
  'global.pinCodeScreen.askUsePin': '¿Quieres usar un código PIN?',
  'global.pinCodeScreen.touchIDTitle': 'Autenticación requerida',
  'global.pinCodeScreen.touchIDSentence': 'Para desbloquear tu aplicación',
  'global.pinCodeScreen.alertYes': 'Sí',
  'global.pinCodeScreen.alertNo': 'No',
  'global.pinCodeScreen.alertTitle': '¿Estás seguro?',
  'global.drawer.contactSubtitle': 'Ver perfil',
};
