import {Camera, CameraView} from 'expo-camera';
import {StyleSheet, View} from 'react-native';

import type {CameraAccess, CodeCameraProps} from './types';

export const cameraAccess: CameraAccess = {
  getPermission: async () => (await Camera.getCameraPermissionsAsync()).status,
  requestPermission: async () => (await Camera.requestCameraPermissionsAsync()).status,
};

/** The camera's picture, filling its container, with the children over it. */
export const CodeCamera = ({active, onCode, children}: CodeCameraProps) => (
  <View style={StyleSheet.absoluteFill}>
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{barcodeTypes: ['qr']}}
      onBarcodeScanned={active ? ({data}) => onCode(data) : undefined}
    />
    {children}
  </View>
);
