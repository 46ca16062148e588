import type {search as english} from '../en/search';

export const search: typeof english = {
  'search.nothingFound': 'Niets gevonden',
  'search.nothingFoundSubtitle': 'Type correcte contact naam',
  'search.enterText': 'Hier kun je zoeken naar contacten',
  'search.findContact': 'Vind сontacten',
  'search.mostRecentHeaderText': 'Recente contacten',
};
