import {t} from '#/core/i18n/t';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Icons} from '#/icons/Icons';

import {askToChangeServer} from './askToChangeServer';
import {NavBarButton} from './NavBarButton';
import type {TopBarButtonProps} from './topBarButton';

/** The back button. Without `onPress`, it asks whether to switch to another site. */
export const BackNavBarButton = ({onPress = askToChangeServer, ...props}: TopBarButtonProps) => (
  <NavBarButton
    image={DeviceMetrics.isIOS ? Icons.Back : Icons.AndroidBack}
    accessibilityLabel={t('common.back')}
    {...props}
    onPress={onPress}
  />
);
