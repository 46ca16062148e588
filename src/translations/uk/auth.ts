import type {auth as english} from '../en/auth';

export const auth: typeof english = {
  'auth.fieldLabels.login': 'Логін',
  'auth.fieldLabels.password': 'Пароль',
  'auth.fieldLabels.domain': 'Введіть URL-адресу сайту {{crmName}}',
  'auth.fieldLabels.domainOnFull': 'URL-адреса сайту {{crmName}}',
  'auth.fieldLabels.connect': "Під'єднатися",
  'auth.fieldLabels.back': 'Назад',
  'auth.buttonTitle': "Під'єднатися",
  'auth.labelBeforeCreateAccount': 'У Вас ще немає акаунта?',
  'auth.buttonTitleCreateAccount': 'Створити акаунт',
  'auth.demoText': 'Введіть дані логіну для вашого {{crmName}}-сервера',
  'auth.demoText2': 'Спробувати демо',
  'auth.demoButton': 'Демо сайт.',
  'auth.qrDemoText':
    'Для того, щоб почати використання програми {{appName}} , будь ласка, введіть URL вашого сайту {{crmName}}, або проскануйте QR-код у правому нижньому куті вашого сайту {{crmName}}.',
  'auth.qrDemoText2': 'Спробувати ',
  'auth.error.wrongEmail': 'Неправильний логін',
  'auth.error.wrongPassword': 'Неправильний пароль',
  'auth.error.wrongEmailPassword': 'Неправильний логін або пароль',
  'auth.error.network':
    'Неможливо підключитися до сервера. Перевірте URL-адресу веб-сайту або підключення до інтернету',
  'auth.error.networkForCustomApp': 'Неможливо з’єднатись із сервером. Перевірте підключення до Інтернету',
  'auth.error.unknown': 'Невідома помилка',
  'auth.error.enterLogin': 'Введіть логін',
  'auth.error.enterPassword': 'Введіть пароль',
  'auth.error.enterDomain': 'Введіть URL-адресу сайту {{crmName}}',
  'auth.error.enterCode': 'Введіть код із смс',
  'auth.error.notValidDomain': 'URL-адресу сайту {{crmName}} неправильна',
  'auth.error.extensionProblem': 'Будь ласка, встановіть розширення Fernhop на Вашу {{crmName}} систему.',
  'auth.error.minExtensionVersion':
    'Розширення застаріле. Зверніться до адміністратора, щоб оновити розширення Fernhop API до останньої версії',
  'auth.error.secondAuth': 'Потрібна подвійна авторизація',
  'auth.error.wrongCode': 'Неправильний код',
  'auth.error.expiredCode': 'Термін дії коду з смс закінчився',
  'auth.error.wrongNumber': "Профіль користувача пов'язаний з іншим номером телефону",
  'auth.error.enterPhone': 'Введіть номер телефону',
  'auth.error.userIsBlocked': 'Користувача заблоковано',
  'auth.error.appIsBlocked': 'Додаток заблоковано для цього користувача',
  'auth.secondaryAuth.title': 'Подвійна авторизація',
  'auth.secondaryAuth.fieldLabels.login': '4-значний код з смс',
  'auth.secondaryAuth.fieldLabels.phone': 'Будь ласка, введіть номер телефону',
  'auth.secondaryAuth.buttonTitle': 'Логін',
  'auth.secondaryAuth.subtitle': 'Не отримали код?',
  'auth.secondaryAuth.getCode': 'Надіслати ще раз.',
  'auth.extension.screenTitle': 'Неможливо підключитися',
  'auth.extension.title': 'Вибачте, але ми не змогли підключитися до вашого сервера {{crmName}}.',
  'auth.extension.text':
    'Зазвичай трапляється, коли\na) Розширення FernhopAPI не встановлено належним чином на вашому сервері {{crmName}}, або\nб) ви ввели неправильну адресу URL для вашого сервера {{crmName}}\n\nБудь ласка, відвідайте головну сторінку {{appName}} для більш детальної інформації.',
  'auth.extension.buttonTitle': 'Дізнатися більше',
  'auth.personalData.info': 'Натискаючи кнопку "З\'єднати", ви погоджуєтеся з ',
  'auth.personalData.infoForCustomApp': 'Натиснувши кнопку "Увійти", ви погоджуєтеся з ',
  'auth.personalData.link': 'Умовами використання',
  'auth.personalData.info_end': ' . Будь ласка, прочитайте їх уважно.',
  'auth.forgotPassword': 'Забули пароль?',
  'auth.qrCode.bottomMessage.askingPermission': 'Дозволити доступ камери до сканування QR-коду',
  'auth.qrCode.bottomMessage.noPermission':
    'Будь ласка, надайте {{appName}} доступ до вашої камери.\nВи можете надати цей дозвіл в налаштуваннях',
  'auth.qrCode.bottomMessage.general': 'Помістіть QR-код у середину рамки. \nQR буде відскановано автоматично',
  'auth.qrCode.bottomMessage.sending': 'Надсилання коду...',
  'auth.qrCode.bottomMessage.reporting': '',
  'auth.qrCode.errors.invalid_qr_code': 'Недійсний QR-код.',
  'auth.registration.title': 'Реєстрація',
  'auth.registration.buttonTitle': 'Зареєструватись',
  'auth.registration.error.usernameNotEnoughCharacters': "Ім'я користувача занадто коротке",
  'auth.registration.error.usernameMatchCharacters': "Ім'я користувача повинно складатися з дозволених символів",
  'auth.registration.error.usernameExists': "Ім'я {{username}} вже зайнято",
  'auth.registration.error.usernameNotValid': "Неправильне ім'я користувача",
  'auth.registration.error.usernameMinLength': 'Мінімальна довжина імені користувача {{usernameLength}}',
  'auth.registration.error.usernameMaxLength': 'Максимальна довжина імені користувача {{usernameLength}}',
  'auth.registration.error.passwordNotEnoughCharacters': 'Пароль занадто короткий',
  'auth.registration.error.passwordMatchCharacters': 'Пароль повинен складатися з дозволених символів',
  'auth.registration.error.passwordNotEnoughCharactersUpper':
    'Пароль повинен містити не менше {{minPasswordUpperCase}} великих літер',
  'auth.registration.error.passwordFewUpper': 'У паролі замало великих літер',
  'auth.registration.error.passwordNotEnoughIntegers': 'Пароль містить недостатньо цифр',
  'auth.registration.error.passwordNotEnoughCharactersLower':
    'Пароль повинен містити не менше {{minPasswordLowerCase}} малих літер',
  'auth.registration.error.passwordFewLower': 'У паролі замало малих літер',
  'auth.registration.error.passwordNotEnoughSymbols': 'Пароль містить недостатньо символів (як ці @!,./\\)',
  'auth.registration.error.passwordTooMuchCharacters': 'Пароль занадто довгий',
  'auth.registration.error.passwordMinLength': 'Мінімальна довжина пароля {{passwordLength}}',
  'auth.registration.error.passwordMaxLength': 'Максимальна довжина пароля {{passwordLength}}',
  'auth.registration.error.passwordMatch': 'Паролі не збігаються',
  'auth.registration.error.emailExists': 'Ця електронна адреса {{email}} вже використовується',
  'auth.registration.error.emailNotValid': 'Неправильна адреса електронної пошти',
  'auth.registration.error.unknownEmailError': 'Невідома помилка електронної пошти',
  'auth.registration.error.noPermission': 'Вибачте, але Вам потрібен дозвіл на реєстрацію',
  'auth.registration.error.contactError': 'Помилка створення контакту на сервері. Будь ласка, спробуйте пізніше',
  'auth.registration.error.required': "Це поле є обов'язковим",
  'auth.registration.error.firstNameNotValid': "Неправильне ім'я користувача",
  'auth.registration.error.lastNameNotValid': 'Неправильне прізвище',
  'auth.registration.fields.username': "Ім'я користувача",
  'auth.registration.fields.password': 'Пароль',
  'auth.registration.fields.passwordConfirmation': 'Підтвердьте пароль',
  'auth.registration.fields.firstName': "Ім'я",
  'auth.registration.fields.lastName': 'Прізвище',
  'auth.registration.fields.email': 'Eлектронна пошта',
  'auth.registration.fields.haveAccText': 'Вже маєте акаунт?',
  'auth.registration.fields.loginBack': 'Логін',
  'auth.registration.successRegistration.buttonTitle': 'Перейти до профілю',
  'auth.registration.successRegistration.successTitle': 'Успішно зареєстровано',
  'auth.registration.successRegistration.emailAdminTitle': 'Підтвердження електронної пошти',
  'auth.registration.successRegistration.emailAdminInfo':
    'Вас зареєстровано. Будь ласка, перевірте електронну пошту, щоб підтвердити акаунт.\nАдміністратор перевірить ваш акаунт і підтвердить запит на реєстрацію.',
  'auth.registration.successRegistration.goBack': 'Повернутися',
  'auth.registration.successRegistration.adminTitle': 'Запит до адміністратора',
  'auth.registration.successRegistration.adminInfo':
    'Адміністратор перегляне ваш акаунт і підтвердить\nзапит на реєстрацію.',
  'auth.registration.successRegistration.emailTitle': 'Підтвердження електронної пошти',
  'auth.registration.successRegistration.emailInfo': 'Будь ласка, перевірте електронну пошту, щоб підтвердити акаунт.',
  'auth.registration.successRegistration.permissionDeniedTitle': 'Доступ заборонено',
  'auth.registration.successRegistration.permissionDeniedInfo':
    'Вибачте, але Вам потрібен дозвіл на перегляд цього вмісту',
  'auth.tooltip.first.title': 'Введіть URL-адресу сайту {{crmName}}',
  'auth.tooltip.first.subtitle':
    "Будь ласка, введіть URL-адресу сайту {{crmName}}, як ви можете його бачити у вашому веб-браузері, щоб додаток {{appName}} міг з'єднатися з сервером",
  'auth.tooltip.second.title': 'Зісканувати QR код',
  'auth.tooltip.second.subtitle':
    'Автоматизувати процес підключення через QR-код у правому нижньому куті сайту {{crmName}}\n',
  'auth.tooltip.last.title': 'Демо-сервер',
  'auth.tooltip.last.subtitle':
    'Крім того, ви можете підключитися до нашого Демо-Сервера і протестувати {{appName}} додаток',
  'auth.tooltip.skip': 'Пропустити',
  'auth.tooltip.start': 'Почати',
  'auth.fullFormTitle': 'Ви підключені до',
  'auth.connectionErrors.wrongSite':
    'Неможливо підключитися до сервера. Перевірте URL-адресу сайту {{crmName}} або підключення до Інтернету',
  'auth.setupErrors.screenTitle': 'Неможливо підключитися',
  'auth.setupErrors.wrongFolderName.caption':
    'Вибачте, ми не змогли підключитися до вашого сервера, розширення FernhopAPI не встановлено належним чином.',
  'auth.setupErrors.wrongFolderName.text':
    'Зазвичай це відбувається, якщо розширення FernhopAPI не встановлено належним чином на вашому сервері {{crmName}}. Перевірте чи розширення FernhopAPI має правильну назву теки.',
  'auth.setupErrors.wrongFolderName.recommendation':
    'Будь ласка, відвідайте Fernhop FAQ сторінку, щоб дізнатися більше.',
  'auth.setupErrors.wrongFolderName.buttonText': 'Відвідати сайт Fernhop',
  'auth.setupErrors.notInstalledExt.caption':
    'Вибачте, ми не змогли підключитися до вашого сервера, розширення FernhopAPI не знайдено.',
  'auth.setupErrors.notInstalledExt.text':
    'Зазвичай трапляється, коли\nа) Розширення FernhopAPI не встановлено на вашому сервері {{crmName}}\nб) FernhopAPI не активоване на вашому сервері {{crmName}}',
  'auth.setupErrors.notInstalledExt.recommendation':
    'Будь ласка, відвідайте Fernhop FAQ сторінку, щоб дізнатися більше.',
  'auth.setupErrors.notInstalledExt.buttonText': 'Відвідати сайт Fernhop',
  'auth.setupErrors.notInstalledCrm.caption':
    'Вибачте, ми не змогли підключитися до вашого сервера, {{crmName}} не знайдено.',
  'auth.setupErrors.notInstalledCrm.text':
    'Зазвичай трапляється, коли\na) {{crmName}} не встановлюється належним чином на ваших CM\nб) Ви ввели неправильну URL-адресу для вашого сервера {{crmName}}',
  'auth.setupErrors.notInstalledCrm.recommendation':
    'Будь ласка, відвідайте Fernhop FAQ сторінку, щоб дізнатися більше.',
  'auth.setupErrors.notInstalledCrm.buttonText': 'Відвідати сайт Fernhop',
  'auth.setupErrors.notInstalledExtOrCrm.caption':
    'Вибачте, ми не змогли підключитися до вашого сервера, неправильна відповідь сервера.',
  'auth.setupErrors.notInstalledExtOrCrm.text':
    'Зазвичай трапляється, коли\nа) {{crmName}} не встановлено належним чином або не встановлено на Вашому CMS\nб) FernhopAPI не встановлено або не активовано на вашому сервері\nв) веб-сервер налаштовано неправильно \nг) Ви вказали неправильну URL-адресу для вашого сервера {{crmName}}',
  'auth.setupErrors.notInstalledExtOrCrm.recommendation':
    'Будь ласка, відвідайте Fernhop FAQ сторінку, щоб дізнатися більше.',
  'auth.setupErrors.notInstalledExtOrCrm.buttonText': 'Відвідати сайт Fernhop',
  'auth.setupErrors.notInstalledWpPlugin.caption':
    'Вибачте, ми не змогли підключитися до вашого сервера, додатковий плагін WP не встановлено.',
  'auth.setupErrors.notInstalledWpPlugin.text':
    'Зазвичай це відбувається, якщо ви використовуєте WordPress CMS і не встановили ',
  'auth.setupErrors.notInstalledWpPlugin.text2': ' плагін',
  'auth.setupErrors.notInstalledWpPlugin.recommendation':
    'Будь ласка, відвідайте Fernhop FAQ сторінку, щоб дізнатися більше.',
  'auth.setupErrors.notInstalledWpPlugin.buttonText': 'Відвідати сайт Fernhop',
  'auth.setupErrors.permissionsError.caption': 'Вибачте, у вас немає доступу до використання {{appName}}.',
  'auth.setupErrors.permissionsError.text':
    'Будь ласка, зверніться до адміністратора {{crmName}}, щоб вирішити цю проблему.',
  'auth.setupErrors.permissionsError.recommendation':
    'Будь ласка, відвідайте Fernhop FAQ сторінку, щоб дізнатися більше.',
  'auth.setupErrors.permissionsError.buttonText': 'Відвідати сайт Fernhop',
  'auth.alert.changeServerTitle': 'Змінити сервер?',
  'auth.alert.changeServerMessage': "Ця дія від'єднає вас від поточного сервера, і всі публічні дані буде видалено",
  'auth.alert.loginEndedTitle': 'Ви вийшли із системи',
  'auth.alert.loginEndedMessage': 'Сайт завершив ваш сеанс. Будь ласка, увійдіть знову.',
  'auth.alert.loginEndedUnsaved': 'Ваші останні зміни не збережено.',
};
