/*
 * French texts for viewing and editing custom fields, including the validation messages shown for
 * wrong input. The messages are split by kind of value, so number, whole number, money and link
 * each have their own explanation. requiredField speaks about a single field, while fillRequired
 * addresses the required fields together.
 */
import type {customFields as english} from '../en/customFields';

/**
 * Keep the key segment customeFieldsForm exactly as written, since the English type demands the
 * same spelling. %{value} in maxLengthLimit stands for the permitted length: 255 gives "Ne doit
 * pas contenir plus de 255 caractère(s)", where the bracketed s lets one string serve singular and
 * plural. errorTypeNumeric accepts a decimal part in its wording, so 3,5 fits it but not
 * errorTypeNumericInt.
 */
export const customFields: typeof english = {
  'customFields.additionalInfoScreen.edit': 'Modifier',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'Aucun champ personnalisé dans la liste',
  'customFields.customeFieldsForm.select.emptyType': 'Sélectionner...',
  'customFields.customeFieldsForm.select.noData': 'Aucun trouvé',
  'customFields.customeFieldsForm.notSupported': 'Non disponible sur mobile. Remplissez-le dans la version web.',
  'customFields.customeFieldsForm.editGroup': 'Modifier le groupe',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Tapez ici...',
  'customFields.customeFieldsForm.validation.requiredField': 'Ce champ est obligatoire',
  'customFields.customeFieldsForm.validation.fillRequired': 'Veuillez remplir les champs obligatoires',
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'Ne doit pas contenir plus de %{value} caractère(s)',
  'customFields.customeFieldsForm.validation.errorTypeNumeric': 'Ce champ doit être un nombre (avec ou sans virgule)',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt': 'Ce champ doit être un entier (nombre entier)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    "Le texte de l'argent doit être au format approprié (point décimal/virgule/espace)",
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Veuillez entrer une URL valide',
  'customFields.customeFieldsForm.error.errorSaving':
    "Erreur lors de l'enregistrement des données des champs personnalisés. Veuillez réessayer.",
};
