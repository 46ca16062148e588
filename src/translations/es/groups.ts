/*
 * Gives the Spanish texts for current, past and smart groups, along with the confirmations and
 * failures for removing, deleting and rejoining. Key names are checked against the English map at
 * compile time, while the placeholders inside the texts are not. Removing and deleting have
 * separate titles and buttons here, but their error messages share the same wording.
 */
import type {groups as english} from '../en/groups';

/**
 * %{userName} and %{groupName} are filled in at display time, so their names must stay as they
 * are, though they may move within a sentence. With Ana and Socios, alert.title reads "¿Remover
 * Ana de Socios?" and alert.deleteTitle reads "¿Eliminar Ana de Socios?". This map uses the %{...}
 * form, whereas the PIN texts use {{...}}; keep the form already present in each string.
 */
export const groups: typeof english = {
  'groups.groupsScreen.screenTitle': 'Grupos',
  'groups.groupsScreen.seePast': 'Ver mas halla',
  'groups.groupsScreen.activeGroups': 'Grupos activos',
  'groups.groupsScreen.actualAdedBy': 'Añadido por',
  'groups.groupsScreen.pastDeletedBy': 'Eliminado por',
  'groups.groupsScreen.emptyScreen': 'Grupos actuales no encontrados',
  'groups.groupsScreen.rejoinTitle': 'Reincorporarse',
  'groups.groupsScreen.deleteTitle': 'Borrar',
  'groups.groupsScreen.removeTitle': 'Remover',
  'groups.groupsScreen.alert.title': '¿Remover %{userName} de %{groupName}?',
  'groups.groupsScreen.alert.accept': 'Remover',
  'groups.groupsScreen.alert.deleteTitle': '¿Eliminar %{userName} de %{groupName}?',
  'groups.groupsScreen.alert.acceptDelete': 'Borrar',
  'groups.groupsScreen.alert.removeError':
    'Error al eliminar %{userName} de %{groupName}. Por favor, inténtalo de nuevo.',
  'groups.groupsScreen.alert.rejoinError': 'Error al añadir %{userName} a %{groupName}. Por favor, inténtalo de nuevo.',
  'groups.groupsScreen.alert.deleteError':
    'Error al eliminar %{userName} de %{groupName}. Por favor, inténtalo de nuevo.',
  'groups.groupsScreen.addButton': 'Agregar',
  'groups.pastGroupsScreen.screenTitle': 'Grupos pasados',
  'groups.pastGroupsScreen.emptyScreen': 'Grupos pasados no encontrados',
  'groups.pastGroupsScreen.alert.title': '¿Añadir %{userName} de vuelta a %{groupName}?',
  'groups.pastGroupsScreen.alert.accept': 'Reincorporarse',
  'groups.smartGroupsScreen.screenTitle': 'Grupos inteligentes',
  'groups.smartGroupsScreen.detailsScreenTitle': 'Detalles del grupo inteligente',
  'groups.smartGroupsScreen.emptyScreen': 'Grupos inteligentes no encontrados',
  'groups.search.placeholder': 'Buscar grupo',
  'groups.emptyScreen.title': 'Este grupo ha sido eliminado o no existe aún',
  'groups.emptyScreen.description': 'Escriba el nombre del grupo correcto o cree uno nuevo en Quillery',
};
