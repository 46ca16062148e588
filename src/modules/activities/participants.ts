import {RR} from '#/core/utils/RR';
import {isRecord, type Id} from '#/core/utils/values';

import type {Activity} from './types';

/** Returns contact ids as a list. The server sends a list, a record or a single id. */
export const idsIn = (value: unknown): Id[] => {
  if (Array.isArray(value) || isRecord(value)) return Object.values(value).filter(Boolean);
  return value ? [value as Id] : [];
};

/** Returns the ids of an activity's creator, assignees and targets. */
export const participantIds = ({source_contact_id, assignee_contact_id, target_contact_id}: Activity): Id[] =>
  RR.unionAll(idsIn(source_contact_id), idsIn(assignee_contact_id), idsIn(target_contact_id));
