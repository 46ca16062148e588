/*
 * French texts for contact search: the initial prompt, the recent contacts heading, and the
 * message with its hint for a search without results.
 */
import type {search as english} from '../en/search';

export const search: typeof english = {
  'search.nothingFound': "Rien n'a été trouvé",
  'search.nothingFoundSubtitle': "Tapez le nom de contact correct, s'il vous plaît",
  'search.enterText': 'Ici vous pouvez rechercher des contacts',
  'search.findContact': 'Trouver des contacts',
  'search.mostRecentHeaderText': 'Contacts récents',
};
