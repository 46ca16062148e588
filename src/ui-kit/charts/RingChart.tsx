import {arc, pie, type PieArcDatum} from 'd3-shape';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {G, Path, Svg, Text as SvgText} from '#/platform/svg';

import {ChartLegend} from './ChartLegend';

export type RingSlice = {label: string; amount: number; color: string};

type RingChartProps = {
  /** Clockwise from the top. */
  slices: RingSlice[];
};

/** A ring with a slice for each part of a whole and its number on it, and a legend below. */
export const RingChart = ({slices}: RingChartProps) => {
  if (!slices.length) return null;
  // A single slice needs no gap.
  const arcs = pie<RingSlice>()
    .sort(null)
    .value(({amount}) => amount)
    .padAngle(slices.length > 1 ? GAP : 0)(slices);

  return (
    <View>
      <View
        style={styles.ring}
        accessible
        accessibilityRole="image"
        accessibilityLabel={slices.map(({label, amount}) => `${label}: ${amount}`).join(', ')}
      >
        <Svg width={2 * OUTER} height={2 * OUTER}>
          <G transform={`translate(${OUTER} ${OUTER})`}>
            {arcs.map((slice, index) => (
              <Path key={index} d={toPath(slice) ?? ''} fill={slice.data.color} />
            ))}
            {arcs.filter(hasRoom).map((slice) => {
              const [x, y] = toPath.centroid(slice);
              return (
                <SvgText
                  key={slice.index}
                  x={x}
                  y={y + FONT_SIZE / 3}
                  textAnchor="middle"
                  fill="#fff"
                  fontFamily={AppConfig.fonts.family}
                  fontSize={FONT_SIZE}
                >
                  {slice.data.amount}
                </SvgText>
              );
            })}
          </G>
        </Svg>
      </View>
      <ChartLegend
        items={arcs.map((slice) => {
          const {label, amount, color} = slice.data;
          return {colour: color, title: hasRoom(slice) ? label : `${label}: ${amount}`};
        })}
      />
    </View>
  );
};

const INNER = 60;
const OUTER = 120;
const GAP = Math.PI / 180;
const FONT_SIZE = 15;

/** Its centroid, halfway between the edges, is the position of a slice's number. */
const toPath = arc<PieArcDatum<RingSlice>>().innerRadius(INNER).outerRadius(OUTER);

/** Whether the number fits on the slice. If not, it is shown in the legend. */
const hasRoom = ({startAngle, endAngle}: PieArcDatum<RingSlice>) =>
  (endAngle - startAngle) * ((INNER + OUTER) / 2) > 1.2 * FONT_SIZE;

const styles = StyleSheet.create({ring: {alignItems: 'center', marginVertical: 20}});
