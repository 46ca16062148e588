import {useState} from 'react';
import {useStore} from 'react-redux';

import {siteWrites} from '#/core/api/siteWrites';
import {useFirstAppear} from '#/core/navigation/hooks';
import {followRequest} from '#/core/store/followRequest';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';

import {withChange, withEdits, type Edits} from './edits';

type FormRecordOptions<Fields> = {
  /** The fields in the store. Values that depend on each other, such as country and province, form one field. */
  stored: Fields;
  /** Whether the record doesn't exist on the site yet. */
  isNew: boolean;
  /** Fetches the record. Missing if the user may not read it. */
  read?: () => TrackedAction;
};

/**
 * The record that a form edits. It is fetched when the form opens, and fields that the user hasn't changed follow the
 * store. Only changed fields are sent, as the others may have been changed by someone else, which a save would undo.
 */
export const useFormRecord = <Fields extends object>({stored, isNew, read}: FormRecordOptions<Fields>) => {
  const store = useStore<RootState>();
  const [edits, setEdits] = useState<Edits<Fields>>({});
  const [fetchStatus, setFetchStatus] = useState<'pending' | 'failed' | 'done'>('pending');

  const fetchNow = () => {
    if (isNew || !read || fetchStatus === 'done') return;
    setFetchStatus('pending');
    followRequest(store, read(), (status) => setFetchStatus(status === 'success' ? 'done' : 'failed'));
  };
  useFirstAppear(fetchNow);

  const fields = withEdits(stored, edits);
  const changed = (Object.keys(edits) as (keyof Fields)[]).filter((name) => edits[name]);
  return {
    fields,
    change: (part: Partial<Fields>) => {
      const writes = siteWrites.count();
      setEdits((before) => withChange(before, part, stored, writes));
    },
    /** For saving: returns `value` if the field was changed or the record is new, otherwise undefined. */
    toSend: <Value>(name: keyof Fields, value: Value) => (isNew || edits[name] ? value : undefined),
    isChanged: changed.length > 0,
    /** Whether a list was changed. The record has to be fetched again before saving, as others may have changed it. */
    changesList: !isNew && changed.some((name) => Array.isArray(fields[name])),
    /** Whether the fields come from the record itself, not only from a list that contains some of them. */
    isFetched: isNew || fetchStatus === 'done',
    isFetching: !isNew && Boolean(read) && fetchStatus === 'pending',
    hasFailed: fetchStatus === 'failed',
    /** For a retry button, and for when the connection is back. */
    refetch: fetchNow,
  };
};
