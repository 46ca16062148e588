/*
 * Holds the Hungarian wording for viewing and editing custom fields, from empty lists and
 * placeholders to validation and save errors. The table is plain data typed after its English
 * counterpart, so the compiler ties the two sets of keys together.
 */
import type {customFields as english} from '../en/customFields';

/**
 * The validation entries only describe the input rules; rewording one does not change which input
 * is accepted. A length message filled with 255 reads "Nem lehet több mint 255 karakter(ek)", so
 * the %{value} token must survive edits. The numeric text allows a decimal part, while the Int
 * text asks for a whole number.
 */
export const customFields: typeof english = {
  'customFields.additionalInfoScreen.edit': 'Szerkesztés',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'Nincs a listában egyedi mező',
  'customFields.customeFieldsForm.select.emptyType': 'Kiválasztás...',
  'customFields.customeFieldsForm.select.noData': 'Nincs találat',
  'customFields.customeFieldsForm.notSupported': 'Mobilon nem támogatott. Töltse ki a webes változatban.',
  'customFields.customeFieldsForm.editGroup': 'Csoport szerkesztése',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Szöveg megadása...',
  'customFields.customeFieldsForm.validation.requiredField': 'Ez a mező szükséges',
  'customFields.customeFieldsForm.validation.fillRequired': 'Kérem töltse ki a szükséges mezőket',
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'Nem lehet több mint %{value} karakter(ek)',
  'customFields.customeFieldsForm.validation.errorTypeNumeric':
    'Ennek a mezőnek számnak kell lennie (tizedesvesszővel vagy anélkül)',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt':
    'Ennek a mezőnek egész számnak kell lennie (egész szám)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    'A számnak számformátumban kell lennie (tizedes pont/vessző/ szóköz megengedett)',
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Kérem valódi URL-t adjon meg',
  'customFields.customeFieldsForm.error.errorSaving': 'Hiba az egyedi mező adat mentésnél. Kérem próbálja meg újra.',
};
