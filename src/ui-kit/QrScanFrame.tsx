import type {ReactNode} from 'react';
import {StyleSheet, View, type ColorValue} from 'react-native';

import {DeviceMetrics} from '#/core/utils/DeviceMetrics';
import {checkRenderComponentOrFunction} from '#/core/utils/ReactUtils';

type Part = ReactNode | (() => ReactNode);

export type QrScanFrameProps = {
  /** Colour of the corners. */
  frameColor: ColorValue;
  /** Shown inside the frame; it can't be touched. */
  centerUI?: Part;
  /** Shown below the frame. */
  bottomUI?: Part;
};

const LINE = 4;
const SIDE = Math.ceil(DeviceMetrics.width * 0.73);
const CORNER = Math.ceil(SIDE / 6);

const Dim = () => <View style={styles.dim} />;

const Edge = ({color}: {color: ColorValue}) => (
  <View style={styles.edge} pointerEvents="none">
    <Dim />
    <View style={{width: CORNER, backgroundColor: color}} />
    <View style={styles.edgeGap} />
    <View style={{width: CORNER, backgroundColor: color}} />
    <Dim />
  </View>
);

const SideLine = ({color}: {color: ColorValue}) => (
  <View style={styles.sideLine}>
    <View style={{height: CORNER - LINE, backgroundColor: color}} />
    <Dim />
    <View style={{height: CORNER - LINE, backgroundColor: color}} />
  </View>
);

/** Lies over a camera's picture: all of it dimmed but a square window with marked corners. */
export const QrScanFrame = ({frameColor, centerUI, bottomUI}: QrScanFrameProps) => (
  <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
    <Dim />
    <Edge color={frameColor} />
    <View style={styles.middle} pointerEvents="none">
      <Dim />
      <SideLine color={frameColor} />
      <View style={styles.window}>{checkRenderComponentOrFunction(centerUI)}</View>
      <SideLine color={frameColor} />
      <Dim />
    </View>
    <Edge color={frameColor} />
    <View style={styles.dim} pointerEvents="box-none">
      {checkRenderComponentOrFunction(bottomUI)}
    </View>
  </View>
);

const shade = 'rgba(0, 0, 0, 0.4)';
const styles = StyleSheet.create({
  dim: {flex: 1, backgroundColor: shade},
  edge: {height: LINE, flexDirection: 'row'},
  edgeGap: {width: SIDE - 2 * CORNER + 2 * LINE, backgroundColor: shade},
  middle: {height: SIDE, flexDirection: 'row'},
  sideLine: {width: LINE},
  window: {width: SIDE, alignItems: 'center', justifyContent: 'center'},
});
