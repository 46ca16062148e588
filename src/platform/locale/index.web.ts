import type {Locale} from './types';

const KEY = 'fernhop.languageCode';

export const locale: Locale = {
  getPreferredLanguages: () => [...(globalThis.navigator?.languages ?? ['en'])],
  getStoredLanguageCode: () => {
    try {
      return localStorage.getItem(KEY) ?? '';
    } catch {
      return ''; // No storage, or refused by the browser: the language follows the browser's.
    }
  },
  setStoredLanguageCode: (code) => localStorage.setItem(KEY, code),
  getDecimalSeparator: () =>
    new Intl.NumberFormat(locale.getPreferredLanguages()[0]).formatToParts(1.5).find(({type}) => type === 'decimal')
      ?.value ?? '.',
  announceLanguage: (code) => {
    document.documentElement.lang = code;
  },
};
