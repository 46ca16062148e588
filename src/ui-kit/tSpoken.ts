import {catalogue} from '#/core/i18n/catalogue';
import type {LanguageCode} from '#/core/i18n/languages';
import {t, type MessageKey} from '#/core/i18n/t';

type Word = Record<Exclude<LanguageCode, 'en-GB'>, string>;

/** Texts for screen readers only: names of icons for which the app has no other text. */
const words = {
  menu: {en: 'Menu', uk: 'Меню', de: 'Menü', fr: 'Menu', hu: 'Menü', it: 'Menu', es: 'Menú', nl: 'Menu'},
  favourites: {
    en: 'Favourites',
    uk: 'Обране',
    de: 'Favoriten',
    fr: 'Favoris',
    hu: 'Kedvencek',
    it: 'Preferiti',
    es: 'Favoritos',
    nl: 'Favorieten',
  },
  send: {
    en: 'Send',
    uk: 'Надіслати',
    de: 'Senden',
    fr: 'Envoyer',
    hu: 'Küldés',
    it: 'Invia',
    es: 'Enviar',
    nl: 'Verzenden',
  },
  wait: {
    en: 'Please wait',
    uk: 'Зачекайте, будь ласка',
    de: 'Bitte warten',
    fr: 'Veuillez patienter',
    hu: 'Kérjük, várjon',
    it: 'Attendere prego',
    es: 'Espere, por favor',
    nl: 'Even geduld',
  },
} satisfies Record<string, Word>;

export type SpokenKey = MessageKey | keyof typeof words;

const isWord = (key: SpokenKey): key is keyof typeof words => Object.hasOwn(words, key);

/** Returns the name of a control for screen readers, in the app's language. */
export const tSpoken = (key: SpokenKey): string => {
  if (!isWord(key)) return t(key);
  return words[key][catalogue.locale === 'en-GB' ? 'en' : catalogue.locale];
};
