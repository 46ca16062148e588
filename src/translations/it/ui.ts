export const ui = {
  'ui.menu': 'Menu',
  'ui.favourites': 'Preferiti',
  'ui.send': 'Invia',
  'ui.wait': 'Attendere prego',
  'ui.date.today': '[Oggi], LT',
  'ui.date.yesterday': '[Ieri], LT',
  'ui.date.tomorrow': '[Domani], LT',
  'ui.date.lastWeek': 'dddd, LT',
  'ui.date.nextWeek': 'dddd, LT',
};
