export type Locale = {
  /** The phone's languages, the preferred one first: `de-DE`, `en-GB`. */
  getPreferredLanguages(): string[];
  /** Language code the user chose in the app, or an empty text. Read once when the app starts. */
  getStoredLanguageCode(): string;
  setStoredLanguageCode(code: string): void;
  getDecimalSeparator(): string;
  /** Says which language the app speaks: a browser reads its page aloud by that, and offers no translation. */
  announceLanguage(code: string): void;
};
