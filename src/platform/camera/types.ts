import type {ReactNode} from 'react';

export type CameraPermission = 'granted' | 'denied' | 'undetermined';

export type CodeCameraProps = {
  /** Text of a QR code in sight. Called again for as long as it stays there. */
  onCode: (text: string) => void;
  /** Codes are ignored while false. */
  active: boolean;
  children?: ReactNode;
};

export type CameraAccess = {
  getPermission(): Promise<CameraPermission>;
  requestPermission(): Promise<CameraPermission>;
};
