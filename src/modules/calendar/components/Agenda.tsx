import {useEffect, useRef} from 'react';
import {FlatList, StyleSheet, View, type ViewStyle} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {t} from '#/core/i18n/t';
import {TitleDay} from '#/ui-kit/dates/TitleDay';
import {ListItemSeparator} from '#/ui-kit/lists/ListItemSeparator';
import {RefreshControl} from '#/ui-kit/lists/RefreshControl';

import type {CalendarDays, CalendarItem} from '../types';
import {AgendaEntry, entryHeight} from './AgendaEntry';

type AgendaProps = {
  days: CalendarDays;
  /** The day that the user chose elsewhere. The list scrolls there whenever this is a new object. */
  chosen: {day: string};
  /** The chosen day, or the one that the list was scrolled to since. */
  selected: string;
  /** Called when the user has scrolled to another day. */
  onScrollTo: (day: string) => void;
  onScrollBegin: () => void;
  onPress: (item: CalendarItem) => void;
  /** Called when the user pulls the list down at its top, to go back a week. */
  onPullDown?: () => void;
};

/** An entry, or a day without any. The first one of a day shows its date. */
type AgendaRow = {key: string; day: string; item?: CalendarItem; isFirst: boolean; top: number; height: number};

const LEAF_HEIGHT = 56;
const GAP = 6;
const DAY_GAP = 12;

/** Computes each row's position before rendering, so that the list can scroll to any day at once. */
const layOut = (days: CalendarDays): AgendaRow[] => {
  const rows: AgendaRow[] = [];
  let top = 0;
  for (const [day, items] of Object.entries(days)) {
    (items.length ? items : [undefined]).forEach((item, i, all) => {
      const gap = i === 0 ? DAY_GAP : GAP;
      const height = (item ? Math.max(entryHeight(item), all.length === 1 ? LEAF_HEIGHT : 0) : LEAF_HEIGHT) + gap;
      const key = [day, item?.type, item?.id ?? `no. ${i}`].join(' ');
      rows.push({key, day, item, isFirst: i === 0, top, height});
      top += height;
    });
  }
  return rows;
};

/**
 * All fetched days, one below the other. Scrolls to the day that the user chooses, and selects the day that it is
 * scrolled to. When entries above are added or removed, the visible ones stay in place.
 */
export const Agenda = ({days, chosen, selected, onScrollTo, onScrollBegin, onPress, onPullDown}: AgendaProps) => {
  const list = useRef<FlatList<AgendaRow>>(null);
  const rows = layOut(days);
  const first = rows.findIndex(({day}) => day === selected);

  const frameHeight = useRef(0);
  const withinList = (y: number) => {
    const {top, height} = rows[rows.length - 1];
    return Math.max(0, Math.min(y, top + height - frameHeight.current));
  };
  /** The row at the top of the visible area, and how many pixels of it are above. */
  const place = useRef({key: '', day: selected, hidden: 0});
  const y = useRef(0);
  /** A scroll by the app itself. Until it has arrived, scroll events still report the old position. */
  const autoScroll = useRef<{from: number; to: number} | null>(null);

  const keepPlace = () => {
    const {key, day, hidden} = place.current;
    const row = rows.find((other) => other.key === key) ?? rows.find((other) => other.day === day);
    const to = row ? withinList(row.top + hidden) : y.current;
    if (Math.abs(to - y.current) < 1) return;
    autoScroll.current = {from: y.current, to};
    list.current?.scrollToOffset({offset: to, animated: false});
  };
  useEffect(() => {
    place.current = {key: '', day: chosen.day, hidden: 0};
  }, [chosen]);
  useEffect(keepPlace);

  const onScroll = (offset: number) => {
    // In browsers, the end of scrolling is reported 100 ms later. If the list was removed meanwhile, the offset is 0.
    if (!list.current) return;
    const now = withinList(offset);
    if (autoScroll.current) {
      const {from, to} = autoScroll.current;
      if (Math.abs(now - from) < Math.abs(now - to)) return;
      autoScroll.current = null;
      y.current = now;
      return;
    }
    y.current = now;
    // The first row of which more than a sliver is visible.
    const row = rows.find(({top, height}) => top + height > now + DAY_GAP);
    if (!row) return;
    place.current = {key: row.key, day: row.day, hidden: now - row.top};
    if (row.day !== selected) onScrollTo(row.day);
  };

  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={({key}) => key}
      renderItem={({item: {key: _key, ...row}}) => <Row {...row} onPress={onPress} />}
      getItemLayout={(_, index) => ({length: rows[index].height, offset: rows[index].top, index})}
      initialScrollIndex={Math.max(0, first)}
      initialNumToRender={8}
      maxToRenderPerBatch={6}
      windowSize={3}
      onLayout={({nativeEvent}) => {
        frameHeight.current = nativeEvent.layout.height;
      }}
      onScroll={({nativeEvent}) => onScroll(nativeEvent.contentOffset.y)}
      scrollEventThrottle={50}
      onContentSizeChange={keepPlace}
      onScrollBeginDrag={() => {
        autoScroll.current = null;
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

const Row = ({day, item, isFirst, height, onPress}: Omit<AgendaRow, 'key'> & Pick<AgendaProps, 'onPress'>) => (
  <View style={[styles.row, {height}, isFirst && styles.first]}>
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

/** Turns off the browser's own scroll anchoring, which would interfere with `keepPlace`. */
const noScrollAnchoring = {overflowAnchor: 'none'} as ViewStyle;

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: AppConfig.colors.seondaryBackground, ...noScrollAnchoring},
  row: {flexDirection: 'row', paddingHorizontal: 8, paddingTop: GAP / 2},
  first: {paddingTop: DAY_GAP - GAP / 2},
  leaf: {width: 60},
  date: {marginRight: 0},
  entry: {flex: 1},
  nothing: {flex: 1, height: LEAF_HEIGHT, justifyContent: 'center'},
});
