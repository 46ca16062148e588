import {useRef} from 'react';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useScreenAppear, useTopBar} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {idsOf} from '#/core/store/pagedList';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import {keyedBy} from '#/core/utils/keyedBy';
import {sameId, type Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {ActivityItem} from '../components/ActivityItem';

type ActivitiesForContactProps = ScreenProps & {contactId: Id; title?: string};

/** The newest activities of a contact, opened from the contact's page. */
export default function ActivitiesForContact({componentId, contactId}: ActivitiesForContactProps) {
  const dispatch = useDispatch();
  const mayCreate = usePermission('activity.create.all');
  const isStored = useAppSelector(({activities}) => sameId(activities.contactOfActivities, contactId));
  const stored = useAppSelector(({activities}) => activities.fetchActivitiesForContact);
  const isFetching = useAppSelector(({activities}) => activities.fetchActivitiesForContactInProgress);
  const hasFailed = useAppSelector(({activities}) => activities.activitiesForContactFailed);
  const activities = isStored ? stored : [];
  const byId = keyedBy(activities, 'id');

  const read = () => dispatch(Actions.fetchActivitiesForContact(contactId));
  const wasFetched = useRef(false);
  useScreenAppear(componentId, () => {
    // The store holds one such list, which a page above may have replaced with another contact's.
    if (!wasFetched.current || !isStored) read();
    wasFetched.current = true;
  });

  const create = () =>
    void NavigationService.showModal('activities.CreateActivity', {passProps: {contactId, onActivityCreated: read}});
  useTopBar(componentId, {
    rightButtons: mayCreate ? [iconButton('AddActivityNavBarButton', 'activities.nav-bar-add-button', create)] : [],
  });

  return (
    <ListScreen
      testID="ActivitiesForContactScreen"
      ids={idsOf(activities)}
      isFetching={isFetching || !isStored}
      hasFailed={hasFailed}
      isLastPage
      renderRow={(id) => (
        <ActivityItem
          item={byId[id]}
          onPress={() =>
            void NavigationService.pushScreen(componentId, 'activities.ActivityDetails', {passProps: {activityId: id}})
          }
        />
      )}
      fetchPage={read}
      refetch={read}
      refetchesAfterWrites
      empty={
        <Container centerVertical testID="Activities.EmptyStateScreen">
          <EmptyScreenState
            svg="noActivities"
            title={t('activities.list.noActivitiesTitleOfContact')}
            onRetryPress={read}
          />
        </Container>
      }
    />
  );
}
