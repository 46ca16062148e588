export type Locale = {
  /** The phone's languages, the preferred one first: `de-DE`, `en-GB`. */
  getPreferredLanguages(): string[];
  /** Returns the language code that the user chose in the app, or an empty string. Read once at the app's start. */
  getStoredLanguageCode(): string;
  setStoredLanguageCode(code: string): void;
  getDecimalSeparator(): string;
  /** Sets the page's language, so that browsers read it aloud correctly and don't offer a translation. */
  announceLanguage(code: string): void;
};
