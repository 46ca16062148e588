import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useList} from '#/core/store/listIn';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import {Actions} from '../actions';
import {MessageRow} from '../components/MessageRow';
import {notifications} from '../slice';
import type {NotificationMessage} from '../types';

/** The screen that a message opens, by the kind of record that it is about. */
const targets: Record<string, {screen: string; idName: string}> = {
  activity: {screen: 'activities.ActivityDetails', idName: 'activityId'},
  participant: {screen: 'events.EventDetails', idName: 'eventId'},
  case: {screen: 'cases.CaseDetails', idName: 'caseId'},
};

/** The push messages that the site has sent to the user. */
export default function Notifications({componentId}: ScreenProps) {
  const dispatch = useDispatch();
  const list = useList(notifications);
  const fetchPage = (reset: boolean) => dispatch(Actions.fetchNotificationsRequest(reset));

  const refetch = () => dispatch(Actions.fetchNotificationsSnapshotRequest());
  useFirstAppear(() => {
    // The list may lack a message that the phone has just shown.
    if (list.ids.length) refetch();
    else fetchPage(false);
  });

  const openRecord = ({entity_table: table = '', entity_id: id}: NotificationMessage) => {
    const kind = table.toLowerCase();
    if (!Object.hasOwn(targets, kind)) return;
    const {screen, idName} = targets[kind];
    void NavigationService.pushScreen(componentId, screen, {passProps: {[idName]: id}});
  };

  return (
    <ListScreen
      testID="more.Notifications"
      {...list}
      renderRow={(id) => <MessageRow id={id} onPress={openRecord} />}
      hasLines={false}
      fetchPage={fetchPage}
      refetch={refetch}
      empty={
        <EmptyScreenState
          svg="noNotifications"
          title={t('more.noNotificationsScreen.title')}
          onRetryPress={() => fetchPage(true)}
        />
      }
    />
  );
}
