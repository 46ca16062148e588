import type {customFields as english} from '../en/customFields';

export const customFields: typeof english = {
  'customFields.additionalInfoScreen.edit': 'Bewerken',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'Geen aangepaste velden in de lijst',
  'customFields.customeFieldsForm.select.emptyType': 'Selecteer...',
  'customFields.customeFieldsForm.select.noData': 'Geen gevonden',
  'customFields.customeFieldsForm.notSupported': 'Niet mogelijk op mobiel. Vul het in de webversie in.',
  'customFields.customeFieldsForm.editGroup': 'Groep bewerken',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Voer tekst in...',
  'customFields.customeFieldsForm.validation.requiredField': 'Dit veld is verplicht',
  'customFields.customeFieldsForm.validation.fillRequired': 'Vul de vereiste velden in',
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'Mag niet meer dan %{value} karakter(s) zijn',
  'customFields.customeFieldsForm.validation.errorTypeNumeric':
    'Dit veld moet een getal zijn (met of zonder decimaal punt)',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt': 'Dit veld moet een geheel getal zijn (geheel getal)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    'Moet in het juiste geldformaat zijn (decimale punt/komma/spatie is toegestaan)',
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Voer een geldige URL in',
  'customFields.customeFieldsForm.error.errorSaving':
    'Fout bij het opslaan van aangepaste veldgegevens. Probeer het opnieuw.',
};
