/*
 * Contains the Italian texts for current groups, past groups, smart groups and group search.
 * Titles and errors are templates that take a user name and a group name, while the remaining
 * entries are fixed labels.
 */
import type {groups as english} from '../en/groups';

/**
 * Both %{userName} and %{groupName} must stay in each template that has them, or the user cannot
 * tell whom or which group it concerns: X and Y give "Rimuovere X da Y?". Removal and deletion ask
 * different questions but share one error wording under two keys. Rejoining from past groups has
 * its own title and button.
 */
export const groups: typeof english = {
  'groups.groupsScreen.screenTitle': 'Gruppi',
  'groups.groupsScreen.seePast': 'Vedi passato',
  'groups.groupsScreen.activeGroups': 'Gruppi attivi',
  'groups.groupsScreen.actualAdedBy': 'Aggiunto da',
  'groups.groupsScreen.pastDeletedBy': 'Cancellato da',
  'groups.groupsScreen.emptyScreen': 'Gruppi non trovati',
  'groups.groupsScreen.rejoinTitle': 'Riunisci',
  'groups.groupsScreen.deleteTitle': 'Elimina',
  'groups.groupsScreen.removeTitle': 'Rimuovi',
  'groups.groupsScreen.alert.title': 'Rimuovere %{userName} da %{groupName}?',
  'groups.groupsScreen.alert.accept': 'Rimuovi',
  'groups.groupsScreen.alert.deleteTitle': 'Eliminare %{userName} da %{groupName}?',
  'groups.groupsScreen.alert.acceptDelete': 'Elimina',
  'groups.groupsScreen.alert.removeError':
    'Errore nella rimozione di %{userName} da %{groupName}. Per favore, riprova.',
  'groups.groupsScreen.alert.rejoinError': "Errore nell'aggiunta di %{userName} a %{groupName}. Per favore, riprova.",
  'groups.groupsScreen.alert.deleteError':
    'Errore nella rimozione di %{userName} da %{groupName}. Per favore, riprova.',
  'groups.groupsScreen.addButton': 'Aggiungere',
  'groups.pastGroupsScreen.screenTitle': 'Gruppi precedenti',
  'groups.pastGroupsScreen.emptyScreen': 'Gruppi precedenti non trovati',
  'groups.pastGroupsScreen.alert.title': 'Aggiungere %{userName} di nuovo in %{groupName}?',
  'groups.pastGroupsScreen.alert.accept': 'Riunisci',
  'groups.smartGroupsScreen.screenTitle': 'Smart groups',
  'groups.smartGroupsScreen.detailsScreenTitle': 'Dettagli Smart Group',
  'groups.smartGroupsScreen.emptyScreen': 'Smart Group non trovato',
  'groups.search.placeholder': 'Trova gruppo',
  'groups.emptyScreen.title': 'Questo gruppo è stato cancellato o non esiste ancora',
  'groups.emptyScreen.description': 'Inserisci il nome corretto del gruppo o creane uno nuovo in Quillery',
};
