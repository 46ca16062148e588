import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import {useShownContact, type AboutContact} from '#/core/navigation/shownContact';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useList} from '#/core/store/listIn';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {MembershipListRow} from '../components/MembershipListRow';
import {lists, Selectors} from '../slice';

/** The memberships of the user or of a contact. */
export default function Memberships({componentId, ...props}: ScreenProps & AboutContact) {
  const dispatch = useDispatch();
  const userId = useAppSelector(({auth}) => auth.userId);
  const contactId = useShownContact(props);
  const list = useList(lists, String(contactId));
  const fetchPage = (reset: boolean) => dispatch(Actions.fetchUserMemberships(contactId, reset));
  const fetchFirst = () => fetchPage(true);
  useFeatureBar({componentId, ...props}, {title: t('memberships.membershipsScreen.screenTitle'), name: 'memberships'});
  useFirstAppear(fetchFirst);

  const whose = sameId(contactId, userId) ? 'noMemberships' : 'noMembershipsOfContact';
  return (
    <ListScreen
      testID="Memberships"
      {...list}
      renderRow={(id) => (
        <MembershipOfList
          id={id}
          contactId={contactId}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'memberships.RenewMembership', {
              passProps: {membershipId: id, contactId, parentComponentId: componentId},
            })
          }
        />
      )}
      fetchPage={fetchPage}
      refetch={() => dispatch(Actions.refetchUserMemberships(contactId))}
      refetchesAfterWrites
      empty={
        <EmptyScreenState svg="searchEmpty" title={t(`memberships.emptyScreen.${whose}`)} onRetryPress={fetchFirst} />
      }
    />
  );
}

/** Selects its own record, so that a change of one membership doesn't re-render the whole list. */
const MembershipOfList = ({id, contactId, onPress}: {id: Id; contactId: Id; onPress: () => void}) => {
  const membership = useAppSelector(Selectors.membership(id, String(contactId)));
  return membership ? <MembershipListRow membership={membership} onPress={onPress} /> : null;
};
