import type {groups as english} from '../en/groups';

export const groups: typeof english = {
  'groups.groupsScreen.screenTitle': 'Groepen',
  'groups.groupsScreen.seePast': 'Zie afgelopen',
  'groups.groupsScreen.activeGroups': 'Actieve groepen',
  'groups.groupsScreen.actualAdedBy': 'Toegevoegd door',
  'groups.groupsScreen.pastDeletedBy': 'Verwijderd door',
  'groups.groupsScreen.emptyScreen': 'Huidige groepen niet gevonden',
  'groups.groupsScreen.rejoinTitle': 'Opnieuw samenvoegen',
  'groups.groupsScreen.deleteTitle': 'Verwijder',
  'groups.groupsScreen.removeTitle': 'Verwijder',
  'groups.groupsScreen.alert.title': '%{userName} uit %{groupName} verwijderen?',
  'groups.groupsScreen.alert.accept': 'Verwijder',
  'groups.groupsScreen.alert.deleteTitle': '%{userName} van %{groupName} verwijderen?',
  'groups.groupsScreen.alert.acceptDelete': 'Verwijder',
  'groups.groupsScreen.alert.removeError':
    'Fout bij het verwijderen van %{userName} van %{groupName}. Probeer het opnieuw.',
  'groups.groupsScreen.alert.rejoinError':
    'Fout bij het toevoegen van %{userName} aan %{groupName}. Probeer het opnieuw.',
  'groups.groupsScreen.alert.deleteError':
    'Fout bij het verwijderen van %{userName} van %{groupName}. Probeer het opnieuw.',
  'groups.groupsScreen.addButton': 'Toevoegen',
  'groups.pastGroupsScreen.screenTitle': 'Vorige groepen',
  'groups.pastGroupsScreen.emptyScreen': 'Vorige groepen niet gevonden',
  'groups.pastGroupsScreen.alert.title': '%{userName} toevoegen aan %{groupName}?',
  'groups.pastGroupsScreen.alert.accept': 'Opnieuw samenvoegen',
  'groups.smartGroupsScreen.screenTitle': 'Slimme groepen',
  'groups.smartGroupsScreen.detailsScreenTitle': 'Slimme groep details',
  'groups.smartGroupsScreen.emptyScreen': 'Slimme groepen niet gevonden',
  'groups.search.placeholder': 'Zoek groep',
  'groups.emptyScreen.title': 'Deze groep is verwijderd of bestaat nog niet',
  'groups.emptyScreen.description': 'U kunt groepen maken in Administer menu Quillery',
};
