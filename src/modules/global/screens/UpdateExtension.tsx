import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {Actions as AuthActions} from '#/modules/auth/actions';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

type UpdateExtensionProps = ScreenProps & {
  /** For a site that the app can't work with at all. */
  isLogoutButtonVisible?: boolean;
};

/** Shown instead of a screen, or of the whole app, until the site's extension is updated. */
export default function UpdateExtension({componentId, isModal, isLogoutButtonVisible}: UpdateExtensionProps) {
  const dispatch = useDispatch();
  // Android's own Back key closes the modal.
  const cancel = DeviceMetrics.isIOS ? [NavigationService.CANCEL_BUTTON] : [];
  useTopBar(componentId, isModal ? {leftButtons: [], rightButtons: cancel} : {});
  useTopBarPress(componentId, (id) => id === 'cancel' && void NavigationService.dismissModal(componentId));

  return (
    <EmptyScreenState
      title={t('emptyStates.updateExtensionTitle')}
      subtitle={t('emptyStates.updateExtensionSubtitle')}
      retryTitle={t('common.logOut')}
      onRetryPress={isLogoutButtonVisible ? () => dispatch(AuthActions.logout()) : undefined}
    />
  );
}
