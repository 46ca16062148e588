import type {customFields as english} from '../en/customFields';

export const customFields: typeof english = {
  'customFields.additionalInfoScreen.edit': 'Editar',
  'customFields.additionalInfoScreen.emptyScreenTitle': 'No hay campos personalizados en la lista',
  'customFields.customeFieldsForm.select.emptyType': 'Seleccionar...',
  'customFields.customeFieldsForm.select.noData': 'Ninguno encontrado',
  'customFields.customeFieldsForm.notSupported': 'No disponible en el móvil. Rellénelo en la versión web.',
  'customFields.customeFieldsForm.editGroup': 'Editar grupo',
  'customFields.customeFieldsForm.enterTextPlaceholder': 'Introduzca el texto...',
  'customFields.customeFieldsForm.validation.requiredField': 'Este campo es obligatorio',
  'customFields.customeFieldsForm.validation.fillRequired': 'Por favor, rellene los campos obligatorios',
  'customFields.customeFieldsForm.validation.maxLengthLimit': 'No debe ser más de %{value} carácter(es)',
  'customFields.customeFieldsForm.validation.errorTypeNumeric':
    'Este campo debe ser un número (con o sin punto decimal)',
  'customFields.customeFieldsForm.validation.errorTypeNumericInt':
    'Este campo debe ser un número entero (número entero)',
  'customFields.customeFieldsForm.validation.errorTypeMoney':
    'El texto del dinero debe estar en el formato de dinero apropiado. (se permite el punto decimal/coma/espacio)',
  'customFields.customeFieldsForm.validation.errorTypeLink': 'Por favor, introduzca una URL válida',
  'customFields.customeFieldsForm.error.errorSaving':
    'Error al guardar datos de campos personalizados. Por favor, inténtelo de nuevo.',
};
