/*
 * Draws amounts as horizontal bars made of plain views, next to a column of period titles. The
 * layout function supplies the groups and the total height, and one scale shared by all groups
 * turns amounts into positions, so bars can be compared across periods. The measured width feeds
 * that scale, so a change of layout redraws the bars at their new lengths.
 */
import {scaleLinear} from 'd3-scale';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useWindowSize} from '#/platform/device';
import {Text} from '#/ui-kit/Text';

import {layOutBars, type BarGroup, type ChartPeriod, type MoneyPeriod} from './barChartLayout';

type BarChartProps = {data: MoneyPeriod[]; period: ChartPeriod};

/** Money per period: a group of bars for each period, a colour for each currency. */
export const BarChart = ({data, period}: BarChartProps) => {
  // The window's width only serves until the first layout reports the real one; a reported width
  // of 0 is ignored. The hooks have to stay above the early return, as React needs the same hooks
  // on every render.
  const [width, setWidth] = useState(useWindowSize().width);
  if (!data.length) return null;

  const {groups, height} = layOutBars(data, period);
  const colours = barColours();
  const scale = makeScale(groups, width - TITLE_WIDTH);
  // Where bars begin. It is 0 unless some amount is negative, which moves it to the right.
  const zero = scale(0);

  return (
    <View style={styles.chart} onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width || width)}>
      {/* Plain views: an SVG of several hundred periods would be larger than a phone can draw. */}
      <View style={{height}}>
        {groups.map(({title, bars}, index) => (
          <View key={index} style={styles.group} accessible accessibilityLabel={describe({title, bars})}>
            <Text style={styles.title}>{title}</Text>
            <View style={styles.bars}>
              {bars.map(({value, label}, i) => {
                const end = scale(value);
                // Negative amounts extend to the left of zero. With amounts from -50 to 100 on a
                // scale 210 wide, zero is at 70: -50 gives left 0 and width 70, 100 gives left 70
                // and width 140.
                const bar = {left: Math.min(zero, end), width: Math.abs(end - zero)};
                return (
                  <View key={i} style={styles.line}>
                    <View style={[styles.bar, bar, {backgroundColor: colours[i % colours.length]}]} />
                    <Text style={[styles.label, {marginLeft: Math.max(zero, end) + LABEL_GAP}]} numberOfLines={1}>
                      {label}
                    </Text>
                  </View>
                );
              })}
            </View>
          </View>
        ))}
      </View>
    </View>
  );
};

const TITLE_WIDTH = 60;
const LABEL_GAP = 6;
/**
 * Estimated width of one character of a label, as labels aren't measured.
 */
const LETTER_WIDTH = 8.5;

const barColours = () => {
  const {contributions} = AppConfig as {contributions?: {chartColors?: string[]}};
  // Configured colours follow the three fixed ones. Without any, a fourth currency starts again
  // with the first colour.
  return ['#F79902', '#DC3913', '#3367CC', ...(contributions?.chartColors ?? [])];
};

/** Maps amounts to horizontal positions. To the right of the longest bar, there is room for its label. */
const makeScale = (groups: BarGroup[], room: number) => {
  const bars = groups.flatMap((group) => group.bars);
  const longest = bars.reduce((length, {label}) => Math.max(length, label.length), 0);
  // A label of 10 characters reserves 10 * 8.5 + 6 = 91. The limit of three quarters leaves some
  // room for bars on narrow screens.
  const labelRoom = Math.min(longest * LETTER_WIDTH + LABEL_GAP, room * 0.75);
  // Starting from 0 keeps zero on the scale even if all amounts are positive, so bar lengths stay
  // proportional to amounts.
  const lowest = bars.reduce((low, {value}) => Math.min(low, value), 0);
  const highest = bars.reduce((high, {value}) => Math.max(high, value), 0);
  // If all amounts are 0, the scale ends at 1, as it can't be empty.
  return scaleLinear([lowest, highest || (lowest ? 0 : 1)], [0, Math.max(room - labelRoom, 1)]);
};

/**
 * Text for screen readers. Line breaks in titles become single spaces, and the empty labels of
 * bars that only fill up a group are dropped.
 */
const describe = ({title, bars}: BarGroup) =>
  [title.replace(/\s+/g, ' '), ...bars.map(({label}) => label)].filter(Boolean).join(', ');

const styles = StyleSheet.create({
  chart: {flexGrow: 1, justifyContent: 'center'},
  group: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  title: {width: TITLE_WIDTH, paddingRight: 8, textAlign: 'right', fontSize: 16, lineHeight: 18},
  bars: {flex: 1},
  line: {height: 18, justifyContent: 'center'},
  bar: {position: 'absolute', top: 1, height: 16},
  label: {fontSize: 16, lineHeight: 18},
});
