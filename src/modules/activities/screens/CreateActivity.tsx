import {useState} from 'react';
import {useDispatch} from 'react-redux';

import {t} from '#/core/i18n/t';
import {useFirstAppear, useModalBackButton} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {useRequestStatus} from '#/core/store/useRequestStatus';
import type {Id} from '#/core/utils/values';
import {ActivityIndicator} from '#/ui-kit/ActivityIndicator';
import {Container} from '#/ui-kit/Container';
import {EmptyScreenState} from '#/ui-kit/EmptyScreenState';

import {Actions, requestKeys} from '../actions';
import {ActivityCreatedScreen} from '../components/ActivityCreatedScreen';
import {ActivityForm, type ActivityFormProps} from '../components/ActivityForm';
import type {Activity} from '../types';

type CreateActivityProps = ScreenProps &
  ActivityFormProps & {
    /** Of an activity that is to be changed. */
    activityId?: Id;
    /** Opened from the calendar. */
    fromCalendar?: boolean;
    /** The site has the activity, and the user leaves the form. */
    onActivityCreated?: () => void;
  };

/** Creates an activity, or changes one. */
export default function CreateActivity(props: CreateActivityProps) {
  const {activityId, fromCalendar, onActivityCreated, ...form} = props;
  const [savedSubject, setSavedSubject] = useState<string>();
  const {activity, hasFailed, read} = useWholeActivity(activityId);

  if (savedSubject !== undefined) {
    return (
      <ActivityCreatedScreen
        {...props}
        activityName={savedSubject}
        update={activityId !== undefined}
        onActivityCreated={onActivityCreated}
      />
    );
  }
  if (activityId && !activity) return <Waiting {...form} hasFailed={hasFailed} onRetryPress={read} />;
  return <ActivityForm {...form} activity={activity} onSaved={setSavedSubject} />;
}

/**
 * What a single read tells. A row of a list has neither people nor duration nor text: saved from such a one, the activity
 * would lose them.
 */
const useWholeActivity = (activityId: Id = '') => {
  const dispatch = useDispatch();
  const held = useAppSelector(({activities}) => activities.activitiesById[activityId]);
  const hasFailed = useRequestStatus(requestKeys.fetchOne(activityId)) === 'failed';
  const [activity, setActivity] = useState<Activity>();
  if (held !== activity && held?.relatedEvent !== undefined) setActivity(held);

  const read = () => dispatch(Actions.fetchOneRequest(activityId));
  useFirstAppear(() => {
    if (activityId && !activity) read();
  });
  return {activity, hasFailed, read};
};

type WaitingProps = ScreenProps & {hasFailed: boolean; onRetryPress: () => void};

/** Until the activity is there that is to be changed. */
const Waiting = ({hasFailed, onRetryPress, ...page}: WaitingProps) => {
  useModalBackButton(page);
  return (
    <Container safeArea centerVertical={!hasFailed}>
      {hasFailed ? (
        <EmptyScreenState svg="error" title={t('contacts.userProfile.noDataTitle')} onRetryPress={onRetryPress} />
      ) : (
        <ActivityIndicator />
      )}
    </Container>
  );
};
