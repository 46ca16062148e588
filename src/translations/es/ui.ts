/**
 * Spanish labels for shared interface elements, plus calendar formats for dates. Square brackets
 * keep a word literal, LT prints the local time and dddd the weekday name, so today at 14:30 can
 * read "Hoy, 14:30"; without the brackets, letters of the word could be taken as format tokens. No
 * English type is applied here, so a missing key is not reported in this file.
 */
export const ui = {
  'ui.menu': 'Menú',
  'ui.favourites': 'Favoritos',
  'ui.send': 'Enviar',
  'ui.wait': 'Espere, por favor',
  'ui.date.today': '[Hoy], LT',
  'ui.date.yesterday': '[Ayer], LT',
  'ui.date.tomorrow': '[Mañana], LT',
  'ui.date.lastWeek': 'dddd, LT',
  'ui.date.nextWeek': 'dddd, LT',
};
