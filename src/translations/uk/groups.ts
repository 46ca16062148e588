/*
 * Ukrainian texts for current, past and smart groups: titles, search, empty states, and the
 * questions and errors around adding, removing, deleting and rejoining a person.
 */
import type {groups as english} from '../en/groups';

/**
 * Names are filled in by marker, so %{userName} and %{groupName} may change places in a sentence
 * but not their spelling: Ann and Choir give "Вилучити Ann з групи Choir?". Titles and buttons
 * keep two verbs apart, "Вилучити" for removing and "Видалити" for deleting, and a question must
 * use the same one as its button. "Додано " and "Видалено " end in a space that keeps them apart
 * from whatever is put after them.
 */
export const groups: typeof english = {
  'groups.groupsScreen.screenTitle': 'Групи',
  'groups.groupsScreen.seePast': 'Див. минулі',
  'groups.groupsScreen.activeGroups': 'Поточні Групи',
  'groups.groupsScreen.actualAdedBy': 'Додано ',
  'groups.groupsScreen.pastDeletedBy': 'Видалено ',
  'groups.groupsScreen.emptyScreen': 'Поточних груп не знайдено',
  'groups.groupsScreen.rejoinTitle': 'Доєднати',
  'groups.groupsScreen.deleteTitle': 'Видалити',
  'groups.groupsScreen.removeTitle': 'Вилучити',
  'groups.groupsScreen.alert.title': 'Вилучити %{userName} з групи %{groupName}?',
  'groups.groupsScreen.alert.accept': 'Вилучити',
  'groups.groupsScreen.alert.deleteTitle': 'Видалити %{userName} з групи %{groupName}?',
  'groups.groupsScreen.alert.acceptDelete': 'Видалити',
  'groups.groupsScreen.alert.removeError':
    'Помилка при видаленні %{userName} з %{groupName}. Будь ласка, спробуйте знову.',
  'groups.groupsScreen.alert.rejoinError':
    'Помилка при додаванні %{userName} до %{groupName}. Будь ласка, спробуйте знову.',
  'groups.groupsScreen.alert.deleteError':
    'Помилка при видаленні %{userName} з %{groupName}. Будь ласка, спробуйте знову.',
  'groups.groupsScreen.addButton': 'Додати',
  'groups.pastGroupsScreen.screenTitle': 'Минулі Групи',
  'groups.pastGroupsScreen.emptyScreen': 'Минулих груп не знайдено',
  'groups.pastGroupsScreen.alert.title': 'Доєднати %{userName} до групи %{groupName}?',
  'groups.pastGroupsScreen.alert.accept': 'Доєднати',
  'groups.smartGroupsScreen.screenTitle': 'Смарт групи',
  'groups.smartGroupsScreen.detailsScreenTitle': 'Деталі смарт групи',
  'groups.smartGroupsScreen.emptyScreen': 'Смарт груп не знайдено',
  'groups.search.placeholder': 'Знайти групу',
  'groups.emptyScreen.title': 'Ця група була видалена або ще не створена',
  'groups.emptyScreen.description': 'Будь ласка, введіть правильну назву групи або створіть нову в Quillery',
};
