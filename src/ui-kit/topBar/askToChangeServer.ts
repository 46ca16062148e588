import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

import {goToLogin} from './goToLogin';

/** Takes a visitor to the choice of a site, after a confirmation. */
export const askToChangeServer = () =>
  dialogs.alert(t('auth.alert.changeServerTitle'), t('auth.alert.changeServerMessage'), [
    {text: t('common.cancel'), style: 'cancel'},
    {text: t('common.ok'), onPress: () => void goToLogin()},
  ]);
