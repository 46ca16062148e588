import type {ReactNode} from 'react';
import {StyleSheet, View, type ColorValue} from 'react-native';

import {checkRenderComponentOrFunction} from '#/core/utils/ReactUtils';
import {useWindowSize} from '#/platform/device';

type Part = ReactNode | (() => ReactNode);

type QrScanFrameProps = {
  /** Colour of the corners. */
  frameColor: ColorValue;
  /** Shown inside the frame; it can't be touched. */
  centerUI?: Part;
  /** Shown below the frame. */
  bottomUI?: Part;
};

const LINE = 4;

/** Covers the camera's picture: everything is dimmed except for a square with marked corners. */
export const QrScanFrame = ({frameColor, centerUI, bottomUI}: QrScanFrameProps) => {
  const {width, height} = useWindowSize();
  const side = Math.ceil(Math.min(width, height) * 0.73);
  const mark = {width: Math.ceil(side / 6), height: Math.ceil(side / 6), borderColor: frameColor};
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <View style={styles.dim} />
      <View style={styles.middle} pointerEvents="none">
        <View style={styles.dim} />
        <View style={[styles.window, {width: side + 2 * LINE, height: side + 2 * LINE}]}>
          {checkRenderComponentOrFunction(centerUI)}
          {corners.map((corner, i) => (
            <View key={i} style={[styles.mark, mark, corner]} />
          ))}
        </View>
        <View style={styles.dim} />
      </View>
      <View style={styles.dim} pointerEvents="box-none">
        {checkRenderComponentOrFunction(bottomUI)}
      </View>
    </View>
  );
};

/** The marks are on the window's edge. */
const corners = [
  {top: -LINE, left: -LINE, borderTopWidth: LINE, borderLeftWidth: LINE},
  {top: -LINE, right: -LINE, borderTopWidth: LINE, borderRightWidth: LINE},
  {bottom: -LINE, left: -LINE, borderBottomWidth: LINE, borderLeftWidth: LINE},
  {bottom: -LINE, right: -LINE, borderBottomWidth: LINE, borderRightWidth: LINE},
];

const shade = 'rgba(0, 0, 0, 0.4)';
const styles = StyleSheet.create({
  dim: {flex: 1, backgroundColor: shade},
  middle: {flexDirection: 'row'},
  window: {borderWidth: LINE, borderColor: shade, alignItems: 'center', justifyContent: 'center'},
  mark: {position: 'absolute'},
});
