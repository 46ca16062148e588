import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {addressOf} from '#/core/api/http';
import {withKeys} from '#/core/api/withKeys';
import {t} from '#/core/i18n/t';
import {backButton} from '#/core/navigation/buttons';
import {useHardwareBack, usePageClosed, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId, ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {PaymentPage} from '#/ui-kit/pages/PaymentPage';

import {Actions} from '../actions';
import RenewSuccess from './RenewSuccess';

type WebRenewProps = ScreenProps & {
  membershipId: Id;
  contactId: Id;
  /** The list to return to. */
  parentComponentId: PageId;
};

/** The site's own page to renew a membership and pay for it. */
export default function WebRenew(props: WebRenewProps) {
  const {componentId, membershipId, contactId, parentComponentId} = props;
  const dispatch = useDispatch();
  const login = useAppSelector(({auth}) => auth);
  const address = useAppSelector(({memberships}) => memberships.renewalContributionPageUrl);
  const [isPaid, setIsPaid] = useState(false);

  const goBack = () => void NavigationService.popToScreen(parentComponentId);
  useTopBar(componentId, {leftButtons: [{...backButton(goBack), id: 'webPayments-back'}]});
  useHardwareBack(componentId, () => {
    goBack();
    return true;
  });
  // Users who leave before the site has confirmed the payment may have paid all the same.
  usePageClosed(() => void dispatch(Actions.fetchOne(membershipId)));

  if (isPaid) return <RenewSuccess onPressBack={goBack} />;
  return (
    <PaymentPage
      title={t('memberships.renewScreen.renewTitle')}
      uri={addressOf(withKeys(address, login), {cid: contactId})}
      onPaid={() => {
        setIsPaid(true);
        dispatch(Actions.fetchOne(membershipId));
      }}
    />
  );
}
