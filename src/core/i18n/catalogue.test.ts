import dayjs from 'dayjs';

import {locale} from '#/platform/locale';
import {common} from '#/translations/en/common';

import {catalogue, compareTexts, loadCatalogue} from './catalogue';
import {languages, supportedLanguages, type LanguageCode} from './languages';
import {t, type Translation} from './t';

jest.mock('#/platform/locale', () => ({
  locale: {getPreferredLanguages: jest.fn(), getStoredLanguageCode: jest.fn(), announceLanguage: jest.fn()},
}));

afterEach(() => jest.restoreAllMocks());

const start = async (phoneLanguages: string[], stored = '') => {
  jest.mocked(locale.getPreferredLanguages).mockReturnValue(phoneLanguages);
  jest.mocked(locale.getStoredLanguageCode).mockReturnValue(stored);
  await loadCatalogue();
  return {
    language: catalogue.locale,
    dates: dayjs.locale(),
    choice: catalogue.userLanguageCode,
    cancel: t('common.cancel'),
  };
};

test.each([
  {phone: ['de-AT', 'en-GB'], language: 'de', dates: 'de', cancel: 'Abbrechen'},
  {phone: ['de_AT'], language: 'de', dates: 'de', cancel: 'Abbrechen'},
  {phone: ['en-GB'], language: 'en-GB', dates: 'en-gb', cancel: 'Cancel'},
  {phone: ['en-US'], language: 'en', dates: 'en', cancel: 'Cancel'},
  {phone: ['pt-PT', 'de-DE'], language: 'en', dates: 'en', cancel: 'Cancel'},
  {phone: [], language: 'en', dates: 'en', cancel: 'Cancel'},
  {phone: ['de-DE'], stored: 'uk', choice: 'uk', language: 'uk', dates: 'uk', cancel: 'Відмінити'},
  {phone: ['fr-FR'], stored: 'system', language: 'fr', dates: 'fr', cancel: 'Annuler'},
  {phone: ['fr-FR'], stored: 'xx', language: 'fr', dates: 'fr', cancel: 'Annuler'},
])('uses $language on a phone set to $phone with the choice $stored', async ({phone, stored, ...expected}) => {
  expect(await start(phone, stored)).toEqual({choice: 'system', ...expected});
});

test('starts in English when the language cannot be fetched', async () => {
  await start(['de-DE']);
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(languages.hu, 'texts').mockRejectedValue(new Error('offline'));
  expect(await start(['hu-HU'])).toMatchObject({language: 'en', dates: 'en', cancel: 'Cancel'});
});

test('lists each language by its own name, in alphabetical order', async () => {
  const names = Object.entries(languages).map(async ([code, {texts}]) => {
    const {language = common.language}: Translation = await texts();
    return {code: code as LanguageCode, title: code === 'en-GB' ? `${language} (UK)` : language};
  });
  expect(supportedLanguages).toEqual((await Promise.all(names)).sort((a, b) => a.title!.localeCompare(b.title!, 'en')));
});

test('sorts texts by the rules of the current language', async () => {
  await start(['hu-HU']);
  expect(['Ügy', 'Tevékenység', 'Esemény', 'Zene'].sort(compareTexts)).toEqual([
    'Esemény',
    'Tevékenység',
    'Ügy',
    'Zene',
  ]);
});
