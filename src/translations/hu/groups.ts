/*
 * Contains the Hungarian texts for a contact's current and past groups, smart groups and group
 * search. Confirmation titles and error messages carry %{userName} and %{groupName} tokens, which
 * are replaced by real names before display. The English type keeps the keys aligned.
 */
import type {groups as english} from '../en/groups';

/**
 * Case endings sit on the fixed word "csoport", not on the token, so a group name can be inserted
 * unchanged: X and Y give "X eltávolítása a Y csoportból?". Removing and deleting have different
 * titles and buttons, yet removeError and deleteError share the same wording, so a change to one
 * usually belongs in both.
 */
export const groups: typeof english = {
  'groups.groupsScreen.screenTitle': 'Csoportok',
  'groups.groupsScreen.seePast': 'Korábbi adatok megtekintése',
  'groups.groupsScreen.activeGroups': 'Aktív csoportok',
  'groups.groupsScreen.actualAdedBy': 'Hozzáadó',
  'groups.groupsScreen.pastDeletedBy': 'Törlő',
  'groups.groupsScreen.emptyScreen': 'Élő csoportot nem találtunk',
  'groups.groupsScreen.rejoinTitle': 'Újra csatlakozás',
  'groups.groupsScreen.deleteTitle': 'Törlés',
  'groups.groupsScreen.removeTitle': 'Eltávolítás',
  'groups.groupsScreen.alert.title': '%{userName} eltávolítása a %{groupName} csoportból?',
  'groups.groupsScreen.alert.accept': 'Eltávolítás',
  'groups.groupsScreen.alert.deleteTitle': '%{userName} törlése a %{groupName} csoportból?',
  'groups.groupsScreen.alert.acceptDelete': 'Törlés',
  'groups.groupsScreen.alert.removeError':
    'A %{userName} eltávolítása a %{groupName} csoportból sikertelen. Kérem próbálja meg újra.',
  'groups.groupsScreen.alert.rejoinError':
    'A %{userName} hozzáadása a %{groupName} csoporthoz sikertelen. Kérem próbálja meg újra.',
  'groups.groupsScreen.alert.deleteError':
    'A %{userName} eltávolítása a %{groupName} csoportból sikertelen. Kérem próbálja meg újra.',
  'groups.groupsScreen.addButton': 'Hozzáadás',
  'groups.pastGroupsScreen.screenTitle': 'Korábbi csoportok',
  'groups.pastGroupsScreen.emptyScreen': 'Korábbi csoportokat nem találtam',
  'groups.pastGroupsScreen.alert.title': '%{userName} újra hozzáadása a %{groupName} csoporthoz?',
  'groups.pastGroupsScreen.alert.accept': 'Újra csatlakozás',
  'groups.smartGroupsScreen.screenTitle': 'Okos csoportok',
  'groups.smartGroupsScreen.detailsScreenTitle': 'Okos csoport részletei',
  'groups.smartGroupsScreen.emptyScreen': 'Nem találtam okos csoportot',
  'groups.search.placeholder': 'Csoport keresés',
  'groups.emptyScreen.title': 'Ez az csoport törlésre került vagy még nem létezik',
  'groups.emptyScreen.description': 'Kérem adjon meg helyes csoport nevet vagy hozzon létre újat a Quillery-ben',
};
