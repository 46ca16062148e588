import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {Actions as AuthActions} from '#/modules/auth/actions';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

export type UpdateExtensionStateProps = {
  /** For a site that the app can't work with at all. */
  isLogoutButtonVisible?: boolean;
};

/** Explains that the site's extension is too old for what the user wants. */
export default function UpdateExtensionState({isLogoutButtonVisible}: UpdateExtensionStateProps) {
  const dispatch = useDispatch();
  return (
    <EmptyScreenState
      title={t('emptyStates.updateExtensionTitle')}
      subtitle={t('emptyStates.updateExtensionSubtitle')}
      retryTitle={t('common.logOut')}
      onRetryPress={isLogoutButtonVisible ? () => dispatch(AuthActions.logout()) : undefined}
    />
  );
}
