/*
 * Provides the French texts for signing in: server address and credentials, QR code scanning,
 * second-factor login, registration, the guided tooltips and the explanations of failed
 * connections. Every entry is a plain string, and values known only at runtime are marked by
 * {{...}} tokens such as {{crmName}} and {{appName}}. Some sentences are split over several keys
 * so that a separate piece, such as a link, can stand in the middle. The setupErrors keys form one
 * group per cause, each with text, a recommendation and a button label; only the missing CRM and
 * permission cases add a caption.
 */
import type {auth as english} from '../en/auth';

/**
 * Partial lets keys be left out without a compile error, though unknown keys are still rejected.
 * Spaces at the edges of fragments matter: personalData.info ends with one and info_end starts
 * with one, so the link text between them does not stick to its neighbours;
 * notInstalledWpPlugin.text and text2 work alike. personalData.info quotes the label in
 * buttonTitle, "Connecter", so change them together. {{usernameLength}} serves both the minimum
 * and maximum messages. In passwordNotEnoughSymbols the doubled backslash displays as one. Several
 * strings end in \n while tooltip.first.title does not, so copying between them changes the
 * layout.
 */
export const auth: Partial<typeof english> = {
  'auth.fieldLabels.login': 'Nom d’utilisateur',
  'auth.fieldLabels.password': 'Mot de passe',
  'auth.fieldLabels.domain': "Entrez l'URL du site {{crmName}}\n",
  'auth.fieldLabels.domainOnFull': 'URL du site {{crmName}}\n',
  'auth.fieldLabels.connect': 'Connecter',
  'auth.fieldLabels.back': 'En arrière',
  'auth.buttonTitle': 'Connecter',
  'auth.demoText': 'Entrez les identifiants de connexion à votre serveur {{crmName}}\n',
  'auth.demoButton': 'Site de démonstration.',
  'auth.qrDemoText':
    "Afin de commencer à utiliser l'application {{appName}}, veuillez entrer l'URL de votre site {{crmName}} ou scanner le code QR dans le coin inférieur droit du site {{crmName}}.\n",
  'auth.qrDemoText2': 'Essayer un ',
  'auth.error.network': 'Erreur de réseau',
  'auth.error.networkForCustomApp': 'Impossible de se connecter au serveur. Vérifiez la connexion internet',
  'auth.error.enterDomain': "Entrez l'URL du site {{crmName}}\n",
  'auth.error.notValidDomain': "L'URL du site {{crmName}} n'est pas valide\n",
  'auth.error.extensionProblem': 'Veuillez installer l’extension Fernhop dans votre instance {{crmName}}\n',
  'auth.secondaryAuth.title': 'Authentification secondaire',
  'auth.secondaryAuth.fieldLabels.login': 'Code à 4 chiffres de SMS',
  'auth.secondaryAuth.fieldLabels.phone': 'Veuillez entrer votre numéro de téléphone',
  'auth.secondaryAuth.buttonTitle': 'Nom d’utilisateur',
  'auth.extension.screenTitle': 'Impossible de se connecter',
  'auth.extension.title': "Désolé, mais nous n'avons pas pu nous connecter à votre serveur {{crmName}}.",
  'auth.extension.text':
    "Cela se produit généralement quand :\na) FernhopAPI n'est pas installé correctement sur votre serveur {{crmName}}, ou\nb) vous avez fourni la mauvaise URL pour votre serveur {{crmName}}\n\nVeuillez visiter la page d'accueil de {{appName}} pour en savoir plus.",
  'auth.personalData.info': 'En appuyant sur le bouton Connecter, vous acceptez la ',
  'auth.personalData.infoForCustomApp': 'En appuyant sur le bouton de connexion, vous acceptez la ',
  'auth.personalData.link': 'Les conditions générales d’utilisation',
  'auth.personalData.info_end': " . S'il vous plaît les lire attentivement.",
  'auth.qrCode.bottomMessage.askingPermission': "Autoriser l'accès à l'appareil photo pour scanner le code QR",
  'auth.qrCode.bottomMessage.noPermission':
    'Veuillez autoriser {{appName}} à accéder à votre caméra.\nVous pouvez accorder cette autorisation dans Paramètres',
  'auth.qrCode.bottomMessage.general': 'Placez le code QR au milieu du cadre.\nLe QR sera scanné automatiquement',
  'auth.qrCode.bottomMessage.sending': "Code d'envoi...",
  'auth.qrCode.bottomMessage.reporting': '',
  'auth.qrCode.errors.invalid_qr_code': 'Code QR invalide.',
  'auth.registration.title': 'Inscription',
  'auth.registration.buttonTitle': "S'inscrire",
  'auth.registration.error.usernameExists': "Ce nom d'utilisateur est déjà utilisé",
  'auth.registration.error.usernameMinLength': "La longueur minimale du nom d'utilisateur est {{usernameLength}}",
  'auth.registration.error.usernameMaxLength': "La longueur maximale du nom d'utilisateur est de {{usernameLength}}",
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'Le mot de passe doit comporter au moins {{minPasswordUpperCase}} caractères en majuscule',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'Le mot de passe doit comporter au moins {{minPasswordLowerCase}} caractères en minuscule',
  'auth.registration.error.passwordNotEnoughSymbols':
    'Le mot de passe ne contient pas assez de symboles (comme ces @!,./\\)',
  'auth.registration.error.passwordMinLength': 'La longueur minimale du mot de passe est {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'La longueur maximale du mot de passe est de {{passwordLength}}',
  'auth.registration.error.emailExists': 'Cette adresse e-mail {{email}} est déjà utilisée',
  'auth.registration.error.required': 'Ce champ est obligatoire',
  'auth.registration.fields.username': "Nom d'utilisateur",
  'auth.registration.fields.password': 'Mot de passe',
  'auth.registration.fields.firstName': 'Prénom',
  'auth.registration.fields.lastName': 'Nom de famille',
  'auth.registration.fields.email': 'Email',
  'auth.registration.fields.loginBack': 'Nom d’utilisateur',
  'auth.registration.successRegistration.permissionDeniedInfo':
    "Désolé, vous n'avez pas les droits nécessaires pour consulter ce contenu",
  'auth.tooltip.first.title': "Entrez l'URL du site {{crmName}}",
  'auth.tooltip.first.subtitle':
    "Veuillez entrer l'URL du site {{crmName}} comme vous pouvez le voir dans votre navigateur web afin que l'application {{appName}} puisse se connecter au serveur",
  'auth.tooltip.second.title': 'Scannez le code QR',
  'auth.tooltip.second.subtitle':
    'Vous pouvez automatiser le processus de connexion en scannant le code QR dans le coin inférieur droit du site {{crmName}}\n',
  'auth.tooltip.last.subtitle':
    "Vous pouvez également vous connecter à notre serveur démo et tester l'application {{appName}}",
  'auth.tooltip.start': 'Début',
  'auth.fullFormTitle': 'Vous êtes connecté à',
  'auth.connectionErrors.wrongSite':
    "Impossible de se connecter au serveur. Vérifiez l'URL du site {{crmName}} ou la connexion internet",
  'auth.setupErrors.screenTitle': 'Impossible de se connecter',
  'auth.setupErrors.wrongFolderName.text':
    'Cela se produit généralement lorsque l’extension FernhopAPI n’est pas installée correctement sur votre serveur {{crmName}}. Vérifiez si l’extension FernhopAPI a un nom de dossier correct.',
  'auth.setupErrors.wrongFolderName.recommendation': 'Veuillez visiter la page FAQ de Fernhop pour en savoir plus.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Visiter le site Fernhop',
  'auth.setupErrors.notInstalledExt.text':
    "Cela se produit généralement lorsque:\na) L'extension FernhopAPI n'est pas installée sur votre serveur {{crmName}}\nb) L'extension FernhopAPI n'est pas activée sur votre serveur {{crmName}}",
  'auth.setupErrors.notInstalledExt.recommendation': 'Veuillez visiter la page FAQ de Fernhop pour en savoir plus.',
  'auth.setupErrors.notInstalledExt.buttonText': 'Visiter le site Fernhop',
  'auth.setupErrors.notInstalledCrm.caption':
    "Désolé. Nous n'avons pas pu nous connecter à votre serveur, {{crmName}} est introuvable.",
  'auth.setupErrors.notInstalledCrm.text':
    "Cela se produit généralement quand :\na) {{crmName}} n'est pas installé correctement sur votre CMS\nb) Vous avez fourni la mauvaise URL pour votre serveur {{crmName}}",
  'auth.setupErrors.notInstalledCrm.recommendation': 'Veuillez visiter la page FAQ de Fernhop pour en savoir plus.',
  'auth.setupErrors.notInstalledCrm.buttonText': 'Visiter le site Fernhop',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    "Cela se produit généralement lorsque :\na) {{crmName}} n'est pas installé correctement ou n'est pas installé sur votre CMS\nb) FernhopAPI extension n'est pas installée ou n'est pas activée sur votre serveur {{crmName}}\nc) le serveur Web est configuré incorrectement \nd) Vous avez fourni la mauvaise URL pour votre serveur {{crmName}}",
  'auth.setupErrors.notInstalledExtOrCrm.recommendation':
    'Veuillez visiter la page FAQ de Fernhop pour en savoir plus.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Visiter le site Fernhop',
  'auth.setupErrors.notInstalledWpPlugin.text':
    "Cela se produit généralement si vous utilisez WordPress CMS et que vous n'avez pas installé le ",
  'auth.setupErrors.notInstalledWpPlugin.text2': ' plugin',
  'auth.setupErrors.notInstalledWpPlugin.recommendation':
    'Veuillez visiter la page FAQ de Fernhop pour en savoir plus.',
  'auth.setupErrors.notInstalledWpPlugin.buttonText': 'Visiter le site Fernhop',
  'auth.setupErrors.permissionsError.caption': "Désolé. Vous n'avez pas accès à l'utilisation de {{appName}}.",
  'auth.setupErrors.permissionsError.text':
    'Veuillez demander à l’administrateur de {{crmName}} de résoudre ce problème.',
  'auth.setupErrors.permissionsError.recommendation': 'Veuillez visiter la page FAQ de Fernhop pour en savoir plus.',
  'auth.setupErrors.permissionsError.buttonText': 'Visiter le site Fernhop',
};
