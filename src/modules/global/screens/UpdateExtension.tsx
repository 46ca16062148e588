import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import UpdateExtensionState, {type UpdateExtensionStateProps} from '../components/UpdateExtensionState';

/** Shown instead of a screen, or of the whole app, until the site's extension is updated. */
export default function UpdateExtension({componentId, isModal, ...state}: ScreenProps & UpdateExtensionStateProps) {
  // Android's own Back key closes the modal.
  const needsButton = isModal && DeviceMetrics.isIOS;
  useTopBar(componentId, {rightButtons: needsButton ? [NavigationService.CANCEL_BUTTON] : []});
  useTopBarPress(componentId, (id) => id === 'cancel' && void NavigationService.dismissModal(componentId));
  return <UpdateExtensionState isLogoutButtonVisible={state.isLogoutButtonVisible} />;
}
