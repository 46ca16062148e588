import {useState} from 'react';

import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {PagePlaceholder} from '#/ui-kit/status/PagePlaceholder';

import {ActivityCreatedScreen} from '../components/ActivityCreatedScreen';
import {ActivityForm, type ActivityFormProps} from '../components/ActivityForm';
import {useActivityFields} from '../components/useActivityFields';
import {hasAllFields} from '../slice';

type CreateActivityProps = ScreenProps &
  ActivityFormProps & {
    /** The activity to change; missing for a new one. */
    activityId?: Id;
    /** Opened from the calendar. */
    fromCalendar?: boolean;
    /** Called when the user leaves the form after the activity was saved. */
    onActivityCreated?: () => void;
  };

/** Creates an activity, or changes one. */
export default function CreateActivity(props: CreateActivityProps) {
  const {activityId, ...form} = props;
  const [savedSubject, setSavedSubject] = useState<string>();
  const userId = useAppSelector(({auth}) => auth.userId);
  const {contactId = userId} = form;
  const fields = useActivityFields(activityId, sameId(contactId, userId) ? [] : [contactId]);

  if (savedSubject !== undefined) {
    return <ActivityCreatedScreen {...props} activityName={savedSubject} update={activityId !== undefined} />;
  }
  // List rows may lack people and text. Fields that only look empty would be overwritten, so wait for the whole record.
  if (activityId && !hasAllFields(fields.activity)) {
    return <PagePlaceholder request={{...fields.request, isFetching: !fields.request.hasFailed}} />;
  }
  return <ActivityForm {...form} fields={fields} onSaved={setSavedSubject} />;
}
