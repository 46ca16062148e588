/*
 * Spanish texts for contact search: the prompt before typing, the heading for recent contacts, and
 * the message with its hint when nothing matches.
 */
import type {search as english} from '../en/search';

export const search: typeof english = {
  'search.nothingFound': 'No se ha encontrado nada',
  'search.nothingFoundSubtitle': 'Por favor, escriba el nombre de contacto correcto',
  'search.enterText': 'Aquí puede buscar contactos',
  'search.findContact': 'Buscar contactos',
  'search.mostRecentHeaderText': 'Contactos recientes',
};
