import {File, Paths} from 'expo-file-system';
import {getLocales} from 'expo-localization';

import type {Locale} from './types';

// A separate file: it is read before the first text is shown, and must survive a logout, which clears the storage.
const openFile = () => new File(Paths.document, 'language-code.txt');

export const locale: Locale = {
  getPreferredLanguages: () => getLocales().map(({languageTag}) => languageTag),
  getStoredLanguageCode: () => {
    try {
      const file = openFile();
      return file.exists ? file.textSync() : '';
    } catch (error) {
      console.warn('The chosen language cannot be read:', error);
      return '';
    }
  },
  setStoredLanguageCode: (code) => openFile().write(code),
  getDecimalSeparator: () => getLocales()[0]?.decimalSeparator ?? '.',
  announceLanguage: () => undefined,
};
