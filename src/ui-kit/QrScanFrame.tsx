import type {ReactNode} from 'react';
import {StyleSheet, View, type ColorValue} from 'react-native';

import {checkRenderComponentOrFunction} from '#/core/utils/ReactUtils';
import {useWindowSize} from '#/platform/device';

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

const Dim = () => <View style={styles.dim} />;

type LineProps = {color: ColorValue; corner: number};

const Edge = ({color, corner, side}: LineProps & {side: number}) => (
  <View style={styles.edge} pointerEvents="none">
    <Dim />
    <View style={{width: corner, backgroundColor: color}} />
    <View style={{width: side - 2 * corner + 2 * LINE, backgroundColor: shade}} />
    <View style={{width: corner, backgroundColor: color}} />
    <Dim />
  </View>
);

const SideLine = ({color, corner}: LineProps) => (
  <View style={styles.sideLine}>
    <View style={{height: corner - LINE, backgroundColor: color}} />
    <Dim />
    <View style={{height: corner - LINE, backgroundColor: color}} />
  </View>
);

/** Lies over a camera's picture: all of it dimmed but a square window with marked corners. */
export const QrScanFrame = ({frameColor, centerUI, bottomUI}: QrScanFrameProps) => {
  const side = Math.ceil(useWindowSize().width * 0.73);
  const line = {color: frameColor, corner: Math.ceil(side / 6)};
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <Dim />
      <Edge {...line} side={side} />
      <View style={[styles.middle, {height: side}]} pointerEvents="none">
        <Dim />
        <SideLine {...line} />
        <View style={[styles.window, {width: side}]}>{checkRenderComponentOrFunction(centerUI)}</View>
        <SideLine {...line} />
        <Dim />
      </View>
      <Edge {...line} side={side} />
      <View style={styles.dim} pointerEvents="box-none">
        {checkRenderComponentOrFunction(bottomUI)}
      </View>
    </View>
  );
};

const shade = 'rgba(0, 0, 0, 0.4)';
const styles = StyleSheet.create({
  dim: {flex: 1, backgroundColor: shade},
  edge: {height: LINE, flexDirection: 'row'},
  middle: {flexDirection: 'row'},
  sideLine: {width: LINE},
  window: {alignItems: 'center', justifyContent: 'center'},
});
