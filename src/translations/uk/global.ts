/*
 * Ukrainian texts that belong to no single feature: server errors, a server with public access
 * switched off, the PIN code dialogs and the drawer's profile link.
 */
import type {global as english} from '../en/global';

/**
 * The lock message has its unit written out, so {{timeLocked}} must be a number of minutes: 5
 * gives "протягом 5 хвилин". The texts for choosing and confirming a PIN carry their own step
 * numbers, 1 and 2, and depend on that order. Much the same PIN texts stand in the pinCode table
 * under another prefix; neither table reads the other, so a new wording has to be entered in both.
 */
export const global: typeof english = {
  'global.serverApiErrorTitle': 'Помилка',
  'global.serverApiErrorMessage':
    'Сталась помилка при обміні даних з сервером. Дозвольте нам відправити звіт, щоб продіагностувати і виправити її. (Ви завжди можете змінити це рішення в налаштуваннях)',
  'global.publicApiDisabledTitle': 'Публічний доступ вимкнено',
  'global.publicApiDisabledMessage':
    'Вибачте, але поки що публічний доступ вимкнено на цьому сервері. Будь ласка, зверніться до адміністратора, щоб отримати додаткову інформацію.',
  'global.yesPublicDisabled': 'Перейти до входу',
  'global.noPublicDisabled': 'Закрити',
  'global.pinCodeScreen.incorrectPinCode': 'Невірний ПІН-код',
  'global.pinCodeScreen.choosePinCode': '1 - Введіть ПІН-код',
  'global.pinCodeScreen.choosePinCodeSubtitle': 'щоб зберегти Вашу інформацію захищеною',
  'global.pinCodeScreen.confirmPinCode': '2 - Підтвердіть PIN-код',
  'global.pinCodeScreen.entriesComparationFailed': 'Ваші записи не однакові',
  'global.pinCodeScreen.enterPinCode': 'Введіть ПІН-код',
  'global.pinCodeScreen.tryAgin': 'Спробуйте ще раз',
  'global.pinCodeScreen.maximumAttemptsReached': 'Досягнуто максимальної кількості спроб',
  'global.pinCodeScreen.accessLocked':
    'Для захисту вашої інформації доступ заблоковано протягом {{timeLocked}} хвилин.',
  'global.pinCodeScreen.comeBackLater': 'Поверніться пізніше і спробуйте ще раз',
  'global.pinCodeScreen.askUsePin': 'Ви хочете використовувати ПІН-код?',
  'global.pinCodeScreen.touchIDTitle': "Аутентифікація є обов'язковою",
  'global.pinCodeScreen.touchIDSentence': 'Щоб розблокувати Ваш додаток',
  'global.pinCodeScreen.alertYes': 'Так',
  'global.pinCodeScreen.alertNo': 'Ні',
  'global.pinCodeScreen.alertTitle': 'Ви впевнені?',
  'global.drawer.contactSubtitle': 'Переглянути профіль',
};
