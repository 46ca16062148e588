import type {groups as english} from '../en/groups';

export const groups: typeof english = {
  'groups.groupsScreen.screenTitle': 'Gruppen',
  'groups.groupsScreen.seePast': 'Vergangenheit ansehen',
  'groups.groupsScreen.activeGroups': 'Aktive Gruppen',
  'groups.groupsScreen.actualAdedBy': 'Hinzugefügt von',
  'groups.groupsScreen.pastDeletedBy': 'Gelöscht von',
  'groups.groupsScreen.emptyScreen': 'Aktuelle Gruppen nicht gefunden',
  'groups.groupsScreen.rejoinTitle': 'Wieder verbinden',
  'groups.groupsScreen.deleteTitle': 'Löschen',
  'groups.groupsScreen.removeTitle': 'Entfernen',
  'groups.groupsScreen.alert.title': '%{userName} von %{groupName} entfernen?',
  'groups.groupsScreen.alert.accept': 'Entfernen',
  'groups.groupsScreen.alert.deleteTitle': '%{userName} von %{groupName} löschen?',
  'groups.groupsScreen.alert.acceptDelete': 'Löschen',
  'groups.groupsScreen.alert.removeError':
    'Fehler beim Entfernen von %{userName} aus %{groupName}. Bitte versuchen Sie es erneut.',
  'groups.groupsScreen.alert.rejoinError':
    'Fehler beim Hinzufügen von %{userName} zu %{groupName}. Bitte versuchen Sie es erneut.',
  'groups.groupsScreen.alert.deleteError':
    'Fehler beim Löschen von %{userName} aus %{groupName}. Bitte versuchen Sie es erneut.',
  'groups.groupsScreen.addButton': 'Hinzufügen',
  'groups.pastGroupsScreen.screenTitle': 'Vergangene Gruppen',
  'groups.pastGroupsScreen.emptyScreen': 'Vergangene Gruppen nicht gefunden',
  'groups.pastGroupsScreen.alert.title': '%{userName} wieder zu %{groupName} hinzufügen?',
  'groups.pastGroupsScreen.alert.accept': 'Wieder verbinden',
  'groups.smartGroupsScreen.screenTitle': 'Smart-Gruppen',
  'groups.smartGroupsScreen.detailsScreenTitle': 'Smart-Gruppen Details',
  'groups.smartGroupsScreen.emptyScreen': 'Smart-Gruppen nicht gefunden',
  'groups.search.placeholder': 'Gruppe finden',
  'groups.emptyScreen.title': 'Diese Gruppe wurde gelöscht oder existiert noch nicht',
  'groups.emptyScreen.description':
    'Bitte den korrekten Gruppennamen eingeben oder eine neue Gruppe in Quillery anlegen',
};
