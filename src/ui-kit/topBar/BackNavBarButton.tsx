import {t} from '#/core/i18n/t';
import {NavigationService} from '#/core/navigation/NavigationService';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';
import {dialogs} from '#/platform/dialogs';
import {NavBarButton} from '#/ui-kit/NavBarButton';
import type {TopBarButtonProps} from './topBarButton';

/** Leads back. Where no screen says what that means, it is the way out to another site. */
export const BackNavBarButton = ({onPress = askToChangeServer, ...props}: TopBarButtonProps) => (
  <NavBarButton
    image={DeviceMetrics.isIOS ? Icons.Back : Icons.AndroidBack}
    accessibilityLabel={t('common.back')}
    {...props}
    onPress={onPress}
  />
);

const askToChangeServer = () =>
  dialogs.alert(t('auth.alert.changeServerTitle'), t('auth.alert.changeServerMessage'), [
    {text: t('common.cancel'), style: 'cancel'},
    {text: t('common.ok'), onPress: () => NavigationService.switchToScreen('auth.Login')},
  ]);
