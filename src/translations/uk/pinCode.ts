/*
 * Ukrainian texts for setting a PIN code, entering it, being locked out after too many attempts
 * and unlocking by touch.
 */
import type {pinCode as english} from '../en/pinCode';

/**
 * {{timeLocked}} has to be given in minutes, as the unit is fixed in the text: 15 gives "протягом
 * 15 хвилин". The numbers 1 and 2 in the choose and confirm texts are plain text, not counted.
 */
export const pinCode: typeof english = {
  'pinCode.incorrectPinCode': 'Невірний ПІН-код',
  'pinCode.choosePinCode': '1 - Введіть ПІН-код',
  'pinCode.choosePinCodeSubtitle': 'щоб зберегти Вашу інформацію захищеною',
  'pinCode.confirmPinCode': '2 - Підтвердіть PIN-код',
  'pinCode.entriesComparationFailed': 'Ваші записи не збігаються',
  'pinCode.enterPinCode': 'Введіть ПІН-код',
  'pinCode.tryAgin': 'Спробуйте ще раз',
  'pinCode.maximumAttemptsReached': 'Досягнуто максимальної кількості спроб',
  'pinCode.accessLocked': 'Для захисту вашої інформації доступ заблоковано протягом {{timeLocked}} хвилин.',
  'pinCode.comeBackLater': 'Поверніться пізніше і спробуйте ще раз',
  'pinCode.askUsePin': 'Ви хочете використовувати ПІН-код?',
  'pinCode.touchIDTitle': "Аутентифікація є обов'язковою",
  'pinCode.touchIDSentence': 'Щоб розблокувати Ваш додаток',
  'pinCode.alertYes': 'Так',
  'pinCode.alertNo': 'Ні',
  'pinCode.alertTitle': 'Ви впевнені?',
};
