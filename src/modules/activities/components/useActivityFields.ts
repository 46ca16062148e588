import type {OptionValue} from '#/core/api/choicesOf';
import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils, type Offset} from '#/core/utils/DateUtils';
import {toHtml, toPlainText} from '#/core/utils/htmlText';
import {sameId, type Id} from '#/core/utils/values';
import {useServerOffset} from '#/ui-kit/dates/useServerOffset';
import {useFormRecord} from '#/ui-kit/form/useFormRecord';
import {useLastKnown} from '#/ui-kit/record/useLastKnown';

import {Actions} from '../actions';
import {idsIn} from '../participants';
import {Selectors} from '../slice';
import type {Activity, ActivitySaveParams} from '../types';

type Fields = {
  subject: string;
  /** Milliseconds since 1970; 0 for none. */
  date: number;
  duration: string;
  /** Values of the status and the type. */
  status: string;
  type: string;
  /** Name of the priority. */
  priority: string;
  assignees: Id[];
  targets: Id[];
  details: string;
};

const EMPTY: Fields = {
  subject: '',
  date: 0,
  duration: '',
  status: '',
  type: '',
  priority: '',
  assignees: [],
  targets: [],
  details: '',
};

const text = (value?: Id) => String(value ?? '');

const fieldsOf = (activity: Activity, serverOffset: Offset): Fields => ({
  subject: text(activity.subject),
  date: activity.activity_date_time
    ? DateUtils.createMomentTimeByServerOffset(activity.activity_date_time, serverOffset).valueOf()
    : 0,
  duration: text(activity.duration),
  status: text(activity.status_id),
  type: text(activity.activity_type_id),
  priority: text(activity['priority_id.name']),
  assignees: idsIn(activity.assignee_contact_id),
  targets: idsIn(activity.target_contact_id),
  details: toPlainText(activity.details || activity.short_description),
});

/** Returns an option's name; empty if none is chosen, undefined (and so unchanged) if the site no longer offers it. */
const nameOf = (value: string, options: OptionValue[]) =>
  value ? options.find((option) => sameId(option.value, value))?.name : '';

/** The activity form's fields, see `useFormRecord`. Without an id they are for a new activity with these `targets`. */
export const useActivityFields = (activityId: Id | undefined, targets: Id[] = []) => {
  const offset = useServerOffset();
  const activity = useLastKnown(useAppSelector(Selectors.activity(activityId ?? '')));
  const types = useAppSelector(Selectors.activityTypes).all ?? [];
  const statuses = Object.values(useAppSelector(Selectors.activityStatuses));
  const isNew = !activityId;
  const stored = activity ? fieldsOf(activity, offset) : {...EMPTY, targets};
  const read = () => Actions.fetchOneRequest(activityId!);
  const {fields, change, changesList, toSend, ...request} = useFormRecord({stored, isNew, read});

  return {
    activity,
    fields,
    change,
    /** State of the request for the activity. */
    request,
    readFirst: changesList ? read() : undefined,
    toSave: (): Omit<ActivitySaveParams, 'activityId' | 'caseId'> => ({
      subject: toSend('subject', fields.subject.trim()),
      details: toSend('details', toHtml(fields.details)),
      duration: toSend('duration', fields.duration.replace(/\D/g, '')),
      typeId: toSend('type', nameOf(fields.type, types)),
      statusId: toSend('status', nameOf(fields.status, statuses)),
      priorityId: toSend('priority', fields.priority),
      date: toSend('date', fields.date),
      assigneeContacts: toSend('assignees', fields.assignees),
      targetContacts: toSend('targets', fields.targets),
    }),
  };
};

export type ActivityFields = ReturnType<typeof useActivityFields>;
