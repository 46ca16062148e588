import {StyleSheet, View} from 'react-native';

import {Text} from '#/ui-kit/Text';

type ChartLegendProps = {items: {colour: string; title?: string}[]};

/** The legend of a chart: a coloured dot and a title for each series. */
export const ChartLegend = ({items}: ChartLegendProps) => (
  <View style={styles.legend}>
    {items.map(({colour, title}, index) => (
      <View key={index} style={styles.item}>
        <View style={[styles.dot, {backgroundColor: colour}]} />
        {/* Titles may arrive after the numbers. Until then, a blank keeps their line, so that nothing below moves. */}
        <Text style={styles.title}>{title || '\u00a0'}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: {marginHorizontal: 60, marginBottom: 20},
  item: {flexDirection: 'row', alignItems: 'center', marginVertical: 3},
  dot: {width: 16, height: 16, borderRadius: 8},
  title: {flex: 1, marginLeft: 10, fontSize: 18},
});
