/**
 * Ukrainian menu words and date formats, where square brackets hold literal text, LT is the local
 * time and dddd the weekday.
 */
export const ui = {
  'ui.menu': 'Меню',
  'ui.favourites': 'Обране',
  'ui.send': 'Надіслати',
  'ui.wait': 'Зачекайте, будь ласка',
  'ui.date.today': '[Сьогодні], LT',
  'ui.date.yesterday': '[Вчора], LT',
  'ui.date.tomorrow': '[Завтра], LT',
  'ui.date.lastWeek': 'dddd, LT',
  'ui.date.nextWeek': 'dddd, LT',
};
