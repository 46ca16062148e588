import {useEffect, useEffectEvent, useRef} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {ListItemSeparator} from '#/ui-kit/ListItemSeparator';
import {RefreshControl} from '#/ui-kit/RefreshControl';
import {TitleDay} from '#/ui-kit/TitleDay';

import type {CalendarDays, CalendarItem} from '../types';
import {AgendaEntry, entryHeight} from './AgendaEntry';

type AgendaProps = {
  days: CalendarDays;
  selected: string;
  /** The user has scrolled to another day. */
  onScrollTo: (day: string) => void;
  onScrollBegin: () => void;
  onPress: (item: CalendarItem) => void;
  /** Leads a week back, from the top of the list. */
  onPullDown?: () => void;
};

/** An entry, or a day without any. The first one of a day shows its date. */
type AgendaRow = {day: string; item?: CalendarItem; isFirst: boolean; top: number; height: number};

const LEAF_HEIGHT = 56;
const GAP = 6;
const DAY_GAP = 12;

/** Each row's place is known before it is drawn: every day is found at once, however many entries lie between. */
const layOut = (days: CalendarDays): AgendaRow[] => {
  const rows: AgendaRow[] = [];
  let top = 0;
  for (const [day, items] of Object.entries(days)) {
    (items.length ? items : [undefined]).forEach((item, i, all) => {
      const gap = i === all.length - 1 ? DAY_GAP : GAP;
      const height = (item ? Math.max(entryHeight(item), all.length === 1 ? LEAF_HEIGHT : 0) : LEAF_HEIGHT) + gap;
      rows.push({day, item, isFirst: i === 0, top, height});
      top += height;
    });
  }
  return rows;
};

/** All days that have been read, one below the other. It stands at the selected day, and selects what it is scrolled to. */
export const Agenda = ({days, selected, onScrollTo, onScrollBegin, onPress, onPullDown}: AgendaProps) => {
  const list = useRef<FlatList<AgendaRow>>(null);
  const rows = layOut(days);
  const first = rows.findIndex(({day}) => day === selected);
  const top = rows[first]?.top;

  /** Where the list was left by the user, who has selected that day by it. */
  const left = useRef('');
  /** Where it is being led to: it may have to grow first. */
  const aim = useRef<number | null>(null);
  const lead = () => {
    if (aim.current !== null) list.current?.scrollToOffset({offset: aim.current, animated: false});
  };
  const leadTo = useEffectEvent((offset: number) => {
    aim.current = offset;
    lead();
  });
  // Days that arrive above the selected one would push it away.
  useEffect(() => {
    const now = `${selected} ${top}`;
    if (left.current !== now && top !== undefined) leadTo(top);
    left.current = now;
  }, [selected, top]);

  const onScroll = (y: number) => {
    if (aim.current !== null) {
      if (Math.abs(y - aim.current) < 2) aim.current = null;
      return;
    }
    // The first row of which more than a sliver is to be seen.
    const shown = rows.find((row) => row.top + row.height > y + DAY_GAP);
    if (!shown || shown.day === selected) return;
    left.current = `${shown.day} ${rows.find(({day}) => day === shown.day)?.top}`;
    onScrollTo(shown.day);
  };

  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={({day, item, top: y}) => `${day} ${item?.type ?? ''}${item?.id ?? y}`}
      renderItem={({item: row}) => <Row {...row} onPress={onPress} />}
      getItemLayout={(_, index) => ({length: rows[index].height, offset: rows[index].top, index})}
      initialScrollIndex={Math.max(0, first)}
      initialNumToRender={8}
      maxToRenderPerBatch={6}
      windowSize={3}
      onScroll={({nativeEvent}) => onScroll(nativeEvent.contentOffset.y)}
      scrollEventThrottle={50}
      onContentSizeChange={lead}
      onScrollBeginDrag={() => {
        aim.current = null;
        onScrollBegin();
      }}
      refreshControl={
        onPullDown && <RefreshControl refreshing={false} onRefresh={onPullDown} title={t('calendar.refreshControl')} />
      }
      style={styles.list}
      testID="calendar.agenda"
    />
  );
};

const Row = ({day, item, isFirst, height, onPress}: AgendaRow & Pick<AgendaProps, 'onPress'>) => (
  <View style={[styles.row, {height}]}>
    <View style={styles.leaf}>
      {isFirst && <TitleDay date={day} formatDateWithoutServerOffset style={styles.date} />}
    </View>
    {item ? (
      <View style={styles.entry}>
        <AgendaEntry item={item} onPress={onPress} />
      </View>
    ) : (
      <View style={styles.nothing}>
        <ListItemSeparator kind="long" />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: AppConfig.colors.seondaryBackground},
  row: {flexDirection: 'row', paddingHorizontal: 8, paddingTop: GAP / 2},
  leaf: {width: 60},
  date: {marginRight: 0},
  entry: {flex: 1},
  nothing: {flex: 1, height: LEAF_HEIGHT, justifyContent: 'center'},
});
