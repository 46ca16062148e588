import {describeError} from '#/core/utils/describeError';
import {locale} from '#/platform/locale';

import {DateLocales} from './DateLocales';
import {isLanguageCode, languageOfPhone, languages, type LanguageCode} from './languages';
import {setMessages} from './t';

type Catalogue = {
  /** The app's language until its next start. */
  locale: LanguageCode;
  /** The user's choice in the settings: a language, or that of the phone. */
  userLanguageCode: LanguageCode | 'system';
};

export const catalogue: Catalogue = {locale: 'en', userLanguageCode: 'system'};

/** Switches to a language once all parts of it have been loaded. */
const applyLanguage = async (language: LanguageCode) => {
  const {texts, dates} = languages[language];
  const [messages] = await Promise.all([texts(), dates()]);
  // eslint-disable-next-line react-hooks/rules-of-hooks -- a plain function in spite of its name
  await DateLocales.useLocale(language);
  setMessages(messages);
  locale.announceLanguage(language);
  catalogue.locale = language;
};

/**
 * Sets texts and dates to the user's language. The app's start waits for it, so it never rejects: if the language can't
 * be loaded, as on a bad connection in a browser, the app uses English until the next start.
 */
export const loadCatalogue = async () => {
  const stored = locale.getStoredLanguageCode();
  const isChosen = isLanguageCode(stored);
  catalogue.userLanguageCode = isChosen ? stored : 'system';
  const language = isChosen ? stored : languageOfPhone(locale.getPreferredLanguages()[0]);
  try {
    await applyLanguage(language);
  } catch (error) {
    console.warn(`LOAD LANGUAGE ${language} ERROR: ${describeError(error)}`);
    await applyLanguage('en');
  }
};

/**
 * Stores the user's choice, or throws if the storage is full or blocked. It takes effect when the app restarts, so that
 * no screen mixes two languages.
 */
export const switchLanguage = (code: LanguageCode | 'system') => locale.setStoredLanguageCode(code);

/** Compares texts by the rules of the app's language: `rows.sort((a, b) => compareTexts(a.label, b.label))`. */
export const compareTexts = (a: string, b: string) => a.localeCompare(b, catalogue.locale);
