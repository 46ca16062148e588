import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';

import {Selectors} from '../slice';
import {doorFailure, isShownTwice, withName} from './doorMessage';
import {useIsOpen} from './useIsOpen';

/** The result of a participant's check-in, or of its undo. */
type CheckInResult = {
  id: string;
  name?: string;
  /** The requested status. */
  statusId: Id;
  /** The error, if it failed. */
  failure?: unknown;
  /** Undoes a check-in. */
  undo?: () => void;
};

/** One person who was checked in, or all who failed for the same reason: a notice for each would cover the page. */
export type DoorNotice = {key: string; people: CheckInResult[]; close: () => void};

/** How many successes are shown at a time. */
const MAX_SUCCESSES = 3;

/**
 * Collects the results of check-ins. A failure stays until it is closed, or until the participant has the requested
 * status. If the page has been closed meanwhile, an alert shows it.
 */
export const useDoorNotices = (eventId: Id) => {
  /** One for each person, the oldest first. */
  const [results, setResults] = useState<CheckInResult[]>([]);
  const isOpen = useIsOpen();

  const hasFailures = results.some(({failure}) => failure);
  // Undefined without failures, since otherwise each check-in would re-render the page.
  const stored = useAppSelector((state) => (hasFailures ? Selectors.participants(eventId)(state) : undefined));
  const isOver = ({id, statusId, failure}: CheckInResult) =>
    failure && !isShownTwice(failure) && sameId(stored?.[id]?.participant_status_id, statusId);
  const left = results.filter((one) => !isOver(one));
  if (left.length < results.length) setResults(left);

  const byKey = new Map<string, CheckInResult[]>();
  left.forEach((one) => {
    const key = one.failure ? doorFailure(one.failure) : one.id;
    byKey.set(key, [one, ...(byKey.get(key) ?? [])]);
  });
  /** The newest first, so that the others don't move when one is added. */
  const notices = [...byKey].reverse().map(([key, people]): DoorNotice => ({
    key,
    people,
    close: () => setResults((shown) => shown.filter((one) => !people.includes(one))),
  }));

  return {
    notices,
    report: (one: CheckInResult) => {
      if (isOpen.current) {
        setResults((shown) => {
          const all = [...shown.filter(({id}) => id !== one.id), one];
          const tooMany = all.filter(({failure}) => !failure).at(-MAX_SUCCESSES - 1);
          return all.filter((other) => other !== tooMany);
        });
      } else if (one.failure) {
        dialogs.alert(one.name ?? t('common.error'), withName(doorFailure(one.failure), one.name));
      }
    },
    clear: () => setResults([]),
  };
};
