import {Fragment, useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t, tFeature} from '#/core/i18n/t';
import {engine} from '#/core/navigation/engine';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useAppSelector} from '#/core/store/useAppSelector';
import {enabledFeatures, getFeatureScreen} from '#/core/utils/features';
import {QuilleryUtils} from '#/core/utils/QuilleryUtils';
import {Icons} from '#/icons/Icons';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Selectors as ContactsSelectors} from '#/modules/contacts/slice';
import {MenuButton, type MenuButtonProps} from '#/ui-kit/buttons/MenuButton';
import {openAddress} from '#/ui-kit/contact/openAddress';
import {Container} from '#/ui-kit/Container';
import {ConfiguredList, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {usePermissionAndSystem} from '#/ui-kit/status/PermissionAndSystem';

import {DrawerHeader} from '../components/DrawerHeader';
import {LogoutButton} from '../components/LogoutButton';
import {menuRows, type OpenScreen} from '../components/menuRows';
import {isCampaignAllowed} from '../conditions';

const ICON_SIZE = 29;

const close = () => void NavigationService.toggleDrawer({visible: false});

const open: OpenScreen = (screenId, passProps) => {
  close();
  void NavigationService.showModal(screenId, {passProps});
};

/**
 * Returns the features without a tab in the site's order or, if it sets none, all enabled features. If the order
 * arrives after the tabs were rendered, they don't change, and features that should have had a tab are listed here.
 */
const useFeatures = () => {
  const [standing] = useState(() => (engine.getLayout().layers[0]?.tabs ?? []).map(({screen}) => screen));
  const tabs = useAppSelector(({global}) => global.orderedTabs);
  const others = useAppSelector(({global}) => global.orderedDrawerItems);
  const enabled = useAppSelector(({global}) => global.enabledBackendComponents);
  if (others.length) {
    const tabOf = ({name}: {name: string}) => QuilleryUtils.getTabsItem(name);
    const late = tabs.filter((entry) => {
      const component = tabOf(entry)?.crmComponent;
      return !component || enabled.includes(component);
    });
    return [...late, ...others]
      .filter((entry) => !standing.includes(tabOf(entry)?.screen ?? ''))
      .flatMap(({name}) => QuilleryUtils.getDrawerItem(name) ?? []);
  }
  return enabledFeatures(AppConfig.more.moreFeaturesList, enabled).map(({name, icon}) => ({name, icon: Icons[icon]}));
};

const Entry = (props: MenuButtonProps) => <MenuButton iconSize={ICON_SIZE} {...props} />;

const Foot = () => (
  <>
    <ListItemSeparator kind="long" />
    <Entry
      icon={Icons.Info}
      title={t('more.screenMore.help')}
      testID="MoreScreen.help"
      onPress={() => {
        close();
        void openAddress(AppConfig.auth.helpLink);
      }}
    />
    <ListItemSeparator kind="long" />
    <Entry
      icon={Icons.Settings}
      title={t('more.screenMore.settings')}
      testID="MoreScreen.settings"
      onPress={() => open('more.SettingsScreen')}
    />
  </>
);

/** The side menu: the logged-in user, the features without a tab, help and settings. */
export default function DrawerMenu() {
  const {userContactId: userId, ...access} = usePermissionAndSystem();
  const dispatch = useDispatch();
  const contact = useAppSelector(ContactsSelectors.contact(userId));
  const features = useFeatures();
  const {top, bottom} = useSafeAreaInsets();
  const rows = AppConfig.global.drawerUiRows;

  useFirstAppear(() => dispatch(ContactsActions.fetchUserData(userId)));

  const surveys = () =>
    isCampaignAllowed('surveys', access) && (
      <Entry
        icon={Icons.Surveys}
        title={t('more.screenMore.surveys')}
        testID="MoreScreen.surveys"
        onPress={() => open('surveys.Surveys', {contactId: userId})}
      />
    );

  const table: RowTable = {
    ...menuRows({open, userId, access, iconSize: ICON_SIZE}),
    header: () => (
      <DrawerHeader
        contact={contact}
        role={t('global.drawer.contactSubtitle')}
        onPress={() => open('contacts.UserProfile', {contactId: userId})}
        topInset={top}
      />
    ),
    features: () =>
      features.map(({name, icon}) =>
        name === 'surveys' ? (
          <Fragment key={name}>{surveys()}</Fragment>
        ) : (
          <Entry
            key={name}
            icon={icon}
            title={tFeature(name)}
            testID={`MoreScreen.${name}`}
            onPress={() => open(getFeatureScreen(name), {contactId: userId})}
          />
        ),
      ),
    petitions: () =>
      isCampaignAllowed('petitions', access) && (
        <Entry
          icon={Icons.Petitions}
          title={t('more.screenMore.petitions')}
          testID="MoreScreen.petitions"
          onPress={() => open('petitions.Petitions', {contactId: userId, title: tFeature('petitions')})}
        />
      ),
    surveys,
    settings: () => <Foot />,
    logout: () => <LogoutButton icon="Login" separator />,
  };

  return (
    <Container style={{paddingBottom: bottom}}>
      <NetworkActivityBar />
      <ConfiguredList
        rows={rows}
        table={table}
        // The menu extends under the phone's status bar. With a sticky header, no row scrolls there.
        stickyHeaderIndices={rows[0]?.type === 'header' ? [0] : undefined}
      />
      <Foot />
    </Container>
  );
}
