import {useState} from 'react';
import {useStore} from 'react-redux';

import {useFirstAppear} from '#/core/navigation/hooks';
import {followRequest} from '#/core/store/followRequest';
import type {TrackedAction} from '#/core/store/requestActions';
import type {RootState} from '#/core/store/RootState';

type FormRecordOptions<Fields> = {
  /** The fields as the store has them now. */
  told: Fields;
  /** The site has no record yet. */
  isNew: boolean;
  /** Reads it, where the user may. */
  read?: () => TrackedAction;
  /** What the form is opened with counts as changed by the user. */
  preset?: Partial<Fields>;
};

/**
 * The record behind a form. It is read when the form opens, and what the user hasn't touched follows that reading. Until it
 * has succeeded only what was changed may be sent: somebody else may have changed the rest, and a save would undo that.
 */
export const useFormRecord = <Fields extends object>({told, isNew, read, preset = {}}: FormRecordOptions<Fields>) => {
  const store = useStore<RootState>();
  const [changes, setChanges] = useState<Partial<Fields>>(preset);
  const [reading, setReading] = useState<'waits' | 'failed' | 'done'>('waits');

  const readNow = () => {
    if (isNew || !read || reading === 'done') return;
    setReading('waits');
    followRequest(store, read(), (status) => setReading(status === 'success' ? 'done' : 'failed'));
  };
  useFirstAppear(readNow);

  const maySend = (field: keyof Fields) => isNew || reading === 'done' || field in changes;

  return {
    fields: {...told, ...changes},
    change: (part: Partial<Fields>) => setChanges((before) => ({...before, ...part})),
    isChanged: Object.keys(changes).length > 0,
    isReading: !isNew && Boolean(read) && reading === 'waits',
    hasFailed: reading === 'failed',
    /** For Retry, and when the connection is back. */
    read: readNow,
    /** Whether a field may be sent as it stands in the form. */
    maySend,
    /** For saving: what a field comes to, or nothing where that must not be sent. */
    toSend: <Value>(field: keyof Fields, value: Value) => (maySend(field) ? value : undefined),
  };
};
