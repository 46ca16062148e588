import {useState} from 'react';

import {useModalBackButton} from '#/core/navigation/hooks';
import type {ScreenProps} from '#/core/navigation/types';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import type {Reading} from '#/ui-kit/ReadingState';
import {UnreadPage} from '#/ui-kit/UnreadPage';

import {ActivityCreatedScreen} from '../components/ActivityCreatedScreen';
import {ActivityForm, type ActivityFormProps} from '../components/ActivityForm';
import {useActivityFields} from '../components/useActivityFields';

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
  const {activityId, ...form} = props;
  const [savedSubject, setSavedSubject] = useState<string>();
  const userId = useAppSelector(({auth}) => auth.userId);
  const {contactId = userId} = form;
  const fields = useActivityFields(activityId, sameId(contactId, userId) ? [] : [contactId]);

  if (savedSubject !== undefined) {
    return <ActivityCreatedScreen {...props} activityName={savedSubject} update={activityId !== undefined} />;
  }
  // What a list tells may lack people and text: who adds to what looks empty would replace what is there.
  const isWhole = !activityId || fields.activity?.relatedEvent !== undefined;
  if (!isWhole) return <Waiting {...form} reading={fields.reading} />;
  return <ActivityForm {...form} fields={fields} onSaved={setSavedSubject} />;
}

/** Until the activity is there that is to be changed. */
const Waiting = ({reading, ...page}: ScreenProps & {reading: Reading}) => {
  useModalBackButton(page);
  return <UnreadPage reading={{...reading, isReading: !reading.hasFailed}} />;
};
