import type {ReactNode} from 'react';

export type CameraPermission = 'granted' | 'denied' | 'undetermined';

export type CodeCameraProps = {
  /** Called with the text of a visible QR code, repeatedly while it stays in view. */
  onCode: (text: string) => void;
  /** Codes are ignored while false. */
  active: boolean;
  children?: ReactNode;
};

export type CameraAccess = {
  getPermission(): Promise<CameraPermission>;
  requestPermission(): Promise<CameraPermission>;
};
