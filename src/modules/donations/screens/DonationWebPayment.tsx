import {useState} from 'react';

import {withKeys} from '#/core/api/withKeys';
import {t} from '#/core/i18n/t';
import {usePageClosed} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils} from '#/core/utils/DateUtils';
import {Container} from '#/ui-kit/Container';
import {PaymentPage} from '#/ui-kit/pages/PaymentPage';
import {ThanksPage} from '#/ui-kit/pages/ThanksPage';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import type {ContributionPage} from '../types';

type DonationWebPaymentProps = ScreenProps & {
  item: ContributionPage;
  /** Fetches the list that the page was chosen from again. */
  fetchData: () => void;
};

const hasEnded = ({end_date: end}: ContributionPage) => !!end && end < DateUtils.serverDateFromTimestamp(Date.now());

/** The site's own donation page, replaced by the app's thanks once the donation is paid. */
export default function DonationWebPayment({componentId, item, fetchData}: DonationWebPaymentProps) {
  const login = useAppSelector(({auth}) => auth);
  const [isTooLate] = useState(() => hasEnded(item));
  const [isPaid, setIsPaid] = useState(false);
  /** Decided by the first page. Later ones may be empty, as they only lead on to the next, such as the bank's. */
  const [isReady, setIsReady] = useState<boolean>();

  // The site may have closed the donation page after this payment.
  usePageClosed(() => isPaid && fetchData());

  if (isPaid) {
    return (
      <ThanksPage
        title={t('donations.renewScreen.thankYou.title')}
        text={t('donations.renewScreen.thankYou.info')}
        linkTitle={t('donations.renewScreen.thankYou.back')}
        onLinkPress={() => void NavigationService.popScreen(componentId)}
        testID="DonationThankYou"
      />
    );
  }
  if (isTooLate || isReady === false) {
    const title = t(`donations.emptyScreen.${isTooLate ? 'expiredEndDate' : 'notConfiguredDonation'}`);
    return (
      <Container centerVertical>
        <EmptyScreenState svg="noNotes" title={title} />
      </Container>
    );
  }
  return (
    <PaymentPage
      title={item.title}
      uri={withKeys(item.page_URL, login)}
      onPaid={() => {
        setIsPaid(true);
        fetchData();
      }}
      onContent={({title, html}) => setIsReady((known) => known ?? (html.trim() !== '' && title !== '502 Bad Gateway'))}
    />
  );
}
