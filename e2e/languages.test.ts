import {readFileSync} from 'node:fs';
import {join} from 'node:path';

import {de} from '#/translations/de';
import {readAllEnglish} from '#/translations/en';
import {es} from '#/translations/es';
import {fr} from '#/translations/fr';
import {hu} from '#/translations/hu';
import {it as italian} from '#/translations/it';
import {nl} from '#/translations/nl';
import {uk} from '#/translations/uk';

import {connect} from './connect';
import {addKnownContacts} from './knownContacts';
import {submitLogin} from './logIn';
import {builtApp} from './phone';
import {usePhone} from './usePhone';
import {visit} from './visit';

let person: string;
const stage = usePhone();
beforeEach(() => {
  person = addKnownContacts(stage.site).everything;
});

/** Decodes the escapes, such as `\xe8` and `\u0456`, that replace non-ASCII letters in built code. */
const plain = (code: string) =>
  code.replace(/\\(?:x(..)|u(.{4}))/g, (_, short, long) => String.fromCharCode(parseInt(short ?? long, 16)));

/** Returns a function that returns the languages whose texts the browser has fetched since this call. */
const watchLanguages = () => {
  const scripts: string[] = [];
  stage.page.on('response', (response) => {
    const {pathname} = new URL(response.url());
    if (pathname.endsWith('.js')) scripts.push(join(builtApp, pathname));
  });
  return () => {
    const code = plain(scripts.map((file) => readFileSync(file, 'utf8')).join());
    const languages = Object.entries({de, en: readAllEnglish(), es, fr, hu, it: italian, nl, uk});
    return languages.flatMap(([name, texts]) => (code.includes(texts['more.screenMore.defaultLanguage']) ? name : []));
  };
};

const tabs = () => stage.page.getByTestId('TabBar').getByRole('tab');

/** Opens a contact. The contacts are the third tab, whose name depends on the language. */
const openPerson = async () => {
  await tabs().nth(2).click();
  await stage.page.getByTestId(`ContactRow.${person}`).click();
};

const english = {
  form: ['You are connected to', 'Login', 'Password'],
  no: 'No',
  names: ['Calendar', 'Activities', 'Contacts', 'More'],
  fetched: ['en'],
};

test.each([
  {
    locale: 'uk-UA',
    lang: 'uk',
    form: ['Ви підключені до', 'Логін', 'Пароль'],
    no: 'Ні',
    names: ['Календар', 'Активності', 'Контакти', 'Більше'],
    birthday: '14.03.1990',
    fetched: ['en', 'uk'],
  },
  {
    locale: 'de-DE',
    lang: 'de',
    form: ['Sie sind verbunden mit', 'Einloggen', 'Passwort'],
    no: 'Nein',
    names: ['Kalender', 'Aktivitäten', 'Kontakte', 'Mehr'],
    birthday: '14.03.1990',
    fetched: ['de', 'en'],
  },
  {...english, locale: 'pt-PT', lang: 'en', birthday: '03/14/1990'},
  {...english, locale: 'en-GB', lang: 'en-GB', birthday: '14/03/1990'},
])('a phone set to $locale: login form, tabs and dates, with no other language fetched', async (expected) => {
  await stage.switchOn({locale: expected.locale, width: 360});
  const {page} = stage;
  const getFetchedLanguages = watchLanguages();
  await connect(stage.phone, stage.site);
  await page.getByTestId('auth.fieldLabels.login').waitFor();
  expect(await page.locator('html').getAttribute('lang')).toBe(expected.lang);
  for (const words of expected.form) await page.getByText(words, {exact: true}).first().waitFor();

  await submitLogin(stage.phone, 'staff');
  await page.getByTestId('dialog').getByRole('button', {name: expected.no, exact: true}).click();
  await tabs().first().waitFor();
  expect(await tabs().allTextContents()).toEqual(expected.names);
  await openPerson();
  await page.getByText(expected.birthday).waitFor();
  expect(getFetchedLanguages()).toEqual(expected.fetched);
});

test.each(['de-DE', 'nl-NL', 'uk-UA'])(
  'the smallest phone set to %s shows the names of the tabs in full',
  async (locale) => {
    await stage.startSite({site: 'main'});
    await visit(await stage.switchOn({locale, width: 320}), stage.site);
    const cut = await tabs()
      .locator('[dir=auto]')
      .evaluateAll((names) => names.flatMap((name) => (name.scrollWidth > name.clientWidth ? name.textContent : [])));
    expect(cut).toEqual([]);
  },
);

test("a language selected in the settings applies after the app's restart and at later starts", async () => {
  await stage.switchOn({locale: 'de-DE', width: 360});
  const {page} = stage;
  await connect(stage.phone, stage.site);
  await submitLogin(stage.phone, 'staff');
  await page.getByRole('button', {name: 'Nein', exact: true}).click();
  await page.getByRole('button', {name: 'Menü'}).click();
  await page.getByTestId('MoreScreen.settings').click();
  await page.getByTestId('MoreScreen.selectAppLanguageButton').click();
  await page.getByRole('radio', {name: 'Magyar'}).click();
  await page.getByRole('button', {name: 'OK'}).click();
  await page.getByRole('tab', {name: 'Naptár'}).waitFor();

  await stage.phone.open();
  await page.getByRole('tab', {name: 'Naptár'}).waitFor();
  await openPerson();
  await page.getByText('1990.03.14.').waitFor();
});
