import {useMay} from '#/core/store/rights';
import {useAppSelector} from '#/core/store/useAppSelector';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';

/** May the user, or a visitor, see pictures that were sent to the site: those of people, the codes of tickets? */
export const useMaySeeFiles = (): boolean => {
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);
  return useMay(isLoggedIn ? 'contact.access_uploaded_files' : 'access_uploaded_files');
};
