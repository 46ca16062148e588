import {authenticateAsync, hasHardwareAsync, isEnrolledAsync} from 'expo-local-authentication';

import type {Biometrics} from './types';

export const biometrics: Biometrics = {
  isAvailable: async () => (await hasHardwareAsync()) && (await isEnrolledAsync()),
  authenticate: async ({title, message, cancel}) => {
    // No fallback to the phone's passcode, which may be known to people who don't know the app's PIN.
    const {success} = await authenticateAsync({
      promptMessage: title,
      promptSubtitle: message,
      cancelLabel: cancel,
      disableDeviceFallback: true,
    });
    return success;
  },
};
