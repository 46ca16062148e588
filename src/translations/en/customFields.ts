export const customFields = {
  'customFields.additionalInfoScreen.edit': 'Edit',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'No custom fields in the list',
  'customFields.customeFieldsForm.select.emptyType': 'Select...',
  'customFields.customeFieldsForm.select.noData': 'None found',
  'customFields.customeFieldsForm.notSupported': 'Not supported on mobile. Fill it on the web version.',
  'customFields.customeFieldsForm.editGroup': 'Edit group',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Type here...',
  'customFields.customeFieldsForm.validation.requiredField': 'This field is required',
  'customFields.customeFieldsForm.validation.fillRequired': 'Please fill in the required fields',
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'Please enter no more than %{value} character(s)',
  'customFields.customeFieldsForm.validation.errorTypeNumeric':
    'This field must be a number (with or without decimal point)',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt': 'This field must be an integer (whole number)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    'Monetary value must be in proper format. (decimal point/comma/space is allowed)',
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Please enter a valid URL',
  'customFields.customeFieldsForm.error.errorSaving': 'Error saving custom fields data. Please try again.',
};
