import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {Actions as AuthActions} from '#/core/modules/auth/actions';
import {backButton} from '#/core/navigation/buttons';
import {useTopBar, useTopBarPress} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';

type NoPermissionProps = ScreenProps & {
  /** For a user who may not use the app at all. */
  isLogoutButtonVisible?: boolean;
};

/** Stands in place of what the user may not see. */
export default function NoPermission({componentId, isModal, isLogoutButtonVisible}: NoPermissionProps) {
  const dispatch = useDispatch();
  const close = () => void NavigationService.dismissModal(componentId);
  useTopBar(componentId, {leftButtons: isModal ? [backButton(close)] : undefined});
  useTopBarPress(componentId, (id) => id === 'cancel' && close());

  return (
    <EmptyScreenState
      svg="noPermission"
      title={t('emptyStates.noPermissionTitle')}
      subtitle={t('emptyStates.noPermissionSubsitle')}
      retryTitle={t('common.logOut')}
      onRetryPress={isLogoutButtonVisible ? () => dispatch(AuthActions.logout()) : undefined}
    />
  );
}
