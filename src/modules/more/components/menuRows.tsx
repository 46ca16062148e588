import {AppConfig} from '#/core/config/AppConfig';
import {buildSettings} from '#/core/config/buildSettings';
import {t, type MessageKey} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import type {Id} from '#/core/utils/values';
import {Icons, type IconName} from '#/icons/Icons';
import {MenuButton} from '#/ui-kit/buttons/MenuButton';
import {openAddress} from '#/ui-kit/contact/openAddress';
import type {RowTable} from '#/ui-kit/lists/ConfiguredList';

import {isNewsShown, type Access} from '../conditions';

/** Rows with links that open outside the app, for all menus. */
export const linkRows: RowTable = {
  'rate-app': () => (
    <MenuButton
      title={t('more.screenMore.rateApp')}
      testID="MoreScreen.RateApp"
      onPress={() => {
        const {appStoreLink, playStoreLink} = buildSettings;
        void openAddress(DeviceMetrics.isIOS ? appStoreLink : playStoreLink, 'Opening rate app link error:');
      }}
    />
  ),
  'privacy-terms': () => (
    <MenuButton
      title={t('more.screenMore.privacyTerms')}
      testID="MoreScreen.PrivacyTerms"
      onPress={() => void openAddress(AppConfig.auth.termsLink)}
    />
  ),
  documentation: () => (
    <MenuButton
      title={t('more.screenMore.help')}
      testID="MoreScreen.Documentation"
      onPress={() => void openAddress(buildSettings.documentationLink, 'Opening documentation link error:')}
    />
  ),
};

/** Opens a screen, either pushed on the menu's page or as a modal that replaces the menu. */
export type OpenScreen = (screenId: string, passProps?: Record<string, unknown>) => void;

type Menu = {open: OpenScreen; userId: Id; access: Access; iconSize?: number};
type Entry = {icon: IconName; title: MessageKey; testID?: string; screen: string; passProps?: Record<string, unknown>};

/** Rows that the More screen and the side menu share. */
export const menuRows = ({open, userId, access, iconSize}: Menu): RowTable => {
  const button = ({icon, title, testID, screen, passProps}: Entry) => (
    <MenuButton
      icon={Icons[icon]}
      iconSize={iconSize}
      title={t(title)}
      testID={testID}
      onPress={() => open(screen, passProps)}
    />
  );
  return {
    ...linkRows,
    'contact-list-button': () =>
      button({icon: 'SelectContactIndividual', title: 'more.screenMore.allContacts', screen: 'contacts.Contacts'}),
    'contributions-button': () =>
      button({
        icon: 'Contributions',
        title: 'more.screenMore.contributions',
        screen: 'contributions.Contributions',
        passProps: {contactId: userId},
      }),
    'fb-workplace-button': () =>
      button({
        icon: 'FacebookWorkplace',
        title: 'more.screenMore.facebookWorkplace',
        screen: 'more.WebWorkplace',
        passProps: {uri: buildSettings.workplaceLink},
      }),
    'notifications-button': () =>
      button({icon: 'Notification', title: 'more.screenMore.notifications', screen: 'more.Notifications'}),
    news: () =>
      isNewsShown(access) &&
      button({
        icon: 'News',
        title: 'more.screenMore.news',
        testID: 'MoreScreen.newsButton',
        screen: 'news.News',
        passProps: {title: t('more.screenMore.news')},
      }),
  };
};
