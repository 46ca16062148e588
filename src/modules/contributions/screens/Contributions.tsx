import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {useShownContact, type AboutContact} from '#/core/navigation/shownContact';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId} from '#/core/utils/values';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {ListSectionHeader} from '#/ui-kit/lists/ListSectionHeader';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {ContributionRow} from '../components/ContributionRow';
import {ContributionsSummary} from '../components/ContributionsSummary';
import {useContributions} from '../components/useContributions';

/** The contributions of the user or of another contact. */
export default function Contributions({componentId, ...props}: ScreenProps & AboutContact) {
  const contactId = useShownContact(props);
  const isOwn = useAppSelector(({auth}) => sameId(contactId, auth.userId));
  const {list, filter, openFilter, filterButton, fetchPage, refetch, fetchAll, hasTotals} = useContributions(contactId);
  useFeatureBar(
    {componentId, ...props},
    {title: t('contributions.contributionsScreen.screenTitle'), rightButtons: [filterButton], name: 'contributions'},
  );
  useFirstAppear(fetchAll);

  const fetchFirst = () => fetchPage(true);
  const whose = isOwn ? 'noContributions' : 'noContributionsOfContact';
  return (
    <ListScreen
      testID="Contributions"
      {...list}
      renderRow={(id) => <ContributionRow id={id} contactId={contactId} />}
      top={
        hasTotals && (
          <>
            <ContributionsSummary contactId={contactId} />
            <ListSectionHeader title={t('contributions.contributionsScreen.allContributions')} />
          </>
        )
      }
      fetchPage={fetchPage}
      refetch={refetch}
      refetchesAfterWrites
      onChangeCriteria={countCriteria(filter) > 0 ? openFilter : undefined}
      empty={
        <EmptyScreenState svg="searchEmpty" title={t(`contributions.emptyScreen.${whose}`)} onRetryPress={fetchFirst} />
      }
    />
  );
}
