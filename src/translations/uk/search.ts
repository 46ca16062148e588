/*
 * Ukrainian texts for contact search: the prompt, the heading over recent contacts and the empty
 * result.
 */
import type {search as english} from '../en/search';

export const search: typeof english = {
  'search.nothingFound': 'Нічого не знайдено',
  'search.nothingFoundSubtitle': "Введіть коректне ім'я контакту",
  'search.enterText': 'Тут ви можете здійснювати пошук серед контактів',
  'search.findContact': 'Знайти контакти',
  'search.mostRecentHeaderText': 'Нещодавні контакти',
};
