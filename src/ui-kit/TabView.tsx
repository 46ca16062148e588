import {useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {SegmentedControl} from '#/ui-kit/SegmentedControl';
import {TopTabs} from '#/ui-kit/TopTabs';

type TabViewProps = {
  /** Read when the view is created; later ones are not taken up. */
  titles: string[];
  /** One for each title. */
  screens: ReactNode[];
  /** The first tab to show. */
  selectedIndex?: number;
  onTabSelect?: (index: number) => void;
  /** iPhone: a tab bar in place of the segmented control. */
  useAndroidTabsOnIOS?: boolean;
  /** Accepted for its owners: the pages always follow the finger. */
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
  // Of two tabs with one title, the later one's screen stands for both.
  const pages = titles.map((title) => screens[titles.lastIndexOf(title)]);
  return <TopTabs titles={titles} pages={pages} selected={selected} onSelect={select} />;
};

const styles = StyleSheet.create({
  fill: {flex: 1, backgroundColor: AppConfig.colors.background},
});
