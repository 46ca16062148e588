import {t} from '#/core/i18n/t';
import {dialogs} from '#/platform/dialogs';

import {goToLogin} from './goToLogin';

/** Leads a visitor to the choice of another site, once they are sure. */
export const askToChangeServer = () =>
  dialogs.alert(t('auth.alert.changeServerTitle'), t('auth.alert.changeServerMessage'), [
    {text: t('common.cancel'), style: 'cancel'},
    {text: t('common.ok'), onPress: () => void goToLogin()},
  ]);
