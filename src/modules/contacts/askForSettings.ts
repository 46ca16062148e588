import {t} from '#/core/i18n/t';
import {appInfo} from '#/platform/appInfo';
import {dialogs} from '#/platform/dialogs';

/** Tells the user that a permission is missing, and offers to open the phone's settings. */
export const askForSettings = (title: string, message: string) =>
  dialogs.alert(title, message, [
    {text: t('common.cancel'), style: 'cancel'},
    {text: t('contacts.userProfile.syncMessages.goToSettings'), onPress: () => void appInfo.openSettings()},
  ]);

export const askForAddressBook = () =>
  askForSettings(
    t('contacts.userProfile.syncMessages.noPermissionsTitle'),
    t('contacts.userProfile.syncMessages.noPermissions'),
  );
