/*
 * Provides the Italian texts for connecting to a site, scanning a QR code, second-step
 * authentication, registration and connection troubleshooting. Unlike the other Italian tables
 * here, this one is typed as Partial, so the compiler accepts it even when an English key has no
 * Italian entry. A forgotten translation therefore goes unreported at compile time, while a key
 * unknown to the English table is still rejected. Tokens such as {{crmName}} and {{appName}} stand
 * for names filled in before display and must keep their spelling.
 */
import type {auth as english} from '../en/auth';

/**
 * Some sentences are split over several keys: info, link and info_end under personalData form one
 * sentence around the link text, so their edge spaces matter. The info text also quotes the
 * "Connetti" button label; rename both together. Each \n is a real line break that separates the
 * a), b) causes. In the symbols message, \\ produces one backslash, so the end reads "@!,./\)";
 * with a single one the backslash would vanish. Minimum and maximum username messages share
 * {{usernameLength}}: 3 gives "La lunghezza minima del nome utente è 3". The SMS label states a
 * four-digit code.
 */
export const auth: Partial<typeof english> = {
  'auth.fieldLabels.login': 'Accesso',
  'auth.fieldLabels.password': 'Password',
  'auth.fieldLabels.domain': "Inserisci l'URL del sito {{crmName}}",
  'auth.fieldLabels.domainOnFull': '{{crmName}} URL del sito\n',
  'auth.fieldLabels.connect': 'Connetti',
  'auth.fieldLabels.back': 'Dietro',
  'auth.buttonTitle': 'Connetti',
  'auth.demoText': 'Inserisci le credenziali di accesso al tuo server {{crmName}}',
  'auth.demoButton': 'Sito demo.',
  'auth.qrDemoText':
    "Per iniziare a utilizzare l'app {{appName}} inserisci l'URL del tuo sito {{crmName}} o scansiona il codice QR nell'angolo in basso a destra del tuo sito {{crmName}}.",
  'auth.qrDemoText2': 'Prova un ',
  'auth.error.network':
    "Impossibile connettersi al server. Controlla l'URL del sito Quillery o la connessione internet",
  'auth.error.networkForCustomApp': 'Impossibile connettersi al server. Controlla la connessione internet',
  'auth.error.enterDomain': "Inserisci l'URL del sito {{crmName}}",
  'auth.error.notValidDomain': '{{crmName}} URL del sito non è valido\n',
  'auth.error.extensionProblem': "Installa l'estensione Fernhop nel tuo {{crmName}}",
  'auth.error.secondAuth': 'Necessaria la seconda autenticazione',
  'auth.secondaryAuth.title': 'Necessaria la seconda autenticazione',
  'auth.secondaryAuth.fieldLabels.login': '4-cifre codice da sms',
  'auth.secondaryAuth.fieldLabels.phone': 'Inserisci il tuo numero di telefono',
  'auth.secondaryAuth.buttonTitle': 'Accesso',
  'auth.extension.screenTitle': 'Impossibile connetersi',
  'auth.extension.title': 'Siamo spiacenti, ma non siamo riusciti a connetterci al tuo server {{crmName}}.',
  'auth.extension.text':
    "Di solito accade quando:\na) L'estensione FernhopAPI non è installata correttamente sul tuo server {{crmName}}, o\nb) hai fornito l'URL errato per il tuo server {{crmName}}\n\nVisita la homepage di {{appName}} per saperne di più.",
  'auth.personalData.info': 'Toccando il pulsante Connetti, accetti il ',
  'auth.personalData.infoForCustomApp': 'Toccando il pulsante Login, accetti il ',
  'auth.personalData.link': 'Termini di utilizzo',
  'auth.personalData.info_end': ' . Per favore leggili attentamente.',
  'auth.qrCode.bottomMessage.askingPermission': "Consenti l'accesso alla fotocamera per la scansione del codice QR",
  'auth.qrCode.bottomMessage.noPermission':
    'Consenti a {{appName}} di accedere alla tua fotocamera.\nPuoi concedere questa autorizzazione in Impostazioni',
  'auth.qrCode.bottomMessage.general':
    'Posiziona il codice QR al centro del frame.\nQR verrà scansionato automaticamente',
  'auth.qrCode.bottomMessage.sending': 'Mandando il codice...',
  'auth.qrCode.bottomMessage.reporting': '',
  'auth.qrCode.errors.invalid_qr_code': 'Сodice QR invalido.',
  'auth.registration.title': 'Registrazione',
  'auth.registration.buttonTitle': 'Registra',
  'auth.registration.error.usernameExists': 'Il nome {{username}} è già in uso',
  'auth.registration.error.usernameMinLength': 'La lunghezza minima del nome utente è {{usernameLength}}',
  'auth.registration.error.usernameMaxLength': 'La lunghezza massima del nome utente è {{usernameLength}}',
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'La password deve avere almeno {{minPasswordUpperCase}} caratteri in maiuscolo',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'La password deve avere almeno {{minPasswordLowerCase}} caratteri in minuscolo',
  'auth.registration.error.passwordNotEnoughSymbols':
    'La password non contiene abbastanza simboli (come questi @!,./\\)',
  'auth.registration.error.passwordMinLength': 'La lunghezza minima della password è {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'La lunghezza massima della password è {{passwordLength}}',
  'auth.registration.error.emailExists': 'Questo indirizzo email {{email}} è già stato preso',
  'auth.registration.error.required': 'Questo campo è obbligatorio',
  'auth.registration.fields.username': 'Nome utente',
  'auth.registration.fields.password': 'Password',
  'auth.registration.fields.firstName': 'Nome',
  'auth.registration.fields.lastName': 'Cognome',
  'auth.registration.fields.email': 'Email',
  'auth.registration.fields.loginBack': 'Accesso',
  'auth.registration.successRegistration.permissionDeniedInfo':
    'Siamo spiacenti, ma è necessario il permesso per visualizzare questo contenuto',
  'auth.tooltip.first.title': "Inserisci l'URL del sito {{crmName}}",
  'auth.tooltip.first.subtitle':
    "Inserisci l'URL del sito {{crmName}} come puoi vederlo nel tuo browser web in modo che l'app {{appName}} possa connettersi al server",
  'auth.tooltip.second.title': 'Scan QR Code',
  'auth.tooltip.second.subtitle':
    "È possibile automatizzare il processo di connessione scansionando il codice QR nell'angolo in basso a destra del sito {{crmName}}",
  'auth.tooltip.last.subtitle':
    "In alternativa, puoi connetterti al nostro server Demo e testare l'applicazione {{appName}}",
  'auth.fullFormTitle': 'Sei connesso a',
  'auth.connectionErrors.wrongSite':
    "Impossibile connettersi al server. Controlla l'URL del sito {{crmName}} o la connessione internet",
  'auth.setupErrors.screenTitle': 'Impossibile connetersi',
  'auth.setupErrors.wrongFolderName.text':
    "Di solito accade quando l'estensione FernhopAPI non è installata correttamente sul tuo server Quillery. Verifica se l'estensione FernhopAPI ha un nome di cartella corretto.",
  'auth.setupErrors.wrongFolderName.recommendation': 'Visita la pagina FAQ di Fernhop per saperne di più.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Visita il sito Fernhop',
  'auth.setupErrors.notInstalledExt.text':
    "Di solito accade quando:\na) L'estensione FernhopAPI non è installata sul tuo server {{crmName}}\nb) L'estensione FernhopAPI non è attivata sul tuo server {{crmName}}",
  'auth.setupErrors.notInstalledExt.recommendation': 'Visita la pagina FAQ di Fernhop per saperne di più.',
  'auth.setupErrors.notInstalledExt.buttonText': 'Visita il sito Fernhop',
  'auth.setupErrors.notInstalledCrm.caption':
    'Siamo spiacenti. Non siamo riusciti a connetterci al tuo server, {{crmName}} non è stato trovato.',
  'auth.setupErrors.notInstalledCrm.text':
    "Di solito accade quando:\na) {{crmName}} non è installato correttamente sul CMS\nb) Hai fornito l'URL sbagliato per il tuo server {{crmName}}",
  'auth.setupErrors.notInstalledCrm.recommendation': 'Visita la pagina FAQ di Fernhop per saperne di più.',
  'auth.setupErrors.notInstalledCrm.buttonText': 'Visita il sito Fernhop',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    "Di solito accade quando:\na) {{crmName}} non è installato correttamente o non è installato sul CMS\nb) L'estensione FernhopAPI non è installata o non è attivata sul tuo server {{crmName}}\nc) Il server Web è configurato in modo errato \nd) Hai fornito l'URL errato per il tuo server {{crmName}}",
  'auth.setupErrors.notInstalledExtOrCrm.recommendation': 'Visita la pagina FAQ di Fernhop per saperne di più.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Visita il sito Fernhop',
  'auth.setupErrors.notInstalledWpPlugin.text':
    'Di solito accade se si utilizza WordPress CMS e non hanno installato il ',
  'auth.setupErrors.notInstalledWpPlugin.text2': ' plugin',
  'auth.setupErrors.notInstalledWpPlugin.recommendation': 'Visita la pagina FAQ di Fernhop per saperne di più.',
  'auth.setupErrors.notInstalledWpPlugin.buttonText': 'Visita il sito Fernhop',
  'auth.setupErrors.permissionsError.caption': 'Siamo spiacenti. Non hai accesso per usare {{appName}}.',
  'auth.setupErrors.permissionsError.text':
    "Per favore chiedi all'amministratore di {{crmName}} di risolvere questo problema.",
  'auth.setupErrors.permissionsError.recommendation': 'Visita la pagina FAQ di Fernhop per saperne di più.',
  'auth.setupErrors.permissionsError.buttonText': 'Visita il sito Fernhop',
};
