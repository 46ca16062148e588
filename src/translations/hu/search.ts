/*
 * Supplies the Hungarian texts for contact search: the prompt, the recent contacts heading and the
 * no-match message.
 */
import type {search as english} from '../en/search';

export const search: typeof english = {
  'search.nothingFound': 'Nincs találat',
  'search.nothingFoundSubtitle': 'Kérem, helyes kapcsolat nevet adjon meg',
  'search.enterText': 'Itt kereshet kapcsolatokat',
  'search.findContact': 'Kapcsolat keresése',
  'search.mostRecentHeaderText': 'Legújabb kapcsolatok',
};
