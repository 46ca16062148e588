import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';

import {SegmentedControl} from './SegmentedControl';
import {TopTabs} from './TopTabs';

type TabViewProps = {
  /** Only the initial titles are used; changes have no effect. */
  titles: string[];
  /** One for each title. */
  screens: ReactNode[];
  /** Index of the tab that is selected at first. */
  selectedIndex?: number;
  onTabSelect?: (index: number) => void;
  /** On iOS: show a tab bar in place of the segmented control. */
  useAndroidTabsOnIOS?: boolean;
  /** Has no effect, as the pages can always be swiped. Kept for editions that pass it. */
  usePagerPanOnAndroid?: boolean;
};

/** Two or more screens under tabs. */
export const TabView = (props: TabViewProps) => {
  const {screens, onTabSelect, useAndroidTabsOnIOS} = props;
  const [titles] = useState(props.titles);
  const [selected, setSelected] = useState(props.selectedIndex ?? 0);

  const select = (index: number) => {
    setSelected(index);
    onTabSelect?.(index);
  };

  if (DeviceMetrics.isIOS && !useAndroidTabsOnIOS) {
    return (
      <View style={styles.fill}>
        <SegmentedControl titles={titles} selected={selected} onSelect={select} />
        {screens[selected]}
      </View>
    );
  }
  // If two tabs have the same title, both show the later one's screen.
  const pages = titles.map((title) => screens[titles.lastIndexOf(title)]);
  return <TopTabs titles={titles} pages={pages} selected={selected} onSelect={select} />;
};

const styles = StyleSheet.create({
  fill: {flex: 1, backgroundColor: AppConfig.colors.background},
});
