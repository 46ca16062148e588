import type {ExpoConfig} from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withEntitlementsPlist,
  withPodfile,
} from 'expo/config-plugins';
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import {buildNumber, version} from './src/platform/appInfo/version.json';
import {ios as permissionTexts} from './src/translations/en/permissions.json';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const BRAND_COLOR = '#326FA7';

const isThere = (path: string) => existsSync(join(__dirname, path));
const picture = (name: string) => `./src/shell/fernhop/assets/app/${name}.png`;

/** Language codes, which are the names of the folders. */
const languages = readdirSync(join(__dirname, 'src/translations')).filter((name) => !name.includes('.'));

// The Firebase service files come from whoever publishes the app. Without them push messages, the crash log and
// analytics are off.
const androidServices = './google-services.json';
const iosServices = './GoogleService-Info.plist';
const hasServices = isThere(androidServices) && isThere(iosServices);

const servicePlugins: Plugins = [
  '@react-native-firebase/app',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
  ['expo-notifications', {icon: picture('notification-icon'), color: BRAND_COLOR, defaultChannel: 'default'}],
];

/**
 * Firebase's package has default values for a notification's colour and channel. Without `tools:replace` the build
 * fails, since the manifest would have two values for each.
 */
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
 * Keeps the app upright on tablets and unfolded phones, where Android 16 ignores an app's orientation by default. Apps
 * built for Android 17 can't opt out of that.
 */
const withUprightPages = (config: ExpoConfig) =>
  withAndroidManifest(config, (manifestConfig) => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    const [application] = manifestConfig.modResults.manifest.application!;
    Object.assign(application, {property: [{$: {'android:name': name, 'android:value': 'true'}}]});
    return manifestConfig;
  });

/** Without this, a new text size restarts all pages, and forms lose their input. The app's own texts ignore it. */
const withTextSizeIgnored = (config: ExpoConfig) =>
  withAndroidManifest(config, (manifestConfig) => {
    const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(manifestConfig.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|')).add('fontScale');
    activity['android:configChanges'] = [...changes].join('|');
    return manifestConfig;
  });

/**
 * Installs Firebase as CocoaPods, since its Swift packages can't be linked statically like all other packages here.
 * Also leaves out the advertising id; `firebase.json` does the same for Android.
 */
const withFirebaseFromPods = (config: ExpoConfig) =>
  withPodfile(config, (podfileConfig) => {
    const {modResults} = podfileConfig;
    const setting = '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true\n';
    if (!modResults.contents.startsWith(setting)) modResults.contents = setting + modResults.contents;
    return podfileConfig;
  });

/** Expo's default is too little memory for the checks of a release build. */
const withMemoryForReleases = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin(
  [{propName: 'org.gradle.jvmargs', propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1024m'}],
  'withMemoryForReleases',
);

/** Removes the push entitlement, which Expo's package always adds: free Apple accounts can't sign an app with it. */
const withoutPush = (config: ExpoConfig) =>
  withEntitlementsPlist(config, (entitlementsConfig) => {
    delete entitlementsConfig.modResults['aps-environment'];
    return entitlementsConfig;
  });

/** Warns about settings that a release needs. It runs when the native projects are generated, and only then. */
const withSettingsCheck = (config: ExpoConfig) =>
  withDangerousMod(config, [
    'android',
    (modConfig) => {
      // An import would only return the values, without the names of their variables.
      const source = readFileSync(join(__dirname, 'src/core/config/buildSettings.ts'), 'utf8');
      // Variables with an empty default value are optional.
      const withDefaults = [...source.matchAll(/(EXPO_PUBLIC_\w+) \|\| '[^']/g)].map(([, name]) => name);
      const needed = new Set(['APP_ID', 'GOOGLE_MAPS_KEY', ...withDefaults]);
      const missing = [...needed].filter((name) => !process.env[name]);
      if (missing.length) console.warn(`These settings are missing, which only suits a trial: ${missing.join(', ')}`);
      return modConfig;
    },
  ]);

const withNativeSettings = (config: ExpoConfig) =>
  [
    withSettingsCheck,
    withTextSizeIgnored,
    withUprightPages,
    withFirebaseFromPods,
    withMemoryForReleases,
    hasServices ? withOwnNotificationLook : withoutPush,
  ].reduce((changed, withSetting) => withSetting(changed), config);

export default withNativeSettings({
  name: 'Fernhop',
  slug: 'fernhop',
  scheme: 'fernhop',
  version,
  description: "Your organisation's Quillery CRM on your phone",
  // Tell iPhone users why the app asks for a permission.
  locales: Object.fromEntries(languages.map((code) => [code, `./src/translations/${code}/permissions.json`])),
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
    // The app stores other people's personal data, which doesn't belong in a cloud backup.
    allowBackup: false,
    softwareKeyboardLayoutMode: 'resize',
    permissions: ['CAMERA', 'READ_CONTACTS', 'WRITE_CONTACTS', 'POST_NOTIFICATIONS', 'USE_BIOMETRIC', 'VIBRATE'],
    // Requested by packages, but not used by the app.
    blockedPermissions: [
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
    // Without it, iPads ignore the orientation.
    requireFullScreen: true,
    infoPlist: {
      ...permissionTexts,
      // Without it, the system's own pickers and menus are always in English.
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
          // Links that the app opens. On Android, `canOpenURL` returns false for all kinds that aren't listed here.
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
        // The Firebase packages can only be linked as static frameworks, with or without their service file.
        ios: {useFrameworks: 'static', enableSceneSupport: true},
      },
    ],
    ['expo-splash-screen', {image: picture('splash'), imageWidth: 220, backgroundColor: '#FFFFFF'}],
    ['expo-camera', {microphonePermission: false, recordAudioAndroid: false}],
    ['expo-image-picker', {microphonePermission: false}],
    'expo-contacts',
    'expo-local-authentication',
    'expo-secure-store',
    'expo-sqlite',
    'expo-localization',
    'expo-font',
    'react-native-map-link',
    // Without a key Google Maps crashes the app; with an invalid one the map stays empty.
    ['react-native-maps', {androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY ?? 'none'}],
    ...(hasServices ? servicePlugins : []),
  ],
});
