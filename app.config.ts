import {existsSync, readdirSync} from 'node:fs';
import {join} from 'node:path';

import type {ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest, withEntitlementsPlist, withPodfile} from 'expo/config-plugins';

import {version, buildNumber} from './src/platform/appInfo/version.json';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const BRAND_COLOR = '#326FA7';

const isThere = (path: string) => existsSync(join(__dirname, path));
const picture = (name: string) => `./src/shell/fernhop/assets/app/${name}.png`;

/** Each language has a folder of its own. */
const languages = readdirSync(join(__dirname, 'src/translations')).filter((name) => !name.includes('.'));

// The service files of the Firebase project belong to whoever publishes the app. Without them push messages, crash log
// and analytics stay off.
const androidServices = './google-services.json';
const iosServices = './GoogleService-Info.plist';
const hasServices = isThere(androidServices) && isThere(iosServices);

const servicePlugins: Plugins = [
  '@react-native-firebase/app',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
  ['expo-notifications', {icon: picture('notification-icon'), color: BRAND_COLOR, defaultChannel: 'default'}],
];

const permissionTexts = {
  camera: 'Fernhop uses the camera to read QR codes and to take contact pictures.',
  photos: 'Fernhop opens your photos so that you can choose a contact picture.',
  contacts: 'Fernhop saves a contact in your address book when you ask it to, and keeps that entry up to date.',
  face: 'Fernhop can unlock with your face instead of the PIN code.',
};

/** Firebase's own package names a colour and a channel for notifications too, and Android takes no two values for one. */
const withOwnNotificationLook = (config: ExpoConfig) =>
  withAndroidManifest(config, (manifestConfig) => {
    const entries = manifestConfig.modResults.manifest.application?.[0]['meta-data'] ?? [];
    for (const {$: entry} of entries) {
      if (!entry['android:name'].startsWith('com.google.firebase.messaging.')) continue;
      Object.assign(entry, {'tools:replace': entry['android:resource'] ? 'android:resource' : 'android:value'});
    }
    return manifestConfig;
  });

/**
 * From Android 16 on, tablets and unfolded phones turn an app on its side that wants to stand upright, unless it says so.
 * One that is built for Android 17 has no say in it.
 */
const withUprightPages = (config: ExpoConfig) =>
  withAndroidManifest(config, (manifestConfig) => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    const [application] = manifestConfig.modResults.manifest.application!;
    Object.assign(application, {property: [{$: {'android:name': name, 'android:value': 'true'}}]});
    return manifestConfig;
  });

/**
 * Firebase's Swift packages can't be linked statically, which all other packages here are. And nobody here needs to know
 * the phone by its number for advertisers; `firebase.json` says the same for Android.
 */
const withFirebaseFromPods = (config: ExpoConfig) =>
  withPodfile(config, (podfileConfig) => {
    const {modResults} = podfileConfig;
    const setting = '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true\n';
    if (!modResults.contents.startsWith(setting)) modResults.contents = setting + modResults.contents;
    return podfileConfig;
  });

/** Checking the many packages of a release takes more memory than Expo's project allows. */
const withMemoryForReleases = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin(
  [{propName: 'org.gradle.jvmargs', propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1024m'}],
  'withMemoryForReleases',
);

/** Expo's package asks for push messages by being there. Apple signs no such app for a free account. */
const withoutPush = (config: ExpoConfig) =>
  withEntitlementsPlist(config, (entitlementsConfig) => {
    delete entitlementsConfig.modResults['aps-environment'];
    return entitlementsConfig;
  });

const withNativeSettings = (config: ExpoConfig) => {
  const withPushSettings = hasServices ? withOwnNotificationLook : withoutPush;
  return withPushSettings(withMemoryForReleases(withFirebaseFromPods(withUprightPages(config))));
};

export default withNativeSettings({
  name: 'Fernhop',
  slug: 'fernhop',
  scheme: 'fernhop',
  version,
  description: "Your organisation's Quillery CRM on your phone",
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: picture('icon'),
  primaryColor: BRAND_COLOR,
  experiments: {reactCompiler: true},

  android: {
    package: process.env.APP_ID ?? 'example.fernhop',
    versionCode: Number(buildNumber),
    adaptiveIcon: {
      foregroundImage: picture('adaptive-icon'),
      monochromeImage: picture('adaptive-icon'),
      backgroundColor: BRAND_COLOR,
    },
    // What the app keeps of a site is other people's personal data: it goes into nobody's cloud.
    allowBackup: false,
    softwareKeyboardLayoutMode: 'resize',
    permissions: ['CAMERA', 'READ_CONTACTS', 'WRITE_CONTACTS', 'POST_NOTIFICATIONS', 'USE_BIOMETRIC', 'VIBRATE'],
    // Asked for by packages, used by nothing here.
    blockedPermissions: [
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    ...(hasServices && {googleServicesFile: androidServices}),
  },
  ios: {
    bundleIdentifier: process.env.APP_ID ?? 'example.fernhop',
    buildNumber,
    supportsTablet: true,
    // A tablet would turn the app on its side otherwise.
    requireFullScreen: true,
    infoPlist: {
      // The phone's own choosers and menus speak English to everybody otherwise.
      CFBundleLocalizations: languages,
      LSApplicationQueriesSchemes: ['tel', 'mailto', 'sms', 'itms-apps'],
      // Some organisations' sites have no https; the user sees and types the address.
      NSAppTransportSecurity: {NSAllowsArbitraryLoads: true},
    },
    ...(hasServices && {googleServicesFile: iosServices}),
  },
  web: {bundler: 'metro', output: 'single', favicon: picture('favicon')},

  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          usesCleartextTraffic: true,
          // The app asks the phone whether it can open an address before it does. Android answers for these kinds only.
          manifestQueries: {
            intent: [
              {action: 'VIEW', data: {scheme: 'http'}},
              {action: 'VIEW', data: {scheme: 'market'}},
              {action: 'DIAL', data: {scheme: 'tel'}},
              {action: 'SENDTO', data: {scheme: 'mailto'}},
              {action: 'SENDTO', data: {scheme: 'smsto'}},
            ],
          },
        },
        // The Firebase packages can't be linked otherwise, with their service file or without.
        ios: {useFrameworks: 'static', enableSceneSupport: true},
      },
    ],
    ['expo-splash-screen', {image: picture('splash'), imageWidth: 220, backgroundColor: '#FFFFFF'}],
    ['expo-camera', {cameraPermission: permissionTexts.camera, microphonePermission: false, recordAudioAndroid: false}],
    [
      'expo-image-picker',
      {
        cameraPermission: permissionTexts.camera,
        photosPermission: permissionTexts.photos,
        microphonePermission: false,
      },
    ],
    ['expo-contacts', {contactsPermission: permissionTexts.contacts}],
    ['expo-local-authentication', {faceIDPermission: permissionTexts.face}],
    ['expo-secure-store', {faceIDPermission: permissionTexts.face}],
    'expo-sqlite',
    'expo-localization',
    'expo-font',
    'react-native-map-link',
    // Google's map ends the app when it finds no key at all; with a wrong one it stays empty.
    ['react-native-maps', {androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY ?? 'none'}],
    ...(hasServices ? servicePlugins : []),
  ],
});
