export const ui = {
  'ui.menu': 'Menü',
  'ui.favourites': 'Favoriten',
  'ui.send': 'Senden',
  'ui.wait': 'Bitte warten',
  'ui.date.today': '[Heute], LT',
  'ui.date.yesterday': '[Gestern], LT',
  'ui.date.tomorrow': '[Morgen], LT',
  'ui.date.lastWeek': 'dddd, LT',
  'ui.date.nextWeek': 'dddd, LT',
};
