import type {auth as english} from '../en/auth';

export const auth: typeof english = {
  'auth.fieldLabels.login': 'Iniciar sesión',
  'auth.fieldLabels.password': 'Contraseña',
  'auth.fieldLabels.domain': 'Introduzca la URL del sitio {{crmName}}',
  'auth.fieldLabels.domainOnFull': 'URL del sitio {{crmName}}',
  'auth.fieldLabels.connect': 'Conectar',
  'auth.fieldLabels.back': 'Atrás',
  'auth.buttonTitle': 'Conectar',
  'auth.labelBeforeCreateAccount': '¿Aún no tienes una cuenta?',
  'auth.buttonTitleCreateAccount': 'Crear cuenta',
  'auth.demoText': 'Introduzca las credenciales de inicio de sesión en su servidor {{crmName}}',
  'auth.demoText2': 'Probar una demo',
  'auth.demoButton': 'Sitio de demostracion.',
  'auth.qrDemoText':
    'Para empezar a usar la aplicación {{appName}} , introduzca la URL en su sitio {{crmName}} o escanee el código QR en la esquina inferior derecha de su sitio web {{crmName}}.',
  'auth.qrDemoText2': 'Prueba un ',
  'auth.error.wrongEmail': 'El Inicio de sesión es incorrecto',
  'auth.error.wrongPassword': 'La Contraseña es incorrecta',
  'auth.error.wrongEmailPassword': 'El Inicio de sesión o la Contraseña son incorrectos',
  'auth.error.network': 'No se puede conectar al servidor. Consulte la URL del sitio web o la conexión a internet',
  'auth.error.networkForCustomApp': 'No se puede conectar al servidor. Comprobar conexión a internet',
  'auth.error.unknown': 'Error desconocido',
  'auth.error.enterLogin': 'Introduzca el Inicio de sesión',
  'auth.error.enterPassword': 'Introduzca la Contraseña',
  'auth.error.enterDomain': 'Introduzca la URL del sitio {{crmName}}',
  'auth.error.enterCode': 'Introduzca el código del SMS',
  'auth.error.notValidDomain': 'La URL del sitio {{crmName}} no es válida',
  'auth.error.extensionProblem': 'Instale la extensión de Fernhop en su {{crmName}}',
  'auth.error.minExtensionVersion':
    'La extensión es demasiado antigua. Póngase en contacto con el administrador para actualizar la extensión de la API de Fernhop a la última versión',
  'auth.error.secondAuth': 'Se necesita una segunda autenticación',
  'auth.error.wrongCode': 'El código es incorrecto',
  'auth.error.expiredCode': 'El código SMS ha caducado',
  'auth.error.wrongNumber': 'El perfil de usuario está vinculado a otro número de teléfono',
  'auth.error.enterPhone': 'Introduzca su número de teléfono',
  'auth.error.userIsBlocked': 'El usuario está bloqueado',
  'auth.error.appIsBlocked': 'La aplicación está bloqueada para este usuario',
  'auth.secondaryAuth.title': 'Autenticación secundaria',
  'auth.secondaryAuth.fieldLabels.login': 'Código de 4 dígitos de SMS',
  'auth.secondaryAuth.fieldLabels.phone': 'Por favor, introduce tu número de teléfono',
  'auth.secondaryAuth.buttonTitle': 'Iniciar Sesión',
  'auth.secondaryAuth.subtitle': '¿No ha recibido el código?',
  'auth.secondaryAuth.getCode': 'Enviar de nuevo.',
  'auth.extension.screenTitle': 'No puede conectarse',
  'auth.extension.title': 'Lo sentimos, pero no hemos podido conectar con su servidor {{crmName}}.',
  'auth.extension.text':
    'Generalmente ocurre cuando:\na) La extensión FernhopAPI no está instalada correctamente en su servidor {{crmName}}, o\nb) proporcionó la URL incorrecta para su servidor {{crmName}}\n\nPor favor, visite la página principal de Fernhop para obtener más información.',
  'auth.extension.buttonTitle': 'Más información',
  'auth.personalData.info': 'Pulsando el botón Conectar, estás de acuerdo con el ',
  'auth.personalData.infoForCustomApp': 'Pulsando el botón Iniciar sesión, usted está de acuerdo con el ',
  'auth.personalData.link': 'Condiciones de Uso',
  'auth.personalData.info_end': ' . Por favor léalos cuidadosamente.',
  'auth.forgotPassword': '¿Olvidaste tu contraseña?',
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
  'auth.registration.error.usernameNotEnoughCharacters': 'El nombre de usuario es demasiado corto',
  'auth.registration.error.usernameMatchCharacters':
    'El nombre de usuario solo puede contener los caracteres permitidos',
  'auth.registration.error.usernameExists': 'Este nombre de usuario ya está en uso',
  'auth.registration.error.usernameNotValid': 'El nombre de usuario no es válido',
  'auth.registration.error.usernameMinLength': 'La longitud mínima del nombre de usuario es {{usernameLength}}',
  'auth.registration.error.usernameMaxLength': 'La longitud máxima del nombre de usuario es {{usernameLength}}',
  'auth.registration.error.passwordNotEnoughCharacters': 'La contraseña es demasiado corta',
  'auth.registration.error.passwordMatchCharacters': 'La contraseña solo puede contener los caracteres permitidos',
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'La contraseña debe tener al menos {{minPasswordUpperCase}} caracteres en mayúsculas',
  'auth.registration.error.passwordFewUpper': 'La contraseña tiene muy pocas letras mayúsculas',
  'auth.registration.error.passwordNotEnoughIntegers': 'La contraseña no contiene suficientes números',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'La contraseña debe tener al menos {{minPasswordLowerCase}} caracteres en minúsculas',
  'auth.registration.error.passwordFewLower': 'La contraseña tiene muy pocas letras minúsculas',
  'auth.registration.error.passwordNotEnoughSymbols':
    'La contraseña no contiene suficientes símbolos (como estos @!,./\\)',
  'auth.registration.error.passwordTooMuchCharacters': 'La contraseña es demasiado larga',
  'auth.registration.error.passwordMinLength': 'La longitud mínima de la contraseña es {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'La longitud máxima de la contraseña es {{passwordLength}}',
  'auth.registration.error.passwordMatch': 'Las contraseñas no coinciden',
  'auth.registration.error.emailExists': 'Esta dirección de correo electrónico {{email}} ya está en uso',
  'auth.registration.error.emailNotValid': 'Esta dirección de correo electrónico no es válida',
  'auth.registration.error.unknownEmailError': 'Error, correo electrónico desconocido',
  'auth.registration.error.noPermission': 'Lo sentimos, pero necesitas permiso para registrarte',
  'auth.registration.error.contactError': 'Error al crear el contacto en el servidor. Inténtalo más tarde',
  'auth.registration.error.required': 'Este campo es obligatorio',
  'auth.registration.error.firstNameNotValid': 'El nombre no es válido',
  'auth.registration.error.lastNameNotValid': 'El apellido no es válido',
  'auth.registration.fields.username': 'Usuario',
  'auth.registration.fields.password': 'Contraseña',
  'auth.registration.fields.passwordConfirmation': 'Confirmar contraseña',
  'auth.registration.fields.firstName': 'Primer Nombre',
  'auth.registration.fields.lastName': 'Apellido',
  'auth.registration.fields.email': 'Correo electrónico',
  'auth.registration.fields.haveAccText': '¿Ya tienes una cuenta?',
  'auth.registration.fields.loginBack': 'Iniciar sesión',
  'auth.registration.successRegistration.buttonTitle': 'Ir al perfil',
  'auth.registration.successRegistration.successTitle': 'Registro completado',
  'auth.registration.successRegistration.emailAdminTitle': 'Verificación del correo electrónico',
  'auth.registration.successRegistration.emailAdminInfo':
    'Su registro se ha completado. Por favor, revise su correo electrónico para verificar su cuenta.\nEl administrador revisará su cuenta y confirmará la solicitud de registro.',
  'auth.registration.successRegistration.goBack': 'Volver',
  'auth.registration.successRegistration.adminTitle': 'Solicitud al administrador',
  'auth.registration.successRegistration.adminInfo':
    'El administrador revisará su cuenta y confirmará la solicitud de registro.',
  'auth.registration.successRegistration.emailTitle': 'Verificación del correo electrónico',
  'auth.registration.successRegistration.emailInfo':
    'Por favor, revisa tu correo electrónico para verificar tu cuenta.',
  'auth.registration.successRegistration.permissionDeniedTitle': 'Permiso denegado',
  'auth.registration.successRegistration.permissionDeniedInfo':
    'Lo sentimos, pero necesitas permiso para ver este contenido',
  'auth.tooltip.first.title': 'Introduzca la URL del sitio {{crmName}}',
  'auth.tooltip.first.subtitle':
    'Por favor ingrese la URL del sitio {{crmName}} tal y como puede ver en su navegador web para que la aplicación {{appName}} pueda conectarse al servidor',
  'auth.tooltip.second.title': 'Escanear código QR',
  'auth.tooltip.second.subtitle':
    'Puede automatizar el proceso de conexión escaneando el código QR en la esquina inferior derecha del sitio {{crmName}}\n',
  'auth.tooltip.last.title': 'Servidor demo',
  'auth.tooltip.last.subtitle':
    'Alternativamente, puede conectarse a nuestro servidor Demo y probar la aplicación {{appName}}',
  'auth.tooltip.skip': 'Omitir',
  'auth.tooltip.start': 'Empezar',
  'auth.fullFormTitle': 'Estás conectado a',
  'auth.connectionErrors.wrongSite':
    'No se puede conectar al servidor. Compruebe la URL del sitio {{crmName}} o la conexión a Internet',
  'auth.setupErrors.screenTitle': 'No puede conectarse',
  'auth.setupErrors.wrongFolderName.caption':
    'Lo sentimos. No se ha podido conectar a su servidor, la extensión FernhopAPI no está instalada correctamente.',
  'auth.setupErrors.wrongFolderName.text':
    'Normalmente ocurre cuando la extensión FernhopAPI no está instalada correctamente en su servidor {{crmName}}. Compruebe si la extensión FernhopAPI tiene un nombre de carpeta correcto.',
  'auth.setupErrors.wrongFolderName.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Visite el sitio de Fernhop',
  'auth.setupErrors.notInstalledExt.caption':
    'Lo sentimos. No se ha podido conectar a su servidor, no se ha encontrado la extensión FernhopAPI.',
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
  'auth.setupErrors.notInstalledExtOrCrm.caption':
    'Lo sentimos. No se ha podido conectar a su servidor, la respuesta del servidor es incorrecta.',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    'Generalmente ocurre cuando:\na) {{crmName}} no está instalado correctamente o no está instalado en su CMS\nb) La extensión FernhopAPI no está instalada o no está activada en su servidor {{crmName}}\nc) El servidor web está configurado incorrectamente \nd) Ha proporcionado la URL incorrecta para su servidor {{crmName}}',
  'auth.setupErrors.notInstalledExtOrCrm.recommendation':
    'Por favor visite la página de preguntas frecuentes de Fernhop para saber más.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Visite el sitio de Fernhop',
  'auth.setupErrors.notInstalledWpPlugin.caption':
    'Lo sentimos. No se ha podido conectar a su servidor, el complemento adicional de WP no está instalado.',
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
  'auth.alert.changeServerTitle': '¿Cambiar de servidor?',
  'auth.alert.changeServerMessage':
    'Esta acción te desconectará del servidor actual y se borrarán todos los datos públicos',
  'auth.alert.loginEndedTitle': 'Se ha cerrado su sesión',
  'auth.alert.loginEndedMessage': 'El sitio ha finalizado su sesión. Por favor, inicie sesión de nuevo.',
  'auth.alert.loginEndedUnsaved': 'Sus últimos cambios no se han guardado.',
};
