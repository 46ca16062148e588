import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import type {ScreenProps} from '#/core/navigation/types';
import {Actions as AuthActions} from '#/modules/auth/actions';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

type NoPermissionProps = ScreenProps & {
  /** For a user who may not use the app at all. */
  isLogoutButtonVisible?: boolean;
};

/** Shown instead of something that the user may not see. */
export default function NoPermission({isLogoutButtonVisible}: NoPermissionProps) {
  const dispatch = useDispatch();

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
