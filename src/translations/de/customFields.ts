import type {customFields as english} from '../en/customFields';

export const customFields: typeof english = {
  'customFields.additionalInfoScreen.edit': 'Bearbeiten',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'Keine benutzerdefinierten Felder in der Liste',
  'customFields.customeFieldsForm.select.emptyType': 'Auswählen...',
  'customFields.customeFieldsForm.select.noData': 'Keine gefunden',
  'customFields.customeFieldsForm.notSupported': 'Mobil nicht möglich. Bitte in der Webversion ausfüllen.',
  'customFields.customeFieldsForm.editGroup': 'Gruppe bearbeiten',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Hier eingeben...',
  'customFields.customeFieldsForm.validation.requiredField': 'Dieses Feld ist erforderlich',
  'customFields.customeFieldsForm.validation.fillRequired': 'Bitte füllen Sie die erforderlichen Felder aus',
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'Darf nicht mehr als %{value} Zeichen enthalten',
  'customFields.customeFieldsForm.validation.errorTypeNumeric':
    'Dieses Feld muss eine Zahl (mit oder ohne Dezimalpunkt) sein',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt': 'Dieses Feld muss integer sein (ganze Zahl)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    'Geldtext muss im richtigen Geldformat sein. (Dezimalpunkt/Komma/Leerzeichen ist erlaubt)',
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Bitte geben Sie eine gültige URL ein',
  'customFields.customeFieldsForm.error.errorSaving':
    'Fehler beim Speichern der Daten der benutzerdefinierten Felder. Bitte versuchen Sie es erneut.',
};
