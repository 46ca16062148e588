import type {search as english} from '../en/search';

export const search: typeof english = {
  'search.nothingFound': 'Nichts gefunden',
  'search.nothingFoundSubtitle': 'Bitte tippen Sie den korrekten Kontaktnamen',
  'search.enterText': 'Hier können Sie nach Kontakten suchen',
  'search.findContact': 'Kontakte finden',
  'search.mostRecentHeaderText': 'Letzte Kontakte',
};
