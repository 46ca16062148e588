import {ImageAssets} from '#/core/assets/ImageAssets';
import {t, type MessageKey} from '#/core/i18n/t';
import type {NavigationSettings, ScreenPropsById, TabItem} from '#/core/navigation/types';

const tab = (name: string, label: MessageKey, screen: keyof ScreenPropsById, more: Partial<TabItem> = {}): TabItem => ({
  label: t(label),
  screen: `fernhop.${screen}`,
  icon: ImageAssets.get(`tabs/${name}`),
  selectedIcon: ImageAssets.get(`tabs/${name}-active`),
  crmComponent: '',
  ...more,
});

/** Returns this edition's tabs. Called once at the app's start, when labels and pictures are looked up. */
export const navigationSettings = (): Partial<NavigationSettings> => {
  const moreIcon = ImageAssets.get('tabs/more-tab');
  return {
    mainTabsScreensConfig: [
      tab('calendar', 'tabs.calendar', 'calendar.Calendar', {testID: 'navigation.calendarButton'}),
      tab('activities', 'tabs.activities', 'activities.Activities', {testID: 'navigation.activitiesButton'}),
      tab('contacts', 'tabs.contacts', 'contacts.Contacts', {testID: 'navigation.contactsButton'}),
      tab('more-tab', 'tabs.more', 'more.More', {icon: moreIcon, selectedIcon: moreIcon}),
    ],
    publicTabScreensConfig: [
      tab('events', 'tabs.events', 'publicEvents.PublicEvents', {crmComponent: 'publicEvents'}),
      tab('news', 'more.screenMore.news', 'news.News', {crmComponent: 'publicNews'}),
      tab('petitions', 'tabs.petitions', 'publicPetitions.PublicPetitions', {crmComponent: 'publicPetitions'}),
      tab('donations', 'donations.donationsScreen.screenTitle', 'publicDonations.Donations', {
        crmComponent: 'publicDonations',
      }),
    ],
  };
};
