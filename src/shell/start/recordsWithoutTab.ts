import {engine} from '#/core/navigation/engine';
import {NavigationService} from '#/core/navigation/NavigationService';
import {DeepLinks, type DeepLinkHandler} from '#/core/services/DeepLinks';

/** The page for each type of record, and the name of its prop for the record's id. */
const pages: Record<string, {screen: string; idName: string}> = {
  Activity: {screen: 'activities.ActivityDetails', idName: 'activityId'},
  Case: {screen: 'cases.CaseDetails', idName: 'caseId'},
  Event: {screen: 'events.EventDetails', idName: 'eventId'},
};

const follow: DeepLinkHandler = ({link, payload}) => {
  const isLoggedIn = NavigationService.currentRootScreen === NavigationService.MAIN_TABS_ID;
  if (!isLoggedIn || !payload || !Object.hasOwn(pages, link)) return false;
  const {screen, idName} = pages[link];
  const [feature] = screen.split('.');
  const tabs = engine.getLayout().layers[0]?.tabs ?? [];
  if (tabs.some((tab) => tab.screen.startsWith(`fernhop.${feature}.`))) return false;
  void NavigationService.showModal(screen, {passProps: {[idName]: payload}, isAutomatic: true});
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
