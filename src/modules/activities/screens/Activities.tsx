import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {useFirstAppear} from '#/core/navigation/hooks';
import {NavigationService} from '#/core/navigation/NavigationService';
import type {ScreenProps} from '#/core/navigation/types';
import {useFeatureBar} from '#/core/navigation/useFeatureBar';
import {useRecordLinks} from '#/core/navigation/useRecordLinks';
import {useList} from '#/core/store/listIn';
import {usePermission} from '#/core/store/permissions';
import {useAppSelector} from '#/core/store/useAppSelector';
import type {Id} from '#/core/utils/values';
import {Container} from '#/ui-kit/Container';
import {countCriteria} from '#/ui-kit/filter/countCriteria';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';
import {filterButton, iconButton} from '#/ui-kit/topBar/iconButton';

import {Actions} from '../actions';
import {ActivityItem} from '../components/ActivityItem';
import {activitiesList, Selectors} from '../slice';

const openFilter = () => void NavigationService.showModal('activities.Filter');

/** The user's activities: the Activities tab, also opened from the menus. */
export default function Activities(props: ScreenProps) {
  const {componentId} = props;
  const dispatch = useDispatch();
  const list = useList(activitiesList);
  const filter = useAppSelector(Selectors.filter);
  const useFilter = useAppSelector(({activities}) => activities.useFilter);
  const mayCreate = usePermission('activity.create.all');

  const add = iconButton(
    'AddActivityNavBarButton',
    'activities.nav-bar-add-button',
    () => void NavigationService.showModal('activities.CreateActivity'),
  );
  const toFilter = filterButton('activities.nav-filter-button', openFilter, countCriteria(filter));
  useFeatureBar(props, {
    title: t('activities.activitiesScreen.screenTitle'),
    rightButtons: [...(mayCreate ? [add] : []), toFilter, ...AppConfig.activities.rightButtons],
    name: 'activities',
  });

  const openActivity = (activityId?: Id, isAutomatic = false) =>
    activityId &&
    NavigationService.pushScreen(componentId, 'activities.ActivityDetails', {
      passProps: {activityId, parentComponentId: componentId},
      isAutomatic,
    });
  useRecordLinks(componentId, {Activity: (id) => openActivity(id, true), ActivityInCase: 'tab'});

  const fetchPage = (reset: boolean) => dispatch(Actions.fetchActivitiesPageRequest(reset));
  useFirstAppear(() => {
    // Rows restored from the last session are re-fetched by the worker when the app comes to the foreground.
    if (!list.ids.length) fetchPage(true);
  });

  return (
    <View style={styles.page} testID="activities.Activities.Container">
      <ListScreen
        testID="ActivitiesScreen"
        {...list}
        renderRow={(id) => <ActivityOfList id={id} onPress={() => void openActivity(id)} />}
        fetchPage={fetchPage}
        refetch={() => dispatch(Actions.fetchActivitiesSnapshotRequest())}
        onChangeCriteria={useFilter ? openFilter : undefined}
        empty={
          <Container centerVertical testID="Activities.EmptyStateScreen">
            <EmptyScreenState
              svg="noActivities"
              title={t('activities.list.noActivitiesTitle')}
              subtitle={t('activities.list.noActivitiesSubtitle')}
              onRetryPress={() => fetchPage(true)}
            />
          </Container>
        }
      />
    </View>
  );
}

const ActivityOfList = ({id, onPress}: {id: string; onPress: () => void}) => {
  const activity = useAppSelector(({activities}) => activities.activitiesById[id]);
  return activity ? <ActivityItem item={activity} onPress={onPress} /> : null;
};

const styles = StyleSheet.create({page: {flex: 1}});
