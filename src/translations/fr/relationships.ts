/*
 * Provides the French texts for relationships between contacts: the current and inactive lists,
 * the filter by contact type, the form to create or edit one, and the dialogs to delete, disable
 * or enable it. All entries are plain strings keyed by dotted names, and the type of the English
 * map makes the compiler reject a missing or unknown key. The three dialogs follow one pattern, a
 * title that names the person and a subtitle that asks for confirmation, so a change of tone
 * should cover all three.
 */
import type {relationships as english} from '../en/relationships';

/**
 * Only the alert titles contain %{name}; the subtitles are fixed sentences. duplicateRelationship
 * uses %{count} in a single string for every number, with optional endings in brackets, unlike the
 * French comment totals, which have separate plural forms. from, to and endDateNow are lower case
 * because they are fragments, able to form a range such as "de 2019 à maintenant". updateError and
 * createError stay separate so that the user learns which operation failed.
 */
export const relationships: typeof english = {
  'relationships.relationshipsScreen.screenTitle': 'Relations',
  'relationships.relationshipsScreen.endDateNow': 'maintenant',
  'relationships.relationshipsScreen.current': 'Actuel',
  'relationships.relationshipsScreen.inActive': 'Inactif',
  'relationships.relationshipsScreen.seeInactive': 'Voir inactif',
  'relationships.relationshipsScreen.seeCurrent': 'Voir actuel',
  'relationships.relationshipsScreen.errors.deleteError':
    "Erreur lors de la suppression de la relation. Réessayer s'il vous plait.",
  'relationships.relationshipsScreen.from': 'de',
  'relationships.relationshipsScreen.to': 'à',
  'relationships.inactiveListScreen.screenTitle': 'Relations inactives',
  'relationships.filter.title': 'Filtre',
  'relationships.filter.applyFilter': 'Appliquer le filtre',
  'relationships.filter.clearFilter': 'Clair',
  'relationships.filter.contact': 'Les Contacts',
  'relationships.filter.organization': 'Les Organisations',
  'relationships.filter.household': 'Ménages',
  'relationships.createRelationScreen.screenTitle': 'Créer une relation',
  'relationships.createRelationScreen.screenEditTitle': 'Modifier la relation',
  'relationships.createRelationScreen.contactsPickerHeader': 'Contact(s)',
  'relationships.createRelationScreen.relationshipType': 'Type de relation',
  'relationships.createRelationScreen.validation.selectType': 'Sélectionner le type de relation...',
  'relationships.createRelationScreen.validation.selectContacts': 'Sélectionner les contacts assignés',
  'relationships.createRelationScreen.validation.errors.title': 'Sélectionner le type de relation',
  'relationships.createRelationScreen.alert.deleteAlertTitle': 'Voulez-vous supprimer la relation pour %{name}?',
  'relationships.createRelationScreen.alert.deleteAlertSubtitle': 'Êtes-vous sûr de vouloir supprimer cette relation?',
  'relationships.createRelationScreen.alert.disableAlertTitle': 'Voulez-vous désactiver la relation pour %{name}?',
  'relationships.createRelationScreen.alert.disableAlertSubtitle':
    'Êtes-vous sûr de vouloir désactiver cette relation?',
  'relationships.createRelationScreen.alert.enableAlertTitle': 'Voulez-vous activer la relation pour %{name}?',
  'relationships.createRelationScreen.alert.enableAlertSubtitle': 'Êtes-vous sûr de vouloir activer cette relation?',
  'relationships.createRelationScreen.deleteButtonTitle': 'Supprimer la relation',
  'relationships.createRelationScreen.disableButtonTitle': 'Désactiver la relation',
  'relationships.createRelationScreen.error.errorTitle': 'Erreur',
  'relationships.createRelationScreen.error.updateError':
    "Erreur de mise à jour de la relation. Réessayer, s'il vous plaît.",
  'relationships.createRelationScreen.error.createError':
    "Erreur lors de la création de la relation. Réessayer, s'il vous plaît.",
  'relationships.createRelationScreen.error.duplicateRelationship':
    "%{count} relation (s) n'était(ont) pas été créée(s) parce qu'elle existe déjà.",
  'relationships.emptyScreen.noRelations': "Vous n'avez pas de relations",
  'relationships.emptyScreen.noRelationsOfContact': "Ce contact n'a pas de relations",
};
