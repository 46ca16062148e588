/**
 * French labels for shared interface elements and the calendar formats for nearby dates. The day
 * words stand in square brackets so that the formatter prints them as they are, while LT and dddd
 * are replaced by the local time and the weekday: yesterday at 09:15 can read "Hier, 09:15". The
 * object is not checked against an English type, so keep its keys in step by hand.
 */
export const ui = {
  'ui.menu': 'Menu',
  'ui.favourites': 'Favoris',
  'ui.send': 'Envoyer',
  'ui.wait': 'Veuillez patienter',
  'ui.date.today': '[Aujourd’hui], LT',
  'ui.date.yesterday': '[Hier], LT',
  'ui.date.tomorrow': '[Demain], LT',
  'ui.date.lastWeek': 'dddd, LT',
  'ui.date.nextWeek': 'dddd, LT',
};
