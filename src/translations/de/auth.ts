import type {auth as english} from '../en/auth';

export const auth: Partial<typeof english> = {
  'auth.fieldLabels.login': 'Einloggen',
  'auth.fieldLabels.password': 'Passwort',
  'auth.fieldLabels.domain': 'URL der {{crmName}} Seite eingeben\n',
  'auth.fieldLabels.domainOnFull': '{{crmName}} Site-URL',
  'auth.fieldLabels.connect': 'Verbinden',
  'auth.fieldLabels.back': 'Zurück',
  'auth.buttonTitle': 'Verbinden',
  'auth.demoText': 'Geben Sie die Anmeldedaten für Ihren {{crmName}}-Server ein\n',
  'auth.demoButton': 'Demo-Site.',
  'auth.qrDemoText':
    'Um mit der {{appName}} App zu beginnen, geben Sie bitte die URL Ihrer {{crmName}}-Seite ein oder scannen Sie den QR-Code in der unteren rechten Ecke Ihrer {{crmName}}-Website.\n',
  'auth.qrDemoText2': 'Du kannst auch versuchen ',
  'auth.error.network': 'Keine Verbindung zum Server möglich. Überprüfe die URL oder Internetverbindung',
  'auth.error.networkForCustomApp': 'Keine Verbindung zum Server möglich. Überprüfe die Internetverbindung',
  'auth.error.enterLogin': 'Login eingeben',
  'auth.error.enterPassword': 'Passwort eingeben',
  'auth.error.enterDomain': 'URL der {{crmName}} Seite eingeben\n',
  'auth.error.notValidDomain': 'Die URL der {{crmName}}-Seite ist ungültig\n',
  'auth.error.extensionProblem': 'Bitte die Erweiterung FernhopAPI im {{crmName}} installieren\n',
  'auth.secondaryAuth.title': 'Sekundäre Authentifizierung',
  'auth.secondaryAuth.fieldLabels.login': '4-stelliger Code aus SMS',
  'auth.secondaryAuth.fieldLabels.phone': 'Bitte geben Sie die Telefonnummer ein',
  'auth.secondaryAuth.buttonTitle': 'Einloggen',
  'auth.extension.screenTitle': 'Verbindung nicht möglich',
  'auth.extension.title': 'Entschuldigung, aber wir konnten keine Verbindung zu Ihrem {{crmName}} Server herstellen.',
  'auth.extension.text':
    'Dies kann passieren, wenn:\na) Die FernhopAPI-Erweiterung nicht ordnungsgemäß auf Ihrem {{crmName}}-Server installiert wurde oder\nb) Sie haben eine falsche URL für Ihren {{crmName}}-Server angegeben\n\nBitte besuchen Sie die Fernhop Homepage, um mehr zu erfahren.',
  'auth.personalData.info': 'Mit einem Klick auf den Verbinden-Button stimmen Sie den ',
  'auth.personalData.infoForCustomApp': 'Mit dem Klick auf den "Anmelde"-Bottin stimmen Sie den ',
  'auth.personalData.link': 'Nutzungsbedingungen',
  'auth.personalData.info_end': ' . Bitte lesen Sie diese sorgfältig durch.',
  'auth.qrCode.bottomMessage.askingPermission': 'Kamera-Zugriff zum Scannen des QR-Codes erlauben',
  'auth.qrCode.bottomMessage.noPermission':
    'Bitte erlauben Sie {{appName}} auf Ihre Kamera zuzugreifen.\nSie können diese Berechtigung in den Einstellungen erteilen',
  'auth.qrCode.bottomMessage.general': 'Zentrieren Sie den QR-Code in der Rahmenmitte.\nQR wird automatisch gescannt',
  'auth.qrCode.bottomMessage.sending': 'Code wird gesendet...',
  'auth.qrCode.bottomMessage.reporting': '',
  'auth.qrCode.errors.invalid_qr_code': 'Ungültiger QR-Code.',
  'auth.registration.title': 'Anmeldung',
  'auth.registration.buttonTitle': 'Anmelden',
  'auth.registration.error.usernameExists': 'Dieser Benutzername ist bereits vergeben',
  'auth.registration.error.usernameMinLength': 'Minimale Länge des Benutzernamens beträgt {{usernameLength}}',
  'auth.registration.error.usernameMaxLength': 'Maximale Länge des Benutzernamens beträgt {{usernameLength}}',
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'Das Passwort muss mindestens {{minPasswordUpperCase}} Zeichen in Großbuchstaben enthalten',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'Das Passwort muss mindestens {{minPasswordLowerCase}} Zeichen in Kleinbuchstaben enthalten',
  'auth.registration.error.passwordNotEnoughSymbols': 'Das Passwort hat nicht genügend Symbole (wie @!,./\\)',
  'auth.registration.error.passwordMinLength': 'Minimale Passwortlänge beträgt {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'Maximale Passwortlänge beträgt {{passwordLength}}',
  'auth.registration.error.emailExists': 'Die E-Mailadresse {{email}} ist bereits vergeben',
  'auth.registration.error.required': 'Dieses Feld ist erforderlich',
  'auth.registration.fields.username': 'Benutzername',
  'auth.registration.fields.password': 'Passwort',
  'auth.registration.fields.firstName': 'Vorname',
  'auth.registration.fields.lastName': 'Nachname',
  'auth.registration.fields.email': 'E-Mail',
  'auth.registration.fields.loginBack': 'Einloggen',
  'auth.registration.successRegistration.permissionDeniedInfo': 'Sie haben keinen Zugriff auf den Inhalt',
  'auth.tooltip.first.title': 'URL der {{crmName}}-Seite eingeben',
  'auth.tooltip.first.subtitle':
    'Bitte geben Sie die {{crmName}} Site-URL ein, wie Sie sie in Ihrem Webbrowser sehen können, damit sich die {{appName}} App mit dem Server verbinden kann',
  'auth.tooltip.second.title': 'QR-Code scannen',
  'auth.tooltip.second.subtitle':
    'Sie können den Verbindungsprozess automatisieren, indem Sie den QR-Code in der unteren rechten Ecke der {{crmName}}-Seite scannen\n',
  'auth.tooltip.last.subtitle':
    'Alternativ kannst du dich mit unserem Demo-Server verbinden und die {{appName}} App testen',
  'auth.tooltip.start': 'Start',
  'auth.fullFormTitle': 'Sie sind verbunden mit',
  'auth.connectionErrors.wrongSite':
    'Es kann keine Verbindung zum Server hergestellt werden. Überprüfen Sie die URL der {{crmName}}-Site oder die Internetverbindung',
  'auth.setupErrors.screenTitle': 'Verbindung nicht möglich',
  'auth.setupErrors.wrongFolderName.text':
    'Dies kann vorkommen, wenn die FernhopAPI-Erweiterung nicht ordnungsgemäß auf Ihrem {{crmName}}-Server installiert ist. Ihre FernhopAPI-Erweiterung hat einen falschen Ordnernamen.',
  'auth.setupErrors.wrongFolderName.recommendation': 'Bitte besuchen Sie die Fernhop FAQ Seite, um mehr zu erfahren.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Besuchen Sie die Fernhop-Website',
  'auth.setupErrors.notInstalledExt.text':
    'Es kann passieren, wenn:\na) Die FernhopAPI-Erweiterung ist nicht auf Ihrem {{crmName}}-Server installiert\nb) Die FernhopAPI-Erweiterung ist auf Ihrem {{crmName}}-Server nicht aktiviert',
  'auth.setupErrors.notInstalledExt.recommendation': 'Bitte besuchen Sie die Fernhop FAQ Seite, um mehr zu erfahren.',
  'auth.setupErrors.notInstalledExt.buttonText': 'Besuchen Sie die Fernhop-Website',
  'auth.setupErrors.notInstalledCrm.caption':
    'Es tut uns leid. Wir konnten Ihren Server nicht verbinden, {{crmName}} wurde nicht gefunden.',
  'auth.setupErrors.notInstalledCrm.text':
    'Es kann passieren, wenn:\na) {{crmName}} ist auf Ihrem CMS nicht ordnungsgemäß installiert\nb) Sie haben eine falsche URL für Ihren {{crmName}}-Server angegeben',
  'auth.setupErrors.notInstalledCrm.recommendation': 'Bitte besuchen Sie die Fernhop FAQ Seite, um mehr zu erfahren.',
  'auth.setupErrors.notInstalledCrm.buttonText': 'Besuchen Sie die Fernhop-Website',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    'Normalerweise passiert es, wenn\na) {{crmName}} nicht ordnungsgemäß installiert ist oder nicht auf Ihrem CMS installiert ist\nb) FernhopAPI Erweiterung nicht installiert ist oder auf Ihrem {{crmName}} Server nicht aktiviert ist\nc) Der Webserver ist falsch konfiguriert \nd) Sie haben die falsche URL für Ihren Quillery Server angegeben',
  'auth.setupErrors.notInstalledExtOrCrm.recommendation':
    'Bitte besuchen Sie die Fernhop FAQ Seite, um mehr zu erfahren.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Besuchen Sie die Fernhop-Website',
  'auth.setupErrors.notInstalledWpPlugin.text':
    'Es passiert in der Regel, wenn Sie WordPress CMS verwenden und nicht installiert haben ',
  'auth.setupErrors.notInstalledWpPlugin.text2': ' \nplugin',
  'auth.setupErrors.notInstalledWpPlugin.recommendation':
    'Bitte besuchen Sie die Fernhop FAQ Seite, um mehr zu erfahren.',
  'auth.setupErrors.notInstalledWpPlugin.buttonText': 'Besuchen Sie die Fernhop-Website',
  'auth.setupErrors.permissionsError.caption': 'Entschuldigung. Sie haben keinen Zugriff auf {{appName}}.',
  'auth.setupErrors.permissionsError.text': 'Bitten Sie den {{crmName}}-Administrator, dieses Problem zu beheben.',
  'auth.setupErrors.permissionsError.recommendation': 'Bitte besuchen Sie die Fernhop FAQ Seite, um mehr zu erfahren.',
  'auth.setupErrors.permissionsError.buttonText': 'Besuchen Sie die Fernhop-Website',
};
