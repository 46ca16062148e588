import {useState} from 'react';

import {useAppSelector} from '#/core/store/useAppSelector';
import {DateUtils, type Offset} from '#/core/utils/DateUtils';
import {toHtml, toPlainText} from '#/core/utils/htmlText';
import {sameId, type Id} from '#/core/utils/values';
import {useServerOffset} from '#/ui-kit/useServerOffset';

import {idsIn} from '../participants';
import {Selectors} from '../slice';
import type {Activity, ActivityOption, ActivitySaveParams} from '../types';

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

/** Empty when nothing is chosen; nothing at all for what the site no longer offers, so that it keeps what it has. */
const nameOf = (value: string, options: ActivityOption[]) =>
  value ? options.find((option) => sameId(option.value, value))?.name : '';

/**
 * The fields of the activity form: what the user has changed, laid over what the site has told, so that a field that
 * nobody has touched keeps its value there.
 */
export const useActivityFields = (activity: Activity | undefined, preset: Partial<Fields>) => {
  const offset = useServerOffset();
  const types = useAppSelector(Selectors.activityTypes).all ?? [];
  const statuses = Object.values(useAppSelector(Selectors.activityStatuses));
  const [changes, setChanges] = useState(preset);
  const told = activity ? fieldsOf(activity, offset) : EMPTY;
  const fields = {...told, ...changes};

  return {
    fields,
    change: (part: Partial<Fields>) => setChanges((before) => ({...before, ...part})),
    toSave: (): Omit<ActivitySaveParams, 'activityId' | 'caseId' | 'contactId'> => ({
      subject: fields.subject.trim(),
      // The site's text may be formatted, which the field can't show.
      details: activity && fields.details === told.details ? text(activity.details) : toHtml(fields.details),
      duration: fields.duration.replace(/\D/g, ''),
      typeId: nameOf(fields.type, types),
      statusId: nameOf(fields.status, statuses),
      priorityId: fields.priority,
      date: fields.date,
      assigneeContacts: fields.assignees,
      targetContacts: fields.targets,
    }),
  };
};
