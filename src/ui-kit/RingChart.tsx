import {arc, pie, type PieArcDatum} from 'd3-shape';
import {StyleSheet, View} from 'react-native';

import {AppConfig} from '#/core/config/AppConfig';
import {G, Path, Svg, Text as SvgText} from '#/platform/svg';
import {ChartLegend} from '#/ui-kit/ChartLegend';

export type RingSlice = {label: string; amount: number; color: string};

type RingChartProps = {
  /** In the order in which they stand, clockwise from the top. */
  slices: RingSlice[];
};

/** How a whole divides: a slice with its number for each part, and below them what each slice stands for. */
export const RingChart = ({slices}: RingChartProps) => {
  if (!slices.length) return null;
  // One slice alone has no neighbour to keep away from.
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

/** Its centroid is where a slice's number stands, halfway between the edges. */
const toPath = arc<PieArcDatum<RingSlice>>().innerRadius(INNER).outerRadius(OUTER);

/** On a narrower slice the number would lie on the neighbours; the legend tells it then. */
const hasRoom = ({startAngle, endAngle}: PieArcDatum<RingSlice>) =>
  (endAngle - startAngle) * ((INNER + OUTER) / 2) > 1.2 * FONT_SIZE;

const styles = StyleSheet.create({ring: {alignItems: 'center', marginVertical: 20}});
