/*
 * Ukrainian texts for showing and filling in custom fields: headings, placeholders, validation
 * messages and the error after a failed save. The English table is imported as a type alone, so it
 * sets the shape of this one and adds no code to the bundle.
 */
import type {customFields as english} from '../en/customFields';

/**
 * The annotation makes the compiler hold this table to the type of the English one. The length
 * message needs its %{value} marker left as it is: with 50 filled in, it reads "Не повинно
 * перевищувати 50 символ(ів)".
 */
export const customFields: typeof english = {
  'customFields.additionalInfoScreen.edit': 'Редагувати',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'Немає полів в списку',
  'customFields.customeFieldsForm.select.emptyType': 'Вибрати...',
  'customFields.customeFieldsForm.select.noData': 'Нічого не знайдено',
  'customFields.customeFieldsForm.notSupported': 'Не підтримується на мобільному. Заповніть у вебверсії.',
  'customFields.customeFieldsForm.editGroup': 'Редагувати групу',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Введіть тут...',
  'customFields.customeFieldsForm.validation.requiredField': "Це поле є обов'язковим",
  'customFields.customeFieldsForm.validation.fillRequired': "Будь ласка, заповніть всі обов'язкові поля",
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'Не повинно перевищувати %{value} символ(ів)',
  'customFields.customeFieldsForm.validation.errorTypeNumeric':
    'Це поле повинно бути числом (з або без плаваючої коми)',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt':
    'Це поле повинно бути цілим числом (без плаваючої коми)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    'Текст грошей повинен бути в правильному форматі грошей. (допускається десяткова точка/кома/проміжок)',
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Будь ласка, введіть коректний URL',
  'customFields.customeFieldsForm.error.errorSaving':
    'Помилка зберігання налаштованих полів. Будь ласка, спробуйте ще раз.',
};
