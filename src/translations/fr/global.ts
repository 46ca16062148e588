/*
 * Holds the French texts used across the app: the request to send an error report, the notice that
 * the public area is disabled, the PIN code dialogs and the drawer subtitle. The English map
 * serves purely as a compile-time template for the keys. The PIN entries repeat the wording of the
 * French pinCode map under a longer prefix, so a correction in one does not reach the other.
 */
import type {global as english} from '../en/global';

/**
 * Strings containing a straight apostrophe are in double quotes, which saves escaping it; a
 * typographic apostrophe, as in "d’envoyer", needs no such care. {{timeLocked}} is a token and
 * must not be translated: 5 gives "pendant 5 minutes". The sentence has no singular form, so it is
 * written for several minutes. serverApiErrorMessage refers to the settings tab by name, so it
 * should follow that tab's label.
 */
export const global: typeof english = {
  'global.serverApiErrorTitle': 'Erreur API du serveur',
  'global.serverApiErrorMessage':
    "Pour nous aider à diagnostiquer cette erreur, permettrez nous d’envoyer le rapport d’erreur à notre serveur. (Vous pouvez toujours changer cela à partir de l'onglet paramètres)",
  'global.publicApiDisabledTitle': "L'espace public est désactivé",
  'global.publicApiDisabledMessage':
    "Désolé, mais pour l'instant l'espace public est désactivé sur ce serveur. Veuillez contacter votre administrateur pour plus d'informations.",
  'global.yesPublicDisabled': 'Aller à la connexion',
  'global.noPublicDisabled': 'Fermer',
  'global.pinCodeScreen.incorrectPinCode': 'Code PIN incorrect',
  'global.pinCodeScreen.choosePinCode': '1 - Entrez un code PIN',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'pour garder vos informations en sécurité',
  'global.pinCodeScreen.confirmPinCode': '2 - Confirmez votre code PIN',
  'global.pinCodeScreen.entriesComparationFailed': 'Vos entrées ne correspondent pas',
  'global.pinCodeScreen.enterPinCode': 'Entrez votre code PIN',
  'global.pinCodeScreen.tryAgin': 'Veuillez réessayer',
  'global.pinCodeScreen.maximumAttemptsReached': 'Nombre maximum de tentatives atteint',
  'global.pinCodeScreen.accessLocked':
    "Pour protéger vos informations, l'accès a été verrouillé pendant {{timeLocked}} minutes.",
  'global.pinCodeScreen.comeBackLater': 'Revenez plus tard et réessayez',
  'global.pinCodeScreen.askUsePin': 'Voulez-vous utiliser un code PIN ?',
  'global.pinCodeScreen.touchIDTitle': 'Authentification requise',
  'global.pinCodeScreen.touchIDSentence': 'Pour déverrouiller votre application',
  'global.pinCodeScreen.alertYes': 'Oui',
  'global.pinCodeScreen.alertNo': 'Non',
  'global.pinCodeScreen.alertTitle': 'Êtes-vous sûr(e) ?',
  'global.drawer.contactSubtitle': 'Voir le profil',
};
