import {StyleSheet, View} from 'react-native';

import {t} from '#/core/i18n/t';
import {addressBook} from '#/platform/addressBook';
import {dialogs} from '#/platform/dialogs';
import {CheckboxRow} from '#/ui-kit/inputs/CheckboxRow';

import {askForAddressBook} from '../askForSettings';

const isPermitted = async () =>
  (await addressBook.getPermission()) === 'granted' || (await addressBook.requestPermission()) === 'granted';

type SyncFieldProps = {checked: boolean; onChange: (checked: boolean) => void};

/** Whether to add a new person to the phone's address book, too. */
export const SyncField = ({checked, onChange}: SyncFieldProps) => {
  const press = async () => {
    if (checked) return onChange(false);
    if (!(await isPermitted())) return askForAddressBook();
    dialogs.alert(t('contacts.userProfile.syncAlertNew'), t('contacts.userProfile.syncAlertNewSubtitle'), [
      {text: t('common.cancel'), style: 'cancel'},
      {text: t('common.ok'), onPress: () => onChange(true)},
    ]);
  };
  return (
    <View style={styles.block}>
      <CheckboxRow id="sync" title={t('contacts.userProfile.sync')} checked={checked} onPress={() => void press()} />
    </View>
  );
};

const styles = StyleSheet.create({
  block: {minHeight: 130, marginHorizontal: -16, borderTopWidth: 1, borderTopColor: 'rgb(213,215,219)'},
});
