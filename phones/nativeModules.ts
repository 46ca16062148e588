// Stand-ins for a phone's native modules, with just enough to start the app, log in and use it. All JavaScript code
// runs as on a phone, including Expo's `fetch`.
import {request, type ClientRequest, type IncomingMessage} from 'node:http';
import {NativeModules, Platform} from 'react-native';

const nothing = async () => undefined;
const events = {addListener: () => ({remove: () => undefined}), removeListeners: () => undefined};

const reactNative: Record<string, object> = {
  CookieManager: {setCookie: async () => true, clearAllStores: async () => true},
  NativeRNFBTurboApp: {
    ...events,
    // As in a build without Firebase's service files.
    getConstants: () => ({NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}'}),
    eventsNotifyReady: nothing,
    eventsAddListener: nothing,
    eventsRemoveListener: nothing,
  },
  RNMapsAirModule: {getConstants: () => ({})},
  RNCDatePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCTimePicker: {},
  RNCWebViewModule: {},
  RNGestureHandlerModule: {
    ...events,
    install: () => true,
    createGestureHandler: nothing,
    attachGestureHandler: nothing,
    updateGestureHandler: nothing,
    dropGestureHandler: nothing,
    flushOperations: nothing,
  },
  RNCNetInfo: {
    ...events,
    getCurrentState: async () => ({type: 'wifi', isConnected: true, isInternetReachable: true, details: {}}),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: {
        frame: {x: 0, y: 0, width: 390, height: 844},
        insets: {top: 47, bottom: 34, left: 0, right: 0},
      },
    }),
  },
};

for (const [name, value] of Object.entries(reactNative)) {
  Object.defineProperty(NativeModules, name, {configurable: true, enumerable: true, value});
}

type ExpoGlobal = {modules: Record<string, object>; SharedObject: new () => object};
const {expo} = globalThis as unknown as {expo: ExpoGlobal};

/** If the connection breaks, Android returns the part of the response that has arrived, without an error. */
const readBody = async (message: IncomingMessage) => {
  const parts: Buffer[] = [];
  try {
    for await (const part of message) parts.push(part);
  } catch (error) {
    if (Platform.OS !== 'android') throw error;
  }
  return Buffer.concat(parts);
};

/** Filled by the request, as in Expo's native code. */
class NativeResponse extends expo.SharedObject {
  url = '';
  message?: IncomingMessage;
  private received = Promise.resolve(Buffer.alloc(0));

  take(url: string, message: IncomingMessage) {
    this.url = url;
    this.message = message;
    this.received = readBody(message);
    this.received.catch(() => undefined); // Thrown when the body is read.
  }
  get status() {
    return this.message?.statusCode;
  }
  get redirected() {
    return false;
  }
  get _rawHeaders() {
    return Object.entries(this.message?.headers ?? {}).map(([name, value]) => [name, String(value)]);
  }
  async text() {
    return (await this.received).toString();
  }
  async arrayBuffer() {
    return new Uint8Array(await this.received).buffer;
  }
}

type RequestInit = {method: string; headers: [string, string][]};

class NativeRequest extends expo.SharedObject {
  private running?: ClientRequest;
  constructor(private response: NativeResponse) {
    super();
  }
  start(url: string, {method, headers}: RequestInit, body: Uint8Array | null) {
    return new Promise<void>((resolve, reject) => {
      this.running = request(url, {method, headers: Object.fromEntries(headers)}, (message) => {
        this.response.take(url, message);
        resolve();
      });
      this.running.on('error', reject).end(body);
    });
  }
  cancel() {
    this.running?.destroy();
  }
}

const secrets = new Map<string, string>();

Object.assign(expo.modules, {
  ExpoContactsNext: {...events, Contact: class {}, Group: class {}, Container: class {}},
  ExpoFetchModule: {NativeRequest, NativeResponse},
  Backup: {leaveOut: () => undefined},
  OpenAlert: {close: jest.fn()},
  BootClock: {getMillisecondsSinceBoot: async () => performance.now()},
  TaskSwitcher: {hideApp: nothing},
  ExpoScreenCapture: {
    ...events,
    enableAppSwitcherProtection: nothing,
    disableAppSwitcherProtection: nothing,
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
});

const onlyLoaded = [
  'ExpoApplication',
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoCamera',
  'ExpoContacts',
  'ExpoImage',
  'ExpoLocalAuthentication',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPermissionsModule',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsEmitter',
  'ExpoNotificationsHandlerModule',
  'ExpoPushTokenManager',
  'ExpoWebBrowser',
  'ExponentImagePicker',
  'NotificationsServerRegistrationModule',
];
for (const name of onlyLoaded) expo.modules[name] = {...events};

// These packages reach their native code in ways that don't work in Node, so they are replaced as a whole.
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));
jest.mock('react-native-quick-crypto', () => ({
  __esModule: true,
  default: {
    ...jest.requireActual('node:crypto'),
    Buffer,
    binaryLikeToArrayBuffer: (value: string, encoding: BufferEncoding) =>
      new Uint8Array(Buffer.from(value, encoding)).buffer,
    ab2str: (value: ArrayBuffer, encoding: BufferEncoding) => Buffer.from(value).toString(encoding),
  },
}));
jest.mock('expo-sqlite', () => ({defaultDatabaseDirectory: '/documents/SQLite'}));
jest.mock('expo-sqlite/kv-store', () => {
  const entries = new Map<string, string>();
  return {
    Storage: {
      getItemAsync: async (key: string) => entries.get(key) ?? null,
      setItemAsync: async (key: string, value: string) => void entries.set(key, value),
      removeItemAsync: async (key: string) => entries.delete(key),
      getAllKeysAsync: async () => [...entries.keys()],
    },
  };
});
