import {useRef, useState, type ReactNode} from 'react';
import {Animated, ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {Covered} from '#/core/navigation/Covered';
import {useWindowSize} from '#/platform/device';
import {Text} from '#/ui-kit/Text';
import {Touchable} from '#/ui-kit/Touchable';

type TopTabsProps = {titles: string[]; pages: ReactNode[]; selected: number; onSelect: (index: number) => void};

/** A tab bar above pages that can be swiped. All pages stay mounted, so each keeps its scroll position. */
export const TopTabs = ({titles, pages, selected, onSelect}: TopTabsProps) => {
  const pager = useRef<ScrollView>(null);
  const [width, setWidth] = useState(useWindowSize().width);
  const [offset] = useState(() => new Animated.Value(selected * width));
  /** The selected tab, as a ref: presses and scroll events may follow each other before the next render. */
  const chosen = useRef(selected);
  /** The pressed tab, until the pager has reached it. */
  const pressed = useRef<number>(undefined);
  /** In browsers, a page that is covered by another one has no width, and is scrolled to its start. */
  const isCovered = useRef(false);

  const showPage = (index: number, animated: boolean, pageWidth = width) =>
    pager.current?.scrollTo({x: index * pageWidth, animated});

  const choose = (index: number) => {
    if (index === chosen.current) return;
    chosen.current = index;
    onSelect(index);
  };

  const press = (index: number) => {
    if (index === chosen.current) return;
    pressed.current = index;
    choose(index);
    showPage(index, true);
  };

  const onScroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCovered.current) return;
    const position = nativeEvent.contentOffset.x / width;
    offset.setValue(nativeEvent.contentOffset.x);
    const index = Math.round(position);
    if (Math.abs(position - index) > 0.01 || !titles[index]) return;
    if (pressed.current === undefined) choose(index);
    // The pager passes other tabs on its way, and may have ignored a press that came before it had moved.
    else if (index !== pressed.current) showPage(pressed.current, true);
    else pressed.current = undefined;
  };

  return (
    <View
      style={styles.fill}
      onLayout={({nativeEvent}) => {
        const measured = nativeEvent.layout.width;
        isCovered.current = !measured;
        if (!measured) return;
        // When the width changes, the pager passes other tabs on its way to the selected one, unless that is the first.
        if (measured !== width && selected > 0) pressed.current = selected;
        setWidth(measured);
        offset.setValue(selected * measured);
        showPage(selected, false, measured);
      }}
    >
      <View style={styles.bar} role="tablist">
        {titles.map((title, index) => (
          <Touchable
            key={index}
            nextPressDelay={0}
            onPress={() => press(index)}
            accessibilityRole="tab"
            accessibilityLabel={title}
            aria-selected={index === selected}
            rippleColor={colors.topTabPressColor}
            style={styles.tab}
          >
            <Text style={styles.title} numberOfLines={2}>
              {title}
            </Text>
          </Touchable>
        ))}
        <Animated.View
          style={[
            styles.indicator,
            {width: width / titles.length, transform: [{translateX: Animated.divide(offset, titles.length)}]},
          ]}
        />
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentOffset={{x: selected * width, y: 0}}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onTouchStart={() => {
          pressed.current = undefined;
        }}
        onContentSizeChange={() => showPage(selected, false)}
        style={styles.fill}
        contentContainerStyle={styles.pages}
      >
        {pages.map((page, index) => (
          <Covered key={index} style={{width, height: '100%'}} isCovered={index !== selected}>
            {page}
          </Covered>
        ))}
      </ScrollView>
    </View>
  );
};

const {colors, fonts} = AppConfig;

const styles = StyleSheet.create({
  fill: {flex: 1, backgroundColor: colors.background},
  // As high as the frame, so that the lists in it scroll independently.
  pages: {height: '100%'},
  bar: {
    height: 48,
    flexDirection: 'row',
    backgroundColor: colors.topTabBackground,
    borderBottomWidth: 1,
    borderBottomColor: colors.topTabLine,
  },
  tab: {flex: 1, height: 47, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8},
  // Two lines of this size fit into the bar.
  title: {fontFamily: fonts.semiBold, fontSize: 16, lineHeight: 20, textAlign: 'center', color: colors.main},
  indicator: {position: 'absolute', left: 0, bottom: 0, height: 2, backgroundColor: colors.main},
});
