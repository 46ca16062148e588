/*
 * Provides the Hungarian texts for signing in by address and password or by QR code, for
 * second-factor login, registration, the tooltips and the diagnosis of failed connections. The
 * texts are plain strings with {{...}} tokens for the CRM name, the app name, length limits and
 * similar values. General and custom-app variants exist for the network error and the consent
 * sentence: the custom-app network error mentions only the internet connection, while the general
 * one also asks the user to check the site address. Each setupErrors group explains one cause and
 * adds a recommendation and a button label.
 */
import type {auth as english} from '../en/auth';

/**
 * Partial is needed because auth.tooltip.start, present in the French map, has no entry here; with
 * the full type this would not compile. Hungarian grammar touches the tokens: "a(z) {{email}}"
 * covers both articles, a before a consonant and az before a vowel, and "{{crmName}}-et" carries a
 * case ending that must stay attached. personalData.info, link and info_end read as one sentence,
 * so keep their edge spaces. personalData.info quotes buttonTitle, "Kapcsolódás", so rename both
 * together. The lettered causes in setupErrors rely on \n for their line breaks.
 */
export const auth: Partial<typeof english> = {
  'auth.fieldLabels.login': 'Bejelentkezés',
  'auth.fieldLabels.password': 'Jelszó',
  'auth.fieldLabels.domain': 'Adja meg a {{crmName}} oldala URL-jét\n',
  'auth.fieldLabels.domainOnFull': '{{crmName}} oldal URL\n',
  'auth.fieldLabels.connect': 'Kapcsolódás',
  'auth.fieldLabels.back': 'Vissza',
  'auth.buttonTitle': 'Kapcsolódás',
  'auth.demoText': 'Adja meg a {{crmName}} szerver bejelentkezési adatokat\n',
  'auth.demoButton': 'Demó oldal.',
  'auth.qrDemoText':
    'Az {{appName}} alkalmazás használatának a megkezdéséhez, kérem adja meg a {{crmName}} oldala URL-jét, vagy scennelje be {{crmName}} a jobb alsósarkában található QR-kódot.\n',
  'auth.qrDemoText2': 'Megpróbálhatja még ',
  'auth.error.network':
    'Nem tudok a szerverhez csatlakozni. Ellenőrizze le a weboldal URL-t vagy az internet csatlakozást',
  'auth.error.networkForCustomApp': 'Nem tudok a szerverhez csatlakozni. Ellenőrizze le az internet csatlakozást',
  'auth.error.enterDomain': 'Adja meg a {{crmName}} oldala URL-jét\n',
  'auth.error.notValidDomain': 'A {{crmName}} weboldal URL nem jó\n',
  'auth.error.extensionProblem': 'Kérem telepítse a {{crmName}} kiterjesztés legújabb változatát\n',
  'auth.secondaryAuth.title': 'Második azonosítás',
  'auth.secondaryAuth.fieldLabels.login': '4 jegyű SMS azonosító kód',
  'auth.secondaryAuth.fieldLabels.phone': 'Kérem adja meg a telefonszámát',
  'auth.secondaryAuth.buttonTitle': 'Belépés',
  'auth.extension.screenTitle': 'Nem tudok csatlakozni',
  'auth.extension.title': 'Bocsánat. Nem tudtunk a {{crmName}} szerveréhez csatlakozni.',
  'auth.extension.text':
    'Ez akkor történhet ha:\na) FernhopAPI kiterjesztés nincs megfelelően telepítve a {{crmName}} szerveren, vagy\nb) rossz URL-t adott meg a {{crmName}} szerverhez\n\nKérem továbbiakért látogassa meg a Fernhop weboldalát.',
  'auth.personalData.info': 'A Kapcsolódás gomb megérintésével, ön beleegyezik ',
  'auth.personalData.infoForCustomApp': 'A Belépés gomb megérintésével, ön beleegyezik a ',
  'auth.personalData.link': 'Felhasználási feltételekbe',
  'auth.personalData.info_end': ' . Kérem figyelmesen olvassa el.',
  'auth.qrCode.bottomMessage.askingPermission': 'Engedélyezze a kamera hozzáférést a QR kód szkenneléshez',
  'auth.qrCode.bottomMessage.noPermission':
    'Kérem engedélyezze, hogy a {{appName}} alkalmazás hozzáférjen a kamerájához. Ezt a beállításokban teheti meg',
  'auth.qrCode.bottomMessage.general': 'Helyezze a QR kódot a keret közepére.\nQR kód automatikusan szkennelésre kerül',
  'auth.qrCode.bottomMessage.sending': 'Kód küldés...',
  'auth.qrCode.bottomMessage.reporting': '',
  'auth.qrCode.errors.invalid_qr_code': 'Érvénytelen QR kód.',
  'auth.registration.title': 'Regisztráció',
  'auth.registration.buttonTitle': 'Regisztráció',
  'auth.registration.error.usernameExists': 'Ez a felhasználónév már foglalt',
  'auth.registration.error.usernameMinLength': 'Felhasználó név minimális hossza {{usernameLength}}',
  'auth.registration.error.usernameMaxLength': 'Felhasználó név maximális hossza {{usernameLength}}',
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'A jelszónak legalább {{minPasswordUpperCase}} nagybetű karaktert kell tartalmaznia',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'A jelszónak legalább {{minPasswordLowerCase}} kisbetű karaktert kell tartalmaznia',
  'auth.registration.error.passwordNotEnoughSymbols':
    'A jelszóban nincs elég különleges karakter (mint például @!,./\\)',
  'auth.registration.error.passwordMinLength': 'A jelszó minimális hossza {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'A jelszó maximális hossza {{passwordLength}}',
  'auth.registration.error.emailExists': 'Ez a(z) {{email}} email cím már foglalt',
  'auth.registration.error.required': 'Ez a mező szükséges',
  'auth.registration.fields.username': 'Felhasználó név',
  'auth.registration.fields.password': 'Jelszó',
  'auth.registration.fields.firstName': 'Keresztnév',
  'auth.registration.fields.lastName': 'Vezetéknév',
  'auth.registration.fields.email': 'Email',
  'auth.registration.fields.loginBack': 'Bejelentkezés',
  'auth.registration.successRegistration.permissionDeniedInfo':
    'Bocsánat, de önnek engedélyre van szüksége a tartalom megtekintéséhez',
  'auth.tooltip.first.title': 'Adja meg a {{crmName}} oldala URL-jét',
  'auth.tooltip.first.subtitle':
    'Kérem adja meg a {{crmName}} weboldal URL-jét, ahogy azt a böngészőjében látja, hogy a {{appName}} kapcsolódni tudjon a szerveréhez',
  'auth.tooltip.second.title': 'QR kód szkennelése',
  'auth.tooltip.second.subtitle':
    'Automatizálhatja, a kapcsolódási folyamatot a {{crmName}} oldal jobb alsó sarkában található QR kód beszkennelésével\n',
  'auth.tooltip.last.subtitle':
    'Alternatívaként, csatlakozhat a mi Demo Szerverünkhöz a {{appName}} alkalmazás teszteléséhez',
  'auth.fullFormTitle': 'Kapcsolódott a',
  'auth.connectionErrors.wrongSite':
    'Nem tudok a szerverhez csatlakozni. Ellenőrizze le a {{crmName}} weboldal URL-t vagy az internet csatlakozást',
  'auth.setupErrors.screenTitle': 'Nem tudok csatlakozni',
  'auth.setupErrors.wrongFolderName.text':
    'Ez akkor fordulhat elő, ha a FernhopAPI kiterjesztés nincs megfelelően telepítve a {{crmName}} szerverére. A FernhopAPI kiterjesztése helytelen könyvtár névvel rendelkezhet.',
  'auth.setupErrors.wrongFolderName.recommendation': 'Látogassa meg a Fernhop GYIK oldalát további információkért.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Látogassa meg a Fernhop oldalát',
  'auth.setupErrors.notInstalledExt.text':
    'Ez akkor történhet meg, ha: \na) FernhopAPI kiterjesztés nincs a {{crmName}} szerverén telepítve\nb) FernhopAPI kiterjesztés nincs a {{crmName}} szerverén aktiválva',
  'auth.setupErrors.notInstalledExt.recommendation': 'Látogassa meg a Fernhop GYIK oldalát további információkért.',
  'auth.setupErrors.notInstalledExt.buttonText': 'Látogassa meg a Fernhop oldalát',
  'auth.setupErrors.notInstalledCrm.caption':
    'Bocsánat. Nem tudunk a szerveréhez csatlakozni, nem találjuk a {{crmName}}-et.',
  'auth.setupErrors.notInstalledCrm.text':
    'Ez akkor történhet meg, ha: \na) {{crmName}} nincs rendesen telepítve a tartalom kezelő rendszerén\nb) Rossz URL-t adott meg a {{crmName}} szerveréhez',
  'auth.setupErrors.notInstalledCrm.recommendation': 'Látogassa meg a Fernhop GYIK oldalát további információkért.',
  'auth.setupErrors.notInstalledCrm.buttonText': 'Látogassa meg a Fernhop oldalát',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    'Ez akkor történhet meg, ha:\na) {{crmName}} nincs vagy nincs rendesen telepítve a tartalom kezelő rendszerén\nb) FernhopAPI kiterjesztés nincs a {{crmName}} szerverén telepítve vagy aktiválva\nc) Rosszul van a webszervere beállítva\nd) A {{crmName}} szerveréhez rossz URL-t adott meg',
  'auth.setupErrors.notInstalledExtOrCrm.recommendation':
    'Látogassa meg a Fernhop GYIK oldalát további információkért.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Látogassa meg a Fernhop oldalát',
  'auth.setupErrors.notInstalledWpPlugin.text':
    'Ez akkor történhet meg, ha WordPress tartalomkezelőt használ és nem telepítette a ',
  'auth.setupErrors.notInstalledWpPlugin.text2': ' bővítményt',
  'auth.setupErrors.notInstalledWpPlugin.recommendation':
    'Látogassa meg a Fernhop GYIK oldalát további információkért.',
  'auth.setupErrors.notInstalledWpPlugin.buttonText': 'Látogassa meg a Fernhop oldalát',
  'auth.setupErrors.permissionsError.caption': 'Bocsánat. Nincs hozzáférése a {{appName}} használatához.',
  'auth.setupErrors.permissionsError.text': 'Kérem, kérje meg a {{crmName}} adminisztrátorát a probléma megoldására.',
  'auth.setupErrors.permissionsError.recommendation': 'Látogassa meg a Fernhop GYIK oldalát további információkért.',
  'auth.setupErrors.permissionsError.buttonText': 'Látogassa meg a Fernhop oldalát',
};
