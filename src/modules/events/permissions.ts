import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {isSet} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

/** Permissions that have different names for users and visitors. */

export const useMaySeeParticipants = (): boolean => {
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  return usePermission(isLoggedIn ? 'participant.view.all' : 'view_public_participant');
};

/** Whether files uploaded to the site may be shown, such as people's pictures and ticket codes. */
export const useMaySeeFiles = (): boolean => {
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  return usePermission(isLoggedIn ? 'contact.access_uploaded_files' : 'access_uploaded_files');
};

export const useMayRegister = (): boolean => {
  const isOpenToVisitors = useAppSelector(({global}) => isSet(global.permission.register_for_public_event));
  return usePermission('event.register') || isOpenToVisitors;
};

export const useMayViewAgenda = (): boolean => {
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  return usePermission(isLoggedIn ? 'agenda.view' : 'view_agenda');
};

export const useMaySeeTicket = (): boolean => {
  const isUserAllowed = usePermission('event.view_my_tickets');
  const isVisitorAllowed = usePermission(['view_public_event', 'access_uploaded_files']);
  return isUserAllowed || isVisitorAllowed;
};
