import {useDispatch} from 'react-redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {PaymentPage} from '#/ui-kit/pages/PaymentPage';

import {Actions} from '../actions';

type WebPaymentsProps = ScreenProps & {
  eventId: Id;
  uri: string;
  title: string;
  /** Callbacks instead of state, since a form in another tab may be waiting for a payment of its own. */
  onPaid: () => void;
  onLeave: (from: 'site' | 'elsewhere') => void;
};

/** The site's payment page for a registration. */
export default function WebPayments({componentId, eventId, onPaid, ...page}: WebPaymentsProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);

  const thank = () => {
    // The site knows a user's registrations, but only this phone knows a visitor's.
    dispatch(isLoggedIn ? Actions.fetchOneRequest(eventId) : Actions.savePublicSuccessRegistration(eventId));
    onPaid();
    void NavigationService.popScreen(componentId);
  };

  return <PaymentPage {...page} onPaid={thank} />;
}
