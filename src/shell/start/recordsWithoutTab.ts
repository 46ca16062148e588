import {engine} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {DeepLinks, type DeepLinkHandler} from '#/core/services/DeepLinks';

/**
 * The page for each type of record, the name of its prop for the record's id, if it has one, and the feature whose tab
 * opens it, if that isn't the page's own.
 */
const pages: Record<string, {screen: string; idName?: string; feature?: string}> = {
  Activity: {screen: 'activities.ActivityDetails', idName: 'activityId'},
  ActivityInCase: {screen: 'activities.Activities'},
  Case: {screen: 'cases.CaseDetails', idName: 'caseId'},
  Event: {screen: 'events.EventDetails', idName: 'eventId'},
  Participant: {screen: 'events.Events'},
  Relationship: {screen: 'relationships.Relationships', feature: 'contacts'},
  relationshipsInfo: {screen: 'relationships.Relationships', idName: 'contactId', feature: 'contacts'},
};

const follow: DeepLinkHandler = ({link, payload}) => {
  const isLoggedIn = NavigationService.currentRootScreen === NavigationService.MAIN_TABS_ID;
  if (!isLoggedIn || !payload || !Object.hasOwn(pages, link)) return false;
  const {screen, idName, feature = screen.split('.')[0]} = pages[link];
  const tabs = engine.getLayout().layers[0]?.tabs ?? [];
  if (tabs.some((tab) => tab.screen.startsWith(`fernhop.${feature}.`))) return false;
  void NavigationService.showModal(screen, {passProps: idName ? {[idName]: payload} : {}, isAutomatic: true});
  return true;
};

/**
 * A tapped notification opens its record in the feature's tab. If the site's tabs don't include that feature, the
 * record is opened in a modal.
 */
export const followLinksWithoutTab = async () => {
  await NavigationService.firstScreenShown;
  DeepLinks.addListener('deep-link', follow);
};
