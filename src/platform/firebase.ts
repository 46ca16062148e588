import {getApps} from '@react-native-firebase/app';

/**
 * Whether the build has the service files of the app's Firebase project (google-services.json,
 * GoogleService-Info.plist). Without them, push messages, crash log and analytics are off, which is logged once for
 * each.
 */
export const isInThisBuild = (service: string): boolean => {
  const isThere = getApps().length > 0;
  if (!isThere) console.log(`${service}: off, this build has no Firebase service file`);
  return isThere;
};
