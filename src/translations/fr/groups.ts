/*
 * Gives the French texts for current, past and smart groups and for the dialogs that remove,
 * delete or restore a contact's membership. Matching keys are enforced through the English type.
 * Removal and deletion share the same question and the same error text in French, so only their
 * button labels, "Retirer" and "Supprimer", tell the two actions apart.
 */
import type {groups as english} from '../en/groups';

/**
 * The %{userName} and %{groupName} tokens must keep their exact names, because the compiler checks
 * keys but not the content of strings. For Ana and Membres, pastGroupsScreen.alert.title becomes
 * "Ajouter Ana à nouveau dans Membres?". Since alert.title and alert.deleteTitle are equal here,
 * take care to keep alert.accept and alert.acceptDelete different, or the dialogs would look
 * identical.
 */
export const groups: typeof english = {
  'groups.groupsScreen.screenTitle': 'Groupes',
  'groups.groupsScreen.seePast': 'Voir passé',
  'groups.groupsScreen.activeGroups': 'Groupes actifs',
  'groups.groupsScreen.actualAdedBy': 'Ajouté par',
  'groups.groupsScreen.pastDeletedBy': 'Supprimé par',
  'groups.groupsScreen.emptyScreen': "Les groupes actuels n'ont pas été trouvés",
  'groups.groupsScreen.rejoinTitle': 'Rejoindre',
  'groups.groupsScreen.deleteTitle': 'Supprimer',
  'groups.groupsScreen.removeTitle': 'Retirer',
  'groups.groupsScreen.alert.title': 'Supprimer %{userName} de %{groupName}?',
  'groups.groupsScreen.alert.accept': 'Retirer',
  'groups.groupsScreen.alert.deleteTitle': 'Supprimer %{userName} de %{groupName}?',
  'groups.groupsScreen.alert.acceptDelete': 'Supprimer',
  'groups.groupsScreen.alert.removeError':
    'Erreur lors de la suppression de %{userName} de %{groupName}. Veuillez réessayer.',
  'groups.groupsScreen.alert.rejoinError': "Erreur lors de l'ajout de %{userName} à %{groupName}. Veuillez réessayer.",
  'groups.groupsScreen.alert.deleteError':
    'Erreur lors de la suppression de %{userName} de %{groupName}. Veuillez réessayer.',
  'groups.groupsScreen.addButton': 'Ajouter',
  'groups.pastGroupsScreen.screenTitle': 'Groupes antérieurs',
  'groups.pastGroupsScreen.emptyScreen': 'Groupes passés introuvables',
  'groups.pastGroupsScreen.alert.title': 'Ajouter %{userName} à nouveau dans %{groupName}?',
  'groups.pastGroupsScreen.alert.accept': 'Rejoindre',
  'groups.smartGroupsScreen.screenTitle': 'Groupes intelligents',
  'groups.smartGroupsScreen.detailsScreenTitle': 'Détails du groupe intelligent',
  'groups.smartGroupsScreen.emptyScreen': 'Groupes intelligents introuvables',
  'groups.search.placeholder': 'Rechercher un groupe',
  'groups.emptyScreen.title': "Ce groupe a été supprimé ou n'existe pas encore",
  'groups.emptyScreen.description': 'Veuillez entrer le bon nom de groupe ou en créer un nouveau dans Quillery',
};
