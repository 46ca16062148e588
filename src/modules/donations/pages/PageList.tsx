import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {idsOf} from '#/core/store/pagedList';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ArrowRow} from '#/ui-kit/rows/ArrowRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

type PageListProps = {
  componentId: PageId;
  of: 'donations' | 'publicDonations';
  fetchPages: (reset: boolean) => void;
};

/** The list of donation pages. A press opens the site's own page. */
export const PageList = ({componentId, of, fetchPages}: PageListProps) => {
  const pages = useAppSelector((state) => state[of]);
  const fetchData = () => fetchPages(true);
  useFirstAppear(fetchData);

  return (
    <ListScreen
      testID="Donations"
      ids={idsOf(pages.donations)}
      isFetching={pages.donationRequestInProgress}
      isLastPage={pages.donationsLastPageLoaded}
      hasFailed={pages.donationsFailed}
      renderRow={(id) => {
        const item = pages.donations.find((page) => sameId(page.id, id))!;
        return (
          <ArrowRow
            title={item.title}
            onPress={() =>
              void NavigationService.pushScreen(componentId, 'donations.DonationWebPayment', {
                passProps: {item, fetchData},
              })
            }
            testID={`Donations.${id}`}
          />
        );
      }}
      fetchPage={fetchPages}
      refetch={fetchData}
      empty={
        <EmptyScreenState svg="searchEmpty" title={t('donations.emptyScreen.noDonations')} onRetryPress={fetchData} />
      }
    />
  );
};
