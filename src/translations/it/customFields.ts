/*
 * Holds the Italian wording for displaying, filling in and saving custom fields. Validation
 * messages sit beside the form labels as plain strings, and the type of the English table decides
 * which keys are required.
 */
import type {customFields as english} from '../en/customFields';

/**
 * requiredField speaks about a single field, whereas fillRequired addresses the form as a whole.
 * The %{value} token carries the length limit: 100 gives "Non deve essere più lungo di 100
 * caratteri". By the wording, 2.5 suits the numeric message but not the Int one. Key spellings
 * such as customeFieldsForm come from the English type, so respelling one only here fails type
 * checking.
 */
export const customFields: typeof english = {
  'customFields.additionalInfoScreen.edit': 'Modifica',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'Nessun campo personalizzato nella lista',
  'customFields.customeFieldsForm.select.emptyType': 'Seleziona...',
  'customFields.customeFieldsForm.select.noData': 'Nessuno trovato',
  'customFields.customeFieldsForm.notSupported': 'Non disponibile su mobile. Compilalo nella versione web.',
  'customFields.customeFieldsForm.editGroup': 'Modifica gruppo',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Inserisci il testo...',
  'customFields.customeFieldsForm.validation.requiredField': 'Questo campo è obbligatorio',
  'customFields.customeFieldsForm.validation.fillRequired': 'Si prega di compilare i campi obbligatori',
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'Non deve essere più lungo di %{value} caratteri',
  'customFields.customeFieldsForm.validation.errorTypeNumeric':
    'Questo campo deve essere un numero (con o senza punto decimale)',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt': 'Questo campo deve essere un intero (numero intero)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    "L'importo deve essere in formato monetario corretto. (è consentito punto decimale/virgola/spazio)",
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Per favore, inserisci un URL valido',
  'customFields.customeFieldsForm.error.errorSaving':
    'Errore nel salvataggio dei campi personalizzati. Per favore, riprova.',
};
