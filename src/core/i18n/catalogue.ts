import {describeError} from '#/core/utils/describeError';
import {locale} from '#/platform/locale';

import {DateLocales} from './DateLocales';
import {isLanguageCode, languageOfPhone, languages, type LanguageCode} from './languages';
import {setMessages} from './t';

type Catalogue = {
  /** The language that the app speaks until its next start. */
  locale: LanguageCode;
  /** What the user chose in the settings: a language, or to follow the phone. */
  userLanguageCode: LanguageCode | 'system';
};

export const catalogue: Catalogue = {locale: 'en', userLanguageCode: 'system'};

/** Changes nothing before all parts of the language have arrived. */
const speak = async (language: LanguageCode) => {
  const {texts, dates} = languages[language];
  const [messages] = await Promise.all([texts(), dates()]);
  // eslint-disable-next-line react-hooks/rules-of-hooks -- a plain function in spite of its name
  await DateLocales.useLocale(language);
  setMessages(messages);
  locale.announceLanguage(language);
  catalogue.locale = language;
};

/**
 * Sets texts and dates to the user's language. Start awaits it before anything looks a text up, so it never fails:
 * when a language can't be fetched, on a bad connection in a browser, the app speaks English this time.
 */
export const loadCatalogue = async () => {
  const stored = locale.getStoredLanguageCode();
  const isChosen = isLanguageCode(stored);
  catalogue.userLanguageCode = isChosen ? stored : 'system';
  const language = isChosen ? stored : languageOfPhone(locale.getPreferredLanguages()[0]);
  try {
    await speak(language);
  } catch (error) {
    console.warn(`LOAD LANGUAGE ${language} ERROR: ${describeError(error)}`);
    await speak('en');
  }
};

/** Keeps the user's choice. It takes effect when the app restarts, so that no screen mixes two languages. */
export const switchLanguage = (code: LanguageCode | 'system') => locale.setStoredLanguageCode(code);

/** For sorting rows by what they say: `rows.sort((a, b) => compareTexts(a.label, b.label))`. */
export const compareTexts = (a: string, b: string) => a.localeCompare(b, catalogue.locale);
