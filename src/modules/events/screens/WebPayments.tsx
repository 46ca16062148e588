import {useDispatch} from 'react-redux';

import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Selectors as AuthSelectors} from '#/modules/auth/slice';
import {PaymentPage} from '#/ui-kit/PaymentPage';

import {Actions} from '../actions';

type WebPaymentsProps = ScreenProps & {
  eventId: Id;
  uri: string;
  title: string;
  /** For the form below. */
  onPaid: () => void;
  onLeftElsewhere: () => void;
};

/** The site's payment page for a registration. */
export default function WebPayments({componentId, eventId, uri, title, ...form}: WebPaymentsProps) {
  const dispatch = useDispatch();
  const isLoggedIn = useAppSelector(AuthSelectors.isLoggedIn);

  const onPaid = () => {
    // The site knows what a user has registered for; of a visitor only this phone does.
    if (!isLoggedIn) dispatch(Actions.savePublicSuccessRegistration(eventId));
    dispatch(Actions.paidRegistrationThankYou());
    form.onPaid();
    void NavigationService.popScreen(componentId);
  };

  // The event is read again then: only the site knows whether the place was kept.
  const onLeave = (from: 'site' | 'elsewhere') => {
    if (from !== 'elsewhere') return;
    dispatch(Actions.setRedirectFromEvent(true));
    form.onLeftElsewhere();
  };

  return <PaymentPage uri={uri} title={title} onPaid={onPaid} onLeave={onLeave} />;
}
