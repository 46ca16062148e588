import {Fragment} from 'react';

import {ImageAssets} from '#/core/assets/ImageAssets';
import {AppConfig} from '#/core/config/AppConfig';
import {t, tFeature} from '#/core/i18n/t';
import {leaveButton, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {enabledFeatures, getFeatureScreen} from '#/core/utils/features';
import {Icons} from '#/icons/Icons';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {MenuButton} from '#/ui-kit/buttons/MenuButton';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {Container} from '#/ui-kit/Container';
import {ConfiguredList, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {usePermissionAndSystem} from '#/ui-kit/status/PermissionAndSystem';
import type {PictureSource} from '#/ui-kit/WebImage';

import {LogoutButton} from '../components/LogoutButton';
import {menuRows, type OpenScreen} from '../components/menuRows';

/** The user's features, the site's news, settings and links as one list. */
export default function More(page: ScreenProps) {
  const {componentId} = page;
  const {userContactId: userId, ...access} = usePermissionAndSystem();
  const contact = useAppSelector(ContactsSelectors.contact(userId));
  const enabled = useAppSelector(({global}) => global.enabledBackendComponents);

  const ownButtons = DeviceMetrics.isIOS ? AppConfig.more.leftButtons : [];
  useTopBar(componentId, {
    title: access.system.site_name,
    titleFills: DeviceMetrics.isAndroid,
    // Custom buttons replace the page's back arrow, so it has to be one of them.
    leftButtons: ownButtons.length ? [leaveButton(page), ...ownButtons] : undefined,
  });

  const open: OpenScreen = (screenId, passProps) =>
    void NavigationService.pushScreen(componentId, screenId, {passProps});
  const shared = menuRows({open, userId, access});

  const table: RowTable = {
    ...shared,
    header: () => (
      <ContactRow
        id={userId}
        name={contact?.display_name}
        avatarUrl={contact?.image_URL}
        contactType={contact}
        role={t('contacts.contacts.contactSubtitle')}
        separator={false}
        onPress={() => open('contacts.UserProfile', {contactId: userId, isPushedScreen: true})}
      />
    ),
    news: (row) => {
      const button = shared.news(row);
      return (
        button && (
          <>
            {button}
            <ListItemSeparator kind="long" />
          </>
        )
      );
    },
    cases: () => (
      <MenuButton
        icon={ImageAssets.get('tabs/cases') as PictureSource}
        title={t('tabs.cases')}
        testID="MoreScreen.casesButton"
        onPress={() => open('cases.Cases')}
      />
    ),
    features: () =>
      enabledFeatures(AppConfig.more.moreFeaturesList, enabled).map(({name, icon}, index) => (
        <Fragment key={name}>
          {index > 0 && <ListItemSeparator kind="long" />}
          <MenuButton
            icon={Icons[icon]}
            title={tFeature(name)}
            testID={`MoreScreen.${name}`}
            onPress={() => open(getFeatureScreen(name), {contactId: userId, title: tFeature(name)})}
          />
        </Fragment>
      )),
    settings: () => (
      <ArrowRow
        title={t('more.screenMore.settings')}
        testID="MoreScreen.settingsButton"
        onPress={() => open('more.SettingsScreen')}
      />
    ),
    logout: () => <LogoutButton icon="Login" />,
  };

  return (
    <Container safeArea testID="more.More.Container">
      <NetworkActivityBar />
      <ConfiguredList rows={AppConfig.more.uiRows} table={table} />
    </Container>
  );
}
