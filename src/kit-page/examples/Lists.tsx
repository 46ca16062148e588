/*
 * Shows long lists of numbered contacts, one loaded in pages and one given whole. A timer plays
 * the server.
 */
import {useState} from 'react';

import {t} from '#/core/i18n/t';
import {ContactRow} from '#/ui-kit/contact/ContactRow';
import {ListScreen} from '#/ui-kit/lists/ListScreen';
import {LongList} from '#/ui-kit/lists/LongList';
import {EmptyScreenState} from '#/ui-kit/status/EmptyScreenState';

import type {Example} from '../Example';
import {samples} from '../samples';

const PAGE = 20;
const ALL = 2000;
const ANSWER_TIME = 600;

/**
 * Ids count from 1, so numbered(3) gives "1", "2" and "3".
 */
const numbered = (count: number) => Array.from({length: count}, (_, i) => String(i + 1));

const row = (id: string) => (
  <ContactRow id={id} name={`${id} ${samples.name}`} separator={false} verticalTextAligment="center" />
);

/** A list whose pages arrive after a delay. Every third request fails. */
const Pages = () => {
  const [count, setCount] = useState(PAGE);
  const [reads, setReads] = useState(1);
  const [isFetching, setIsFetching] = useState(false);
  // Derived from the count of answers, which starts at 1: the first request makes it 2 and
  // succeeds, the second makes it 3 and fails.
  const hasFailed = reads % 3 === 0;

  const fetchPage = (reset: boolean) => {
    setIsFetching(true);
    setTimeout(() => {
      setIsFetching(false);
      setReads(reads + 1);
      // The closure still holds the old count of answers, hence the + 1. A failure leaves the rows
      // as they are; a reset returns to the first 20.
      if ((reads + 1) % 3) setCount(reset ? PAGE : count + PAGE);
    }, ANSWER_TIME);
  };
  return (
    <ListScreen
      ids={numbered(count)}
      renderRow={row}
      rowHeight={74}
      isFetching={isFetching}
      isLastPage={count >= ALL}
      hasFailed={hasFailed}
      fetchPage={fetchPage}
      refetch={() => fetchPage(true)}
      empty={<EmptyScreenState svg="searchEmpty" title={t('search.nothingFound')} />}
    />
  );
};

export const examples: Example[] = [
  {name: 'ListScreen, in pages of which some fail', height: 480, Component: Pages},
  {
    name: 'LongList, 2000 rows',
    height: 320,
    Component: () => <LongList ids={numbered(ALL)} renderRow={row} rowHeight={74} />,
  },
];
