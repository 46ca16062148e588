import {useAppSelector} from '#/core/store/useAppSelector';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import {leaveButton, useTopBar, useTopBarPress} from './hooks';
import {NavigationService} from './NavigationService';
import type {ScreenProps, TopBarButton} from './types';

type FeatureBar = {
  /** The feature's name, which stands there when the page is a modal. */
  title: string;
  /** That name stands there also when the page is pushed: a contact's own calendar has the contact's name. */
  isNamed?: boolean;
  rightButtons?: TopBarButton[];
  /** Begins the names of the left buttons for tests: `contacts.burger-button`. */
  name?: string;
  /** Where the way back is called after another feature than the menu. */
  backTestID?: string;
};

/**
 * The top bar of a feature's first page. As a tab it has the site's name and the menu; opened as a modal, from a contact's
 * page say, the feature's name and the way back. Pushed on another page it has its arrow anyway.
 */
export const useFeatureBar = (
  {componentId, isModal, isPushed}: ScreenProps,
  {title, isNamed = isModal, rightButtons, name = 'cases', backTestID = `${name}.BackButton`}: FeatureBar,
): void => {
  const siteName = useAppSelector(({global}) => global.system.site_name ?? '');
  const menu: TopBarButton = {id: `${name}-burger`, testID: `${name}.burger-button`, component: 'fernhop.DrawerToggle'};
  const left = isModal ? {...leaveButton({componentId}), testID: backTestID} : menu;
  useTopBar(componentId, {
    title: isNamed ? title : siteName,
    titleFills: DeviceMetrics.isAndroid,
    rightButtons,
    ...(!isPushed && {leftButtons: [left]}),
  });
  // One of the buttons that an edition may add on the right.
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === `${name}-profile`) void NavigationService.showModal('contacts.UserProfile');
  });
};
