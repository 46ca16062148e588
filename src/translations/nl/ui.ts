export const ui = {
  'ui.menu': 'Menu',
  'ui.favourites': 'Favorieten',
  'ui.send': 'Verzenden',
  'ui.wait': 'Even geduld',
  'ui.date.today': '[Vandaag], LT',
  'ui.date.yesterday': '[Gisteren], LT',
  'ui.date.tomorrow': '[Morgen], LT',
  'ui.date.lastWeek': 'dddd, LT',
  'ui.date.nextWeek': 'dddd, LT',
};
