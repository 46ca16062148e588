import type {auth as english} from '../en/auth';

export const auth: Partial<typeof english> = {
  'auth.fieldLabels.login': 'Iniciar sesión',
  'auth.fieldLabels.password': 'Contraseña',
  'auth.fieldLabels.domain': 'Introduzca la URL del sitio {{crmName}}',
  'auth.fieldLabels.domainOnFull': 'URL del sitio {{crmName}}',
  'auth.fieldLabels.connect': 'Conectar',
  'auth.fieldLabels.back': 'Atrás',
  'auth.buttonTitle': 'Conectar',
  'auth.demoText': 'Introduzca las credenciales de inicio de sesión en su servidor {{crmName}}',
  'auth.demoButton': 'Sitio de demostracion.',
  'auth.qrDemoText':
    'Para empezar a usar la aplicación {{appName}} , introduzca la URL en su sitio {{crmName}} o escanee el código QR en la esquina inferior derecha de su sitio web {{crmName}}.',
  'auth.qrDemoText2': 'Prueba un ',
  'auth.error.wrongEmail': 'El Inicio de sesión es incorrecto',
  'auth.error.network': 'No se puede conectar al servidor. Consulte la URL del sitio web o la conexión a internet',
  'auth.error.networkForCustomApp': 'No se puede conectar al servidor. Comprobar conexión a internet',
  'auth.error.enterPassword': 'Introduzca la Contraseña',
  'auth.error.enterDomain': 'Introduzca la URL del sitio {{crmName}}',
  'auth.error.notValidDomain': 'La URL del sitio {{crmName}} no es válida',
  'auth.error.extensionProblem': 'Instale la extensión de Fernhop en su {{crmName}}',
  'auth.secondaryAuth.title': 'Autenticación secundaria',
  'auth.secondaryAuth.fieldLabels.login': 'Código de 4 dígitos de SMS',
  'auth.secondaryAuth.fieldLabels.phone': 'Por favor, introduce tu número de teléfono',
  'auth.secondaryAuth.buttonTitle': 'Iniciar Sesión',
  'auth.extension.screenTitle': 'No puede conectarse',
  'auth.extension.title': 'Lo sentimos, pero no hemos podido conectar con su servidor {{crmName}}.',
  'auth.extension.text':
    'Generalmente ocurre cuando:\na) La extensión FernhopAPI no está instalada correctamente en su servidor {{crmName}}, o\nb) proporcionó la URL incorrecta para su servidor {{crmName}}\n\nPor favor, visite la página principal de Fernhop para obtener más información.',
  'auth.personalData.info': 'Pulsando el botón Conectar, estás de acuerdo con el ',
  'auth.personalData.infoForCustomApp': 'Pulsando el botón Iniciar sesión, usted está de acuerdo con el ',
  'auth.personalData.link': 'Condiciones de Uso',
  'auth.personalData.info_end': ' . Por favor léalos cuidadosamente.',
  'auth.qrCode.bottomMessage.askingPermission': 'Permitir el acceso de la cámara para escanear el código QR',
  'auth.qrCode.bottomMessage.noPermission':
    'Permite a {{appName}} acceder a tu cámara.\nPuedes conceder este permiso en Ajustes',
  'auth.qrCode.bottomMessage.general':
    'Coloca el código QR en el centro del marco.\nEl QR se escaneará automáticamente',
  'auth.qrCode.bottomMessage.sending': 'Enviando el código...',
  'auth.qrCode.bottomMessage.reporting': '',
  'auth.qrCode.errors.invalid_qr_code': 'Código QR no válido.',
  'auth.registration.title': 'Registro',
  'auth.registration.buttonTitle': 'Registrarse',
  'auth.registration.error.usernameExists': 'Este nombre de usuario ya está en uso',
  'auth.registration.error.usernameMinLength': 'La longitud mínima del nombre de usuario es {{usernameLength}}',
  'auth.registration.error.usernameMaxLength': 'La longitud máxima del nombre de usuario es {{usernameLength}}',
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'La contraseña debe tener al menos {{minPasswordUpperCase}} caracteres en mayúsculas',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'La contraseña debe tener al menos {{minPasswordLowerCase}} caracteres en minúsculas',
  'auth.registration.error.passwordNotEnoughSymbols':
    'La contraseña no contiene suficientes símbolos (como estos @!,./\\)',
  'auth.registration.error.passwordMinLength': 'La longitud mínima de la contraseña es {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'La longitud máxima de la contraseña es {{passwordLength}}',
  'auth.registration.error.emailExists': 'Esta dirección de correo electrónico {{email}} ya está en uso',
  'auth.registration.error.unknownEmailError': 'Error, correo electrónico desconocido',
  'auth.registration.error.required': 'Este campo es obligatorio',
  'auth.registration.fields.username': 'Usuario',
  'auth.registration.fields.password': 'Contraseña',
  'auth.registration.fields.firstName': 'Primer Nombre',
  'auth.registration.fields.lastName': 'Apellido',
  'auth.registration.fields.email': 'Correo electrónico',
  'auth.registration.fields.loginBack': 'Iniciar sesión',
  'auth.registration.successRegistration.permissionDeniedInfo':
    'Lo sentimos, pero necesitas permiso para ver este contenido',
  'auth.tooltip.first.title': 'Introduzca la URL del sitio {{crmName}}',
  'auth.tooltip.first.subtitle':
    'Por favor ingrese la URL del sitio {{crmName}} tal y como puede ver en su navegador web para que la aplicación {{appName}} pueda conectarse al servidor',
  'auth.tooltip.second.title': 'Escanear código QR',
  'auth.tooltip.second.subtitle':
    'Puede automatizar el proceso de conexión escaneando el código QR en la esquina inferior derecha del sitio {{crmName}}\n',
  'auth.tooltip.last.subtitle':
    'Alternativamente, puede conectarse a nuestro servidor Demo y probar la aplicación {{appName}}',
  'auth.fullFormTitle': 'Estás conectado a',
  'auth.connectionErrors.wrongSite':
    'No se puede conectar al servidor. Compruebe la URL del sitio {{crmName}} o la conexión a Internet',
  'auth.setupErrors.screenTitle': 'No puede conectarse',
  'auth.setupErrors.wrongFolderName.text':
    'Normalmente ocurre cuando la extensión FernhopAPI no está instalada correctamente en su servidor {{crmName}}. Compruebe si la extensión FernhopAPI tiene un nombre de carpeta correcto.',
  'auth.setupErrors.wrongFolderName.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Visite el sitio de Fernhop',
  'auth.setupErrors.notInstalledExt.text':
    'Generalmente ocurre cuando:\na) La extensión FernhopAPI no está instalada en su servidor {{crmName}}\nb) La extensión FernhopAPI no está activada en su servidor {{crmName}}',
  'auth.setupErrors.notInstalledExt.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.notInstalledExt.buttonText': 'Visite el sitio de Fernhop',
  'auth.setupErrors.notInstalledCrm.caption':
    'Lo sentimos. No se ha podido conectar a su servidor, no se ha encontrado {{crmName}}.',
  'auth.setupErrors.notInstalledCrm.text':
    'Generalmente ocurre cuando:\na) {{crmName}} no está instalado correctamente en su CMS\nb) Proporcionó la URL incorrecta para su servidor {{crmName}}',
  'auth.setupErrors.notInstalledCrm.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.notInstalledCrm.buttonText': 'Visite el sitio de Fernhop',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    'Generalmente ocurre cuando:\na) {{crmName}} no está instalado correctamente o no está instalado en su CMS\nb) La extensión FernhopAPI no está instalada o no está activada en su servidor {{crmName}}\nc) El servidor web está configurado incorrectamente \nd) Ha proporcionado la URL incorrecta para su servidor {{crmName}}',
  'auth.setupErrors.notInstalledExtOrCrm.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Visite el sitio de Fernhop',
  'auth.setupErrors.notInstalledWpPlugin.text': 'Generalmente ocurre si usas WordPress CMS y no tienes instalado el ',
  'auth.setupErrors.notInstalledWpPlugin.text2': ' complemento',
  'auth.setupErrors.notInstalledWpPlugin.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.notInstalledWpPlugin.buttonText': 'Visite el sitio de Fernhop',
  'auth.setupErrors.permissionsError.caption': 'Lo sentimos. No tienes acceso para usar {{appName}}.',
  'auth.setupErrors.permissionsError.text':
    'Por favor, solicite al administrador de {{crmName}} que resuelva este problema.',
  'auth.setupErrors.permissionsError.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.permissionsError.buttonText': 'Visite el sitio de Fernhop',
};
