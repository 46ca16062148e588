/*
 * Shows one list of relationships, both in the tabs and on the screen for inactive ones. The list
 * holds only ids, and each row looks up its relationship in the store. The first appearance
 * fetches the first page; later pages and retries use the same function, while a refetch reads the
 * loaded rows again.
 */
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {PageId} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {HeadingRow} from '#/ui-kit/rows/HeadingRow';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {listOf, relations} from '../slice';
import type {RelationsKey} from '../types';
import {RelationRow} from './RelationRow';

type RelationListProps = {componentId: PageId; contactId: Id; pageKey: RelationsKey};

/** One of a contact's lists of relationships. Lists of active ones link to the inactive ones of the same kind. */
export const RelationList = ({componentId, contactId, pageKey}: RelationListProps) => {
  const dispatch = useDispatch();
  // Only affects the wording of the empty list.
  const isOwn = useAppSelector(({auth}) => sameId(auth.userId, contactId));
  // With `reset` the list starts again from its first page; without it the next page is fetched.
  const fetchPage = (reset: boolean) => dispatch(Actions.fetchUserRelationships(contactId, reset, pageKey));
  useFirstAppear(() => fetchPage(true));

  // The other two keys are 'inactive-contacts' and 'inactive-cases', whose lists get no heading
  // and so don't link any further.
  const isActive = pageKey === 'contacts' || pageKey === 'cases';
  // From 'cases' the link opens the screen with 'inactive-cases', for the same contact.
  const heading = isActive && (
    <HeadingRow
      title={t('relationships.relationshipsScreen.current')}
      link={t('relationships.relationshipsScreen.seeInactive')}
      onPress={() =>
        void NavigationService.pushScreen(componentId, 'relationships.RelationsList', {
          passProps: {contactId, pageKey: `inactive-${pageKey}`},
        })
      }
      testID="RelationsList.seeInactive"
    />
  );
  // The heading is given twice, because the empty state has to show it as well: a contact without
  // active relationships may still have inactive ones, which are reached through this link.
  return (
    <ListScreen
      testID="RelationshipsList"
      {...useList(relations, listOf(contactId, pageKey))}
      renderRow={(id) => <RelationRow id={id} componentId={componentId} contactId={contactId} pageKey={pageKey} />}
      fetchPage={fetchPage}
      refetch={() => dispatch(Actions.fetchUserRelationshipsSnapshot(contactId, pageKey))}
      refetchesAfterWrites
      top={heading}
      empty={
        <Container testID="RelationsList.EmptyStateScreen">
          {heading}
          <EmptyScreenState
            svg="searchEmpty"
            title={t(
              isOwn ? 'relationships.emptyScreen.noRelations' : 'relationships.emptyScreen.noRelationsOfContact',
            )}
            onRetryPress={() => fetchPage(true)}
          />
        </Container>
      }
    />
  );
};
