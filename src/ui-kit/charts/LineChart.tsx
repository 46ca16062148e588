/*
 * Draws counts over time as SVG lines, with value and date axes and a legend. The geometry comes
 * from layOutLines, which runs again on each render with the current width, so this component
 * keeps no state but that width. The width starts as an estimate from the window and is replaced
 * by the measured one after layout. Screen readers get the whole drawing as a single image with a
 * text built by describe, while the legend stays outside it.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {useWindowSize} from '#/platform/device';
import {Circle, G, Line, Path, Svg, Text as SvgText} from '#/platform/svg';

import type {ChartPeriod} from './barChartLayout';
import {ChartLegend} from './ChartLegend';
import {labelOf, layOutLines, type LineSeries} from './lineChartLayout';

type LineChartProps = {
  /**
   * Values are matched to dates by index, and the layout goes through the dates, so a value beyond
   * the last date is not drawn.
   */
  data?: LineSeries[];
  /** One for each value of every series. */
  dates?: string[];
  /**
   * The default '' has no date pattern, so dates are then shown as they came.
   */
  period?: ChartPeriod;
};

const HEIGHT = 350;
const MARGIN = 10;

/** Counts over time: a line for each series, with a legend below. */
export const LineChart = ({data = [], dates = [], period = ''}: LineChartProps) => {
  // useState takes the window's width on the first render only, such as 360 - 2 * 10 = 340. Later
  // changes arrive through onLayout, where a measured width of 0 keeps the current one.
  const [width, setWidth] = useState(useWindowSize().width - 2 * MARGIN);
  const {area, lines, dateTicks, valueTicks} = layOutLines({data, dates, period}, {width, height: HEIGHT});
  const label = {fontFamily: AppConfig.fonts.family, fontSize: 12, fill: AppConfig.colors.subtitle};

  // SVG paints later elements over earlier ones, so the grid and axes come first and the lines and
  // dots lie on top.
  return (
    <View>
      <View
        style={styles.chart}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width || width)}
        accessible
        accessibilityRole="image"
        accessibilityLabel={describe({data, dates, period})}
      >
        <Svg width={width} height={HEIGHT}>
          {valueTicks.map(({y, label: text}) => (
            <G key={text}>
              <Line x1={area.left} x2={area.right} y1={y} y2={y} stroke="#ECEFF1" />
              <SvgText {...label} x={area.left - 8} y={y + 4} textAnchor="end">
                {text}
              </SvgText>
            </G>
          ))}
          <Line x1={area.left} x2={area.right} y1={area.bottom} y2={area.bottom} stroke="#90A4AE" />
          {dateTicks.map(({x, label: text}) => (
            <G key={x}>
              <Line x1={x} x2={x} y1={area.bottom} y2={area.bottom + 5} stroke="#90A4AE" />
              <SvgText {...label} textAnchor="end" transform={`translate(${x + 4} ${area.bottom + 12}) rotate(-90)`}>
                {text}
              </SvgText>
            </G>
          ))}
          {lines.map(({stroke, path, dots}, index) => (
            <G key={index}>
              <Path d={path} stroke={stroke} strokeWidth={2} fill="none" strokeLinejoin="round" />
              {dots.map(({x, y}) => (
                <Circle key={x} cx={x} cy={y} r={4} fill={stroke} />
              ))}
            </G>
          ))}
        </Svg>
      </View>
      <ChartLegend items={data.map(({type, svg}) => ({colour: svg.stroke, title: type}))} />
    </View>
  );
};

/** For screen readers, such as "Student: 2024 12, 2025 15; …". */
const describe = ({data = [], dates = [], period = ''}: LineChartProps) =>
  data
    .map(({type = '', data: values}) => {
      // Goes through all dates, including those whose label is left out below the chart. A date
      // without a value is read with nothing after it.
      const counts = dates.map((date, i) => `${labelOf(date, period)} ${values[i] ?? ''}`);
      return `${type}: ${counts.join(', ')}`;
    })
    .join('; ');

const styles = StyleSheet.create({chart: {height: HEIGHT, margin: MARGIN}});
