import {useAppSelector} from '#/core/store/useAppSelector';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import {leaveButton, useTopBar, useTopBarPress} from './hooks';
import {NavigationService} from './NavigationService';
import type {ScreenProps, TopBarButton} from './types';

type FeatureBar = {
  /** The feature's name, which is shown if the page is a modal. */
  title: string;
  /** Shows `title` in other pages, too: a contact's calendar, for example, has the contact's name. */
  isNamed?: boolean;
  rightButtons?: TopBarButton[];
  /** Prefix of the left button's `testID`, such as `contacts.burger-button`, and of the buttons' ids. */
  name?: string;
  /** `testID` of the back button, if it has another prefix. */
  backTestID?: string;
};

/**
 * Sets the top bar of a feature's first page. A tab has the site's name and the menu button. A modal, opened from a
 * contact's page for example, has the feature's name and a back arrow. Pushed pages have a back arrow anyway.
 */
export const useFeatureBar = (
  {componentId, isModal, isPushed}: ScreenProps,
  {title, isNamed = isModal, rightButtons, name = 'cases', backTestID}: FeatureBar,
): void => {
  const siteName = useAppSelector(({global}) => global.system.site_name ?? '');
  const menu: TopBarButton = {id: `${name}-burger`, testID: `${name}.burger-button`, component: 'fernhop.DrawerToggle'};
  const left = isModal ? {...leaveButton({componentId}), testID: backTestID ?? `${name}.BackButton`} : menu;
  useTopBar(componentId, {
    title: isNamed ? title : siteName,
    // Without buttons on the right, a title that fills the rest of the bar would not be centred on the page.
    titleFills: DeviceMetrics.isAndroid && Boolean(rightButtons?.length),
    rightButtons,
    ...(!isPushed && {leftButtons: [left]}),
  });
  // An edition may add this button on the right.
  useTopBarPress(componentId, (buttonId) => {
    if (buttonId === `${name}-profile`) void NavigationService.showModal('contacts.UserProfile');
  });
};
