/**
 * Combines short Hungarian interface labels with date patterns. Square brackets mark literal text:
 * without them, "Ma" would be read as month and am/pm tokens. LT prints the localized time and
 * dddd the full weekday name.
 */
export const ui = {
  'ui.menu': 'Menü',
  'ui.favourites': 'Kedvencek',
  'ui.send': 'Küldés',
  'ui.wait': 'Kérjük, várjon',
  'ui.date.today': '[Ma], LT',
  'ui.date.yesterday': '[Tegnap], LT',
  'ui.date.tomorrow': '[Holnap], LT',
  'ui.date.lastWeek': 'dddd, LT',
  'ui.date.nextWeek': 'dddd, LT',
};
