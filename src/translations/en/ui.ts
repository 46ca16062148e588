export const ui = {
  // Names of icon buttons and the like, for screen readers.
  'ui.menu': 'Menu',
  'ui.favourites': 'Favourites',
  'ui.send': 'Send',
  'ui.wait': 'Please wait',
  // Formats of the date library, with texts in brackets. Where the word for "at" depends on the time, use a comma.
  'ui.date.today': '[Today at] LT',
  'ui.date.yesterday': '[Yesterday at] LT',
  'ui.date.tomorrow': '[Tomorrow at] LT',
  'ui.date.lastWeek': '[Last] dddd [at] LT',
  'ui.date.nextWeek': 'dddd [at] LT',
};
