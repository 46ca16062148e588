/*
 * Holds the French PIN texts for setup, entry, lockout and Touch ID. They match the
 * global.pinCodeScreen entries of the French global map word for word, so a change of wording
 * belongs in both places.
 */
import type {pinCode as english} from '../en/pinCode';

/**
 * Setup is worded as two numbered steps, "1 - " to choose and "2 - " to confirm, with the numbers
 * written into the strings. {{timeLocked}} takes the lock duration in minutes, so 10 reads
 * "pendant 10 minutes".
 */
export const pinCode: typeof english = {
  'pinCode.incorrectPinCode': 'Code PIN incorrect',
  'pinCode.choosePinCode': '1 - Entrez un code PIN',
  'pinCode.choosePinCodeSubtitle': 'pour garder vos informations en sécurité',
  'pinCode.confirmPinCode': '2 - Confirmez votre code PIN',
  'pinCode.entriesComparationFailed': 'Vos entrées ne correspondent pas',
  'pinCode.enterPinCode': 'Entrez votre code PIN',
  'pinCode.tryAgin': 'Veuillez réessayer',
  'pinCode.maximumAttemptsReached': 'Nombre maximum de tentatives atteint',
  'pinCode.accessLocked': "Pour protéger vos informations, l'accès a été verrouillé pendant {{timeLocked}} minutes.",
  'pinCode.comeBackLater': 'Revenez plus tard et réessayez',
  'pinCode.askUsePin': 'Voulez-vous utiliser un code PIN ?',
  'pinCode.touchIDTitle': 'Authentification requise',
  'pinCode.touchIDSentence': 'Pour déverrouiller votre application',
  'pinCode.alertYes': 'Oui',
  'pinCode.alertNo': 'Non',
  'pinCode.alertTitle': 'Êtes-vous sûr(e) ?',
};
