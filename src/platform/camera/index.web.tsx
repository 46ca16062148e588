import {useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {CameraAccess, CameraPermission, CodeCameraProps} from './types';

const SCAN_INTERVAL_MS = 200;
/** Width of the pictures searched for a code: enough to read one, with a tenth of the work for a full picture. */
const SCAN_WIDTH = 480;

const openCamera = () => navigator.mediaDevices.getUserMedia({video: {facingMode: 'environment'}});

const stopCamera = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

const permissionByState = {granted: 'granted', denied: 'denied', prompt: 'undetermined'} as const;

export const cameraAccess: CameraAccess = {
  getPermission: async (): Promise<CameraPermission> => {
    try {
      const {state} = await navigator.permissions.query({name: 'camera' as PermissionName});
      return permissionByState[state];
    } catch {
      return 'undetermined'; // Some browsers can't report it without asking the user.
    }
  },
  requestPermission: async () => {
    try {
      stopCamera(await openCamera());
      return 'granted';
    } catch {
      return 'denied'; // Refused, no camera at all, or a page without https.
    }
  },
};

/** Waits for a new frame: browsers pause a covered video, and then show its last frame again for a while. */
const nextPicture = (video: HTMLVideoElement) =>
  new Promise<unknown>((resolve) => void video.requestVideoFrameCallback(resolve));

const readCode = async (video: HTMLVideoElement, canvas: HTMLCanvasElement) => {
  await nextPicture(video);
  const {default: jsQR} = await import('jsqr');
  canvas.width = Math.min(SCAN_WIDTH, video.videoWidth);
  canvas.height = Math.round((canvas.width * video.videoHeight) / video.videoWidth);
  const context = canvas.getContext('2d', {willReadFrequently: true})!;
  context.drawImage(video, 0, 0, canvas.width, canvas.height);
  const {data, width, height} = context.getImageData(0, 0, canvas.width, canvas.height);
  return jsQR(data, width, height, {inversionAttempts: 'dontInvert'})?.data ?? null;
};

/** The camera's picture, filling its container, with the children over it. */
export const CodeCamera = ({active, onCode, children}: CodeCameraProps) => {
  const videoRef = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isGone = false;
    openCamera().then(
      (opened) => {
        stream = opened;
        if (isGone || !videoRef.current) stopCamera(opened);
        else videoRef.current.srcObject = opened;
      },
      (error) => console.warn('The camera cannot be opened:', error),
    );
    return () => {
      isGone = true;
      if (stream) stopCamera(stream);
    };
  }, []);

  const report = useEffectEvent((text: string) => onCode(text));
  useEffect(() => {
    if (!active) return;
    const canvas = document.createElement('canvas');
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const look = async () => {
      // Without a connection, loading the code reader may fail; the next look tries again.
      const text = videoRef.current && (await readCode(videoRef.current, canvas).catch(() => null));
      if (isOver) return;
      timer = setTimeout(look, SCAN_INTERVAL_MS);
      if (text) report(text);
    };
    void look();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [active]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <video ref={videoRef} autoPlay playsInline muted style={videoStyle} />
      {children}
    </View>
  );
};

const videoStyle = {position: 'absolute', width: '100%', height: '100%', objectFit: 'cover'} as const;
