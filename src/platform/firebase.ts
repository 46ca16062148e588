import {getApps} from '@react-native-firebase/app';

/**
 * Push messages, crash log and analytics need the service files of the app's Firebase project (google-services.json,
 * GoogleService-Info.plist). A build without them works, and says once what is off.
 */
export const isInThisBuild = (service: string): boolean => {
  const isThere = getApps().length > 0;
  if (!isThere) console.log(`${service}: off, this build has no Firebase service file`);
  return isThere;
};
