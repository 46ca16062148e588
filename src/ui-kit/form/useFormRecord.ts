import {useState} from 'react';
import {useStore} from 'react-redux';

import {siteWrites} from '#/core/api/siteWrites';
import {useFirstAppear} from '#/core/navigation/hooks';
import {followRequest} from '#/core/store/followRequest';
import {RecordIncomplete} from '#/core/store/readRecord';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';

import {withChange, withEdits, type Edits} from './edits';

type FormRecordOptions<Fields> = {
  /** The fields as the store has them now. What only makes sense together, such as a country and its province, is one field. */
  told: Fields;
  /** The site has no record yet. */
  isNew: boolean;
  /** Reads it, where the user may. */
  read?: () => TrackedAction;
};

/**
 * The record behind a form. It is read when the form opens, and what the user hasn't changed follows the store. Only what
 * was changed is sent: somebody else may have changed the rest, and a save would undo that.
 */
export const useFormRecord = <Fields extends object>({told, isNew, read}: FormRecordOptions<Fields>) => {
  const store = useStore<RootState>();
  const [edits, setEdits] = useState<Edits<Fields>>({});
  const [reading, setReading] = useState<'waits' | 'failed' | 'done'>('waits');

  const readNow = () => {
    if (isNew || !read || reading === 'done') return;
    setReading('waits');
    followRequest(store, read(), (status, error) =>
      setReading(status === 'success' || error instanceof RecordIncomplete ? 'done' : 'failed'),
    );
  };
  useFirstAppear(readNow);

  const fields = withEdits(told, edits);
  const changed = (Object.keys(edits) as (keyof Fields)[]).filter((name) => edits[name]);
  return {
    fields,
    change: (part: Partial<Fields>) => {
      const writes = siteWrites.count();
      setEdits((before) => withChange(before, part, told, writes));
    },
    /** For saving: gives `value` if the user has changed the field, and otherwise nothing. */
    toSend: <Value>(name: keyof Fields, value: Value) => (isNew || edits[name] ? value : undefined),
    isChanged: changed.length > 0,
    /** Read the record once more before saving: others may have added to the list or taken something away. */
    changesList: !isNew && changed.some((name) => Array.isArray(fields[name])),
    /** The fields are the site's own, and not what lists have brought of them. */
    isTold: isNew || reading === 'done',
    isReading: !isNew && Boolean(read) && reading === 'waits',
    hasFailed: reading === 'failed',
    /** For Retry, and when the connection is back. */
    read: readNow,
  };
};
