/*
 * Exports examples of the scanner's frame in three states, told apart by the frame's colour and by
 * what is passed into its slots: a message below for a refused code, an indicator in the centre
 * for one being sent.
 */
import {View} from 'react-native';

import {QrScanFrame} from '#/ui-kit/scanner/QrScanFrame';
import {qrScannerStyles} from '#/ui-kit/scanner/qrScannerStyles';
import {ActivityIndicator} from '#/ui-kit/status/ActivityIndicator';
import {Text} from '#/ui-kit/Text';

import type {Example} from '../Example';
import {samples} from '../samples';

const busy = (
  <View style={qrScannerStyles.activityIndicatorWrap}>
    <ActivityIndicator />
  </View>
);

/** Shown without a camera picture behind them. */
export const examples: Example[] = [
  {
    name: 'QrScanFrame',
    height: 420,
    // The dark backdrop stands in for the camera picture; a white frame would hardly be seen on a
    // light page.
    Component: () => (
      <View style={{flex: 1, backgroundColor: '#354052'}}>
        <QrScanFrame frameColor="white" />
      </View>
    ),
  },
  {
    name: 'QrScanFrame, a code was refused',
    height: 480,
    Component: () => (
      <QrScanFrame frameColor="red" bottomUI={<Text style={qrScannerStyles.bottomMessage}>{samples.ukrainian}</Text>} />
    ),
  },
  {
    name: 'QrScanFrame, a code is being sent',
    height: 420,
    Component: () => <QrScanFrame frameColor="green" centerUI={busy} />,
  },
];
