import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {catalogue} from '#/core/i18n/catalogue';
import {supportedLanguages} from '#/core/i18n/languages';
import {t, type MessageKey} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useHasExtension} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Actions as ContactsActions} from '#/modules/contacts/actions';
import {Actions as GlobalActions} from '#/modules/global/actions';
import {Actions as PinCodeActions} from '#/modules/pinCode/actions';
import {appInfo} from '#/platform/appInfo';
import {push} from '#/platform/push';
import {Container} from '#/ui-kit/Container';
import {ItemSelectionRow} from '#/ui-kit/inputs/ItemSelectionRow';
import {ConfiguredList, type RowTable} from '#/ui-kit/lists/ConfiguredList';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {NetworkActivityBar} from '#/ui-kit/status/NetworkActivityBar';
import {Text} from '#/ui-kit/Text';

import {LogoutButton} from '../components/LogoutButton';
import {linkRows} from '../components/menuRows';
import {SwitchRow} from '../components/SwitchRow';
import {useMainTabLabels} from '../components/useMainTabLabels';
import {useNotificationsSwitch} from '../components/useNotificationsSwitch';
import {Selectors} from '../slice';

/** Older server extensions send no push messages. */
const PUSH_VERSION = '5.0';

const REPORT_CHOICES = ['ask', 'yes', 'no'] as const;
const REPORT_LABELS: MessageKey[] = ['more.screenMore.reportFullServerErrorsAsk', 'common.yes', 'common.no'];

const StartTabRow = ({onPress}: {onPress: () => void}) => {
  const labels = useMainTabLabels();
  const selected = useAppSelector(Selectors.startAppTab);
  return (
    <ArrowRow
      title={t('more.screenMore.selectDefaultTab')}
      subtitle={labels[selected]}
      testID="MoreScreen.SelectStartTabButton"
      onPress={onPress}
    />
  );
};

const LanguageRow = ({onPress}: {onPress: () => void}) => (
  <ArrowRow
    title={t('more.screenMore.selectAppLanguage')}
    subtitle={
      supportedLanguages.find(({code}) => code === catalogue.userLanguageCode)?.title ??
      t('more.screenMore.defaultLanguage')
    }
    testID="MoreScreen.selectAppLanguageButton"
    onPress={onPress}
  />
);

/** Turning it on opens the PIN pad. The switch only changes once the user has set a PIN there. */
const PinRow = () => {
  const dispatch = useDispatch();
  const usePinCode = useAppSelector(({pinCode}) => pinCode.usePinCode);
  return (
    <SwitchRow
      title={t('more.screenMore.setPinCode')}
      value={usePinCode === 'yes'}
      testID="MoreScreen.setPinCodeSwitch"
      onChange={(value) => dispatch(PinCodeActions.toggleUsePinCode(value ? 'yes' : 'no'))}
    />
  );
};

const NotificationsRow = () => {
  const {isOn, change} = useNotificationsSwitch();
  return (
    <>
      <ListItemSeparator kind="long" />
      <SwitchRow
        title={t('more.screenMore.notificationsTitle')}
        value={isOn}
        testID="MoreScreen.notificationsSwitch"
        onChange={(value) => void change(value)}
      />
    </>
  );
};

const ErrorReportRow = ({componentId}: {componentId: string}) => {
  const dispatch = useDispatch();
  const choice = useAppSelector(({global}) => global.sendServerApiFullError);
  return (
    <ItemSelectionRow
      title={t('more.screenMore.reportFullServerErrors')}
      values={[...REPORT_CHOICES]}
      i18nLabels={REPORT_LABELS}
      selectedIndex={Math.max(0, REPORT_CHOICES.indexOf(choice))}
      componentId={componentId}
      testID="MoreScreen.ServerErrorsButton"
      onItemSelected={(value) => dispatch(GlobalActions.setKeyValue({key: 'sendServerApiFullError', value}))}
    />
  );
};

export default function SettingsScreen({componentId}: ScreenProps) {
  const userId = useAppSelector(({auth}) => auth.userId);
  const hasPush = useHasExtension(PUSH_VERSION) && push.isAvailable;
  const system = useAppSelector(({global}) => global.system);
  const dispatch = useDispatch();
  useFirstAppear(() => dispatch(ContactsActions.fetchUserData(userId)));

  const open = (screenId: string) => void NavigationService.pushScreen(componentId, screenId);
  const table: RowTable = {
    ...linkRows,
    'start-tabs-button': () => <StartTabRow onPress={() => open('more.TabSelect')} />,
    'language-button': () => <LanguageRow onPress={() => open('more.LanguageSelect')} />,
    'pinCode-reset': () => <PinRow />,
    'allow-notifications': () => hasPush && <NotificationsRow />,
    'report-server-errors': () => <ErrorReportRow componentId={componentId} />,
    logout: () => <LogoutButton icon="Logout" align="center" />,
  };

  return (
    <Container safeArea testID="more.More.Container">
      <NetworkActivityBar />
      <ConfiguredList
        rows={AppConfig.more.settingsUiRows}
        table={table}
        ListFooterComponent={
          <Text style={styles.version}>{`${t('more.version')} ${appInfo.version} - ${system.ext_version ?? ''}`}</Text>
        }
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  version: {marginVertical: 16, textAlign: 'center', fontSize: 14, color: AppConfig.colors.secondaryText},
});
