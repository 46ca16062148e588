import type {auth as english} from '../en/auth';

export const auth: Partial<typeof english> = {
  'auth.fieldLabels.login': 'Loginnaam',
  'auth.fieldLabels.password': 'Wachtwoord',
  'auth.fieldLabels.domain': 'URL van de {{crmName}} site',
  'auth.fieldLabels.domainOnFull': '{{crmName}} site URL\n',
  'auth.fieldLabels.connect': 'Verbinden',
  'auth.fieldLabels.back': 'Terug',
  'auth.buttonTitle': 'Verbinden',
  'auth.demoText': 'Voer je logingegevens voor de {{crmName}} server in',
  'auth.demoButton': 'Demo site.',
  'auth.qrDemoText':
    'Om te beginnen met het gebruik van de {{appName}} app, voer de URL in naar uw {{crmName}} site of scan de QR-code in de rechterbenedenhoek van uw {{crmName}} website.',
  'auth.qrDemoText2': 'U kunt ook proberen ',
  'auth.error.network': 'Kan geen verbinding met server maken. Check webadres Quillery server en internetverbinding',
  'auth.error.networkForCustomApp':
    'Kan geen verbinding met server maken. Check webadres Quillery server en internetverbinding',
  'auth.error.enterDomain': 'URL van de {{crmName}} site',
  'auth.error.notValidDomain': '{{crmName}} site URL is niet geldig',
  'auth.error.extensionProblem': 'Installeer de Fernhop extensie op de {{crmName}} server',
  'auth.secondaryAuth.title': 'Extra authenticatie',
  'auth.secondaryAuth.fieldLabels.login': '4-cijferige sms code',
  'auth.secondaryAuth.fieldLabels.phone': 'Voer je telefoonnummer in',
  'auth.secondaryAuth.buttonTitle': 'Loginnaam',
  'auth.extension.screenTitle': 'Kan geen verbinding maken',
  'auth.extension.title': 'Sorry, maar we konden geen verbinding maken met uw {{crmName}} server.',
  'auth.extension.text':
    'Het gebeurt meestal wanneer:\na) FernhopAPI extensie is niet goed geïnstalleerd op uw {{crmName}}-server of\nb) u gaf de verkeerde URL voor uw {{crmName}} server\n\nBezoek {{appName}} homepage voor meer informatie.',
  'auth.extension.buttonTitle': 'Fernhop info',
  'auth.personalData.info': 'Door op de knop Verbinden te tikken, gaat u akkoord met de ',
  'auth.personalData.infoForCustomApp': 'Door op de inlogknop te drukken, ga je akkoord met de ',
  'auth.personalData.link': 'Gebruiksvoorwaarden',
  'auth.personalData.info_end': ' . Lees ze zorgvuldig door.',
  'auth.qrCode.bottomMessage.askingPermission':
    'Om de QR code te scannen geef deze app toestemming om de camera te gebruiken',
  'auth.qrCode.bottomMessage.noPermission':
    'Geef {{appName}} toegang tot je camera.\nJe kunt deze toestemming verlenen in de Instellingen',
  'auth.qrCode.bottomMessage.general':
    'Plaats QR-code in het midden van het frame.\nQR-code zal automatisch worden gescand',
  'auth.qrCode.bottomMessage.sending': 'Code aan het versturen...',
  'auth.qrCode.bottomMessage.reporting': '',
  'auth.qrCode.errors.invalid_qr_code': 'Ongeldige QR code.',
  'auth.registration.title': 'Registratie',
  'auth.registration.buttonTitle': 'Registreren',
  'auth.registration.error.usernameExists': 'De naam {{username}} is al in gebruik',
  'auth.registration.error.usernameMinLength': 'Minimale lengte gebruikersnaam is {{usernameLength}}',
  'auth.registration.error.usernameMaxLength': 'Maximale lengte gebruikersnaam is {{usernameLength}}',
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'Wachtwoord moet ten minste {{minPasswordUpperCase}} tekens hebben in hoofdletters',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'Wachtwoord moet ten minste {{minPasswordLowerCase}} tekens hebben in kleine letters',
  'auth.registration.error.passwordNotEnoughSymbols': 'Wachtwoord bevat niet genoeg symbolen (zoals deze @!,./\\)',
  'auth.registration.error.passwordMinLength': 'Minimale lengte van het wachtwoord is {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'Maximale wachtwoordlengte is {{passwordLength}}',
  'auth.registration.error.emailExists': 'Dit e-mailadres {{email}} is al in gebruik',
  'auth.registration.error.required': 'Dit veld is verplicht',
  'auth.registration.fields.username': 'Gebruikersnaam',
  'auth.registration.fields.password': 'Wachtwoord',
  'auth.registration.fields.firstName': 'Voornaam',
  'auth.registration.fields.lastName': 'Achternaam',
  'auth.registration.fields.email': 'E-mail',
  'auth.registration.fields.loginBack': 'Loginnaam',
  'auth.registration.successRegistration.permissionDeniedInfo':
    'Sorry, maar u heeft toestemming nodig om deze inhoud te bekijken',
  'auth.tooltip.first.title': 'URL van de {{crmName}} site',
  'auth.tooltip.first.subtitle':
    'Voer de URL van de {{crmName}} site in zoals u het kunt zien in uw webbrowser, zodat {{appName}} app verbinding kan maken met de server',
  'auth.tooltip.second.title': 'QR-code scannen',
  'auth.tooltip.second.subtitle':
    'U kunt het verbindingsproces automatiseren door de QR-code in de rechter benedenhoek van de {{crmName}}-site te scannen',
  'auth.tooltip.last.title': 'Demo Server',
  'auth.tooltip.last.subtitle':
    'Als alternatief kunt u verbinding maken met onze Demo Server en de {{appName}} app testen',
  'auth.tooltip.start': 'Start',
  'auth.fullFormTitle': 'U bent verbonden met',
  'auth.connectionErrors.wrongSite':
    'Kan geen verbinding maken met de server. Controleer de URL van de {{crmName}} site of de internetverbinding',
  'auth.setupErrors.screenTitle': 'Kan geen verbinding maken',
  'auth.setupErrors.wrongFolderName.text':
    'Het gebeurt meestal wanneer FernhopAPI extensie niet goed is geïnstalleerd op uw {{crmName}} server. Controleer of FernhopAPI extensie een correcte mapnaam heeft.',
  'auth.setupErrors.wrongFolderName.recommendation': 'Bezoek de Fernhop FAQ pagina voor meer informatie.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Bezoek Fernhop site',
  'auth.setupErrors.notInstalledExt.text':
    'Het gebeurt meestal wanneer:\na) FernhopAPI extensie is niet geïnstalleerd op uw {{crmName}} server\nb) FernhopAPI extensie is niet geactiveerd op uw {{crmName}} server',
  'auth.setupErrors.notInstalledExt.recommendation': 'Bezoek de Fernhop FAQ pagina voor meer informatie.',
  'auth.setupErrors.notInstalledExt.buttonText': 'Bezoek Fernhop site',
  'auth.setupErrors.notInstalledCrm.caption':
    'Sorry. We konden geen verbinding maken met uw server, {{crmName}} is niet gevonden.',
  'auth.setupErrors.notInstalledCrm.text':
    'Het gebeurt meestal wanneer:\na) {{crmName}} is niet correct geïnstalleerd op uw CMS\nb) U gaf de verkeerde URL voor uw {{crmName}} server',
  'auth.setupErrors.notInstalledCrm.recommendation': 'Bezoek de Fernhop FAQ pagina voor meer informatie.',
  'auth.setupErrors.notInstalledCrm.buttonText': 'Bezoek Fernhop site',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    'Het gebeurt meestal wanneer:\na) {{crmName}} is niet correct geïnstalleerd of is niet geïnstalleerd op uw CMS\nb) FernhopAPI extensie is niet geïnstalleerd of is niet geactiveerd op uw {{crmName}} server\nc) Web server is onjuist geconfigureerd \nd) U gaf de verkeerde URL voor uw {{crmName}} server',
  'auth.setupErrors.notInstalledExtOrCrm.recommendation': 'Bezoek de Fernhop FAQ pagina voor meer informatie.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Bezoek Fernhop site',
  'auth.setupErrors.notInstalledWpPlugin.text':
    'Het gebeurt meestal als u WordPress CMS gebruikt en het niet geïnstalleerd heeft ',
  'auth.setupErrors.notInstalledWpPlugin.text2': ' plugin',
  'auth.setupErrors.notInstalledWpPlugin.recommendation': 'Bezoek de Fernhop FAQ pagina voor meer informatie.',
  'auth.setupErrors.notInstalledWpPlugin.buttonText': 'Bezoek Fernhop site',
  'auth.setupErrors.permissionsError.caption': 'Sorry. Je hebt geen toegang tot {{appName}}.',
  'auth.setupErrors.permissionsError.text': 'Vraag de {{crmName}}-beheerder om dit probleem op te lossen.',
  'auth.setupErrors.permissionsError.recommendation': 'Bezoek de Fernhop FAQ pagina voor meer informatie.',
  'auth.setupErrors.permissionsError.buttonText': 'Bezoek Fernhop site',
};
