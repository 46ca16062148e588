import {NavigationService} from '#/core/navigation/NavigationService';
import type {ComponentTable} from '#/core/navigation/types';

import {BackNavBarButton} from './BackNavBarButton';
import {FilterButton} from './FilterButton';
import {LogoNavBar} from './LogoNavBar';
import {ProfileNavBarButton} from './ProfileNavBarButton';
import {ScreenTitle} from './ScreenTitle';
import {SearchTitle} from './SearchTitle';
import {topBarButton} from './topBarButton';

/**
 * All components that a screen can use in its top bar, as `fernhop.<name>`. Those that import more code than a simple
 * button have getters, so that they don't slow down the app's start.
 */
export const topBarComponents = {
  BackNavBarButton,
  TopBarCloseButton: topBarButton('Close', 'global.noPublicDisabled'),
  get ScreenTitle() {
    return ScreenTitle;
  },
  get SearchTitle() {
    return SearchTitle;
  },
  SearchNavBarButton: topBarButton('Search', 'common.search'),
  SaveButton: topBarButton('Download', 'activities.creation.doneButton'),
  DrawerToggle: topBarButton('Burger', 'ui.menu', {onPress: () => NavigationService.toggleDrawer()}),
  get ProfileNavBarButton() {
    return ProfileNavBarButton;
  },
  SyncNavBarButton: topBarButton('Sync', 'contacts.userProfile.syncAlertNew'),
  MailNavBarButton: topBarButton('Mail', 'userBioScreenTitle.email', {
    // This screen only exists if an edition adds it.
    onPress: () => void NavigationService.showModal<string>('Mail'),
  }),
  get FilterButton() {
    return FilterButton;
  },
  MoreButton: topBarButton('More', 'tabs.more', {testID: 'MoreButton.container'}),
  AddActivityNavBarButton: topBarButton('Add', 'cases.details.addActivity'),
  AddItemNavBarButton: topBarButton('Add', 'cases.details.addActivity'),
  EditActivityNavBarButton: topBarButton('Edit', 'linkRow.edit'),
  // Named "Archive", as deleted records go to the site's archive.
  DeleteActivityNavBarButton: topBarButton('Delete', 'notes.detailsScreen.alert.submit'),
  ScanQrCodeButton: topBarButton('QrCode', 'auth.tooltip.second.title'),
  TicketButton: topBarButton('Ticket', 'events.ticket.yourTicket'),
  FeaturedButton: topBarButton('Favourite', 'ui.favourites'),
  FeaturedFilledButton: topBarButton('Favourite', 'ui.favourites', {filled: true}),
  FeaturedFilterButton: topBarButton('FavouriteFilter', 'ui.favourites'),
  FeaturedFilterFilledButton: topBarButton('FavouriteFilter', 'ui.favourites', {filled: true}),
  LoginNavBarButton: topBarButton('Login', 'auth.secondaryAuth.buttonTitle'),
  get LogoNavBar() {
    return LogoNavBar;
  },
  MembershipCardButton: topBarButton('MembershipCard', 'memberships.membershipCardScreen.screenTitle'),
} satisfies ComponentTable;
