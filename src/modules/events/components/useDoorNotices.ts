import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {useAppSelector} from '#/core/store/useAppSelector';
import {sameId, type Id} from '#/core/utils/values';
import {dialogs} from '#/platform/dialogs';

import {Selectors} from '../slice';
import {doorFailure, isShownTwice, withName} from './doorMessage';
import {useIsOpen} from './useIsOpen';

/** What there is to tell of a participant at the door. */
export type DoorNews = {
  id: string;
  name?: string;
  /** What they were to get. */
  statusId: Id;
  /** Why they didn't get it. */
  failure?: unknown;
  /** Takes a check-in back. */
  undo?: () => void;
};

/** Somebody who was checked in, or all who weren't for one reason: one notice for each would cover the page. */
export type DoorNotice = {key: string; people: DoorNews[]; close: () => void};

/** How many a helper can take in at a glance. */
const MOST_SUCCESSES = 3;

/**
 * Tells how it went at the door. A failure stays until it is seen, or until the site has them as they should be; when the page
 * has gone meanwhile, an alert tells it.
 */
export const useDoorNotices = (eventId: Id) => {
  /** The oldest first, one for each person. */
  const [news, setNews] = useState<DoorNews[]>([]);
  const isOpen = useIsOpen();

  const hasFailures = news.some(({failure}) => failure);
  // Else the page would be drawn anew for everybody who comes.
  const held = useAppSelector((state) => (hasFailures ? Selectors.participants(eventId)(state) : undefined));
  const isOver = ({id, statusId, failure}: DoorNews) =>
    failure && !isShownTwice(failure) && sameId(held?.[id]?.participant_status_id, statusId);
  const left = news.filter((one) => !isOver(one));
  if (left.length < news.length) setNews(left);

  const byKey = new Map<string, DoorNews[]>();
  left.forEach((one) => {
    const key = one.failure ? doorFailure(one.failure) : one.id;
    byKey.set(key, [one, ...(byKey.get(key) ?? [])]);
  });
  /** The newest first, so that none moves for another that comes. */
  const notices = [...byKey].reverse().map(([key, people]): DoorNotice => ({
    key,
    people,
    close: () => setNews((shown) => shown.filter((one) => !people.includes(one))),
  }));

  return {
    notices,
    tell: (one: DoorNews) => {
      if (isOpen.current) {
        setNews((shown) => {
          const all = [...shown.filter(({id}) => id !== one.id), one];
          const tooMany = all.filter(({failure}) => !failure).at(-MOST_SUCCESSES - 1);
          return all.filter((other) => other !== tooMany);
        });
      } else if (one.failure) {
        dialogs.alert(one.name ?? t('common.error'), withName(doorFailure(one.failure), one.name));
      }
    },
    clear: () => setNews([]),
  };
};
