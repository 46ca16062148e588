import type {search as english} from '../en/search';

export const search: typeof english = {
  'search.nothingFound': 'Nessun risultato trovato',
  'search.nothingFoundSubtitle': 'Si prega di inserire il nome corretto del contatto',
  'search.enterText': 'Qui puoi cercare i contatti',
  'search.findContact': 'Cerca contatto',
  'search.mostRecentHeaderText': 'Contatti recenti',
};
