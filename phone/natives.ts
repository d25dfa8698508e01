import { createHash, webcrypto } from "node:crypto";
import { readFileSync } from "node:fs";
import { centre } from "../city/morvik/districts";
import type { Clock } from "./clock";
import { type Display, FRAME, quietly } from "./display";
import { nativeClasses, nativeFunctions, nativeNames } from "./packages";

interface Phone {
  clock: Clock;
  display: Display;
  secure: Record<string, string>;
  plain: Record<string, string>;
  files: Map<string, Uint8Array>;
  environment?: Record<string, string>;
  touched?: object;
  pick?: () => Promise<object>;
  isInFront: () => boolean;
  hideSplash: () => void;
  request: (url: string, options: RequestInit) => Promise<Response>;
}

/** The native modules, by name, whose answers the app needs. */
type Answers = Record<string, object>;

const window = { ...FRAME, scale: 2.75, fontScale: 1 };
const { version } = JSON.parse(readFileSync("node_modules/react-native/package.json", "utf8"));
const [major, minor, patch] = version.split(".").map(Number);

/** React Native's own modules, and those of packages that are built the same way. */
const turboAnswers = ({ clock, display: { renderer, hide }, plain, pick, isInFront }: Phone): Answers => ({
  AppState: { getConstants: () => ({ initialAppState: isInFront() ? "active" : "background" }) },
  PlatformConstants: {
    // An older module with callbacks.
    getConstants: () => ({ Version: 29, isTesting: true, reactNativeVersion: { major, minor, patch } }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window, screen: window } }) },
  SourceCode: { getConstants: () => ({ scriptURL: "http://localhost/index.bundle?platform=android" }) },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeReactNativeFeatureFlagsCxx: {},
  NativeDOMCxx: {
    linkRootNode: () => ({}),
    isConnected: () => true,
    // Views are created in their order on the screen.
    compareDocumentPosition: (one: { tag: number }, other: { tag: number }) => (one.tag < other.tag ? 4 : 2),
    ...renderer,
  },
  NativeAnimatedModule: {
    startAnimatingNode: (_: number, __: number, { toValue = 0 }, done: (end: object) => void) =>
      clock.start(() => done({ finished: true, value: toValue }), 300),
  },
  RNUxcam: { occludeSensitiveView: hide },
  PermissionsAndroid: { requestPermission: async () => (pick ? "granted" : "never_ask_again") },
  RNCImageCropPicker: { openPicker: pick },
  RNCAsyncStorage: plainStorage(plain),
  RNCNetInfo: {
    // Android's answer until it has checked the network.
    getCurrentState: async () => ({
      type: "unknown",
      isConnected: false,
      isInternetReachable: false,
      details: {},
    }),
  },
});

function plainStorage(stored: Record<string, string>) {
  type Tell = (error: null, entries?: [string, string | null][]) => void;
  return {
    multiGet: (keys: string[], tell: Tell) =>
      tell(
        null,
        keys.map((key) => [key, stored[key] ?? null]),
      ),
    multiSet(entries: [string, string][], tell: Tell) {
      for (const [key, value] of entries) stored[key] = value;
      tell(null);
    },
    multiRemove(keys: string[], tell: Tell) {
      for (const key of keys) delete stored[key];
      tell(null);
    },
  };
}

/** The object through which Expo's native code talks to the app. It sends no events. */
class SharedObject {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  release() {}
}

const expoAnswers = ({
  display,
  secure,
  files,
  environment,
  touched,
  request,
  isInFront,
  hideSplash,
}: Phone): Answers => ({
  ExpoSplashScreen: { hide: hideSplash },
  ExpoFetchModule: fetchModule(request),
  FileSystem: fileSystem(files),
  ExponentFileSystem: olderFileSystem(files),
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secure[key] ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => {
      secure[key] = value;
    },
    deleteValueWithKeyAsync: async (key: string) => delete secure[key],
  },
  ExponentConstants: { manifest: JSON.stringify({ extra: { environment } }) },
  NativeModulesProxy: { exportedMethods: {} },
  ExpoApplication: {
    applicationId: "org.example.morvik",
    androidId: "0123456789abcdef",
    nativeApplicationVersion: "1.0.0",
  },
  ExpoDevice: { isDevice: true, totalMemory: 2 ** 33 },
  ExpoLocalAuthentication: {
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => true,
    supportedAuthenticationTypesAsync: async () => [1],
    // In the background Android shows no prompt, and never answers.
    authenticateAsync: () => new Promise((answer) => isInFront() && answer({ success: true })),
  },
  ExpoNotificationsEmitter: {
    // Android reports it each time.
    getLastNotificationResponse: () =>
      touched && {
        notification: { request: { identifier: "0:1", content: { dataString: JSON.stringify(touched) } } },
      },
  },
  ExpoCrypto: {
    digestStringAsync: async (algorithm: string, text: string) =>
      createHash(algorithm).update(text).digest("hex"),
  },
  ExpoCryptoAES: aes,
  CitySystem: {
    sinceBoot: () => performance.now(),
    openToKeyboard: display.openToKeyboard,
    coverAfter() {},
    uncover: async () => {},
  },
  ExpoInAppUpdates: { checkForUpdate: async () => ({ updateAvailable: false }) },
  ExpoLocation: {
    hasServicesEnabledAsync: async () => true,
    getCurrentPositionAsync: async () => ({ coords: centre, timestamp: 0 }),
  },
});

function fetchModule(request: Phone["request"]) {
  class NativeResponse extends SharedObject {
    answer?: Response;
    body = new ArrayBuffer();
    get status() {
      return this.answer?.status ?? -1;
    }
    get _rawHeaders() {
      return [...(this.answer?.headers ?? [])];
    }
    async text() {
      return Buffer.from(this.body).toString();
    }
  }
  class NativeRequest extends SharedObject {
    private readonly controller = new AbortController();
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: RequestInit, body?: Uint8Array) {
      const { signal } = this.controller;
      const answer = await request(url, { method, headers, signal, body: body && Buffer.from(body) });
      Object.assign(this.response, { answer, body: await answer.arrayBuffer() });
    }
    cancel = () => this.controller.abort();
  }
  return { NativeRequest, NativeResponse };
}

const subtle = webcrypto.subtle;
const inBase64 = (bytes: ArrayBuffer | Uint8Array) => Buffer.from(bytes as Uint8Array).toString("base64");

class EncryptionKey extends SharedObject {
  bytes = Buffer.alloc(0);
  static generate = async () => EncryptionKey.import(inBase64(webcrypto.getRandomValues(new Uint8Array(32))));
  static import = async (text: string) =>
    Object.assign(new EncryptionKey(), { bytes: Buffer.from(text, "base64") });
  encoded = async () => inBase64(this.bytes);
  use = () => subtle.importKey("raw", this.bytes, "AES-GCM", false, ["encrypt", "decrypt"]);
}

class SealedData extends SharedObject {
  bytes = new Uint8Array();
  /** Android accepts no text here, although the library's types allow it. */
  static fromCombined(bytes: Uint8Array) {
    if (typeof bytes === "string") throw new Error("Sealed data is given as bytes");
    return Object.assign(new SealedData(), { bytes });
  }
  combined = async () => inBase64(this.bytes);
}

const NONCE = 12;
const aes = {
  EncryptionKey,
  SealedData,
  async encryptAsync(text: string, key: EncryptionKey) {
    const iv = webcrypto.getRandomValues(new Uint8Array(NONCE));
    const sealed = await subtle.encrypt(
      { name: "AES-GCM", iv },
      await key.use(),
      Buffer.from(text, "base64"),
    );
    return SealedData.fromCombined(Buffer.concat([iv, new Uint8Array(sealed)]));
  },
  async decryptAsync({ bytes }: SealedData, key: EncryptionKey) {
    const iv = Uint8Array.from(bytes.subarray(0, NONCE));
    return inBase64(
      await subtle.decrypt({ name: "AES-GCM", iv }, await key.use(), Uint8Array.from(bytes.subarray(NONCE))),
    );
  },
};

const fileSystem = (files: Phone["files"]) => ({
  FileSystemFile: class extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
    bytes = async () => files.get(this.uri);
  },
});

/** Android accepts doubled slashes. */
const single = (uri: string) => uri.replace(/(\w)\/+/g, "$1/");

const olderFileSystem = (files: Phone["files"]) => ({
  cacheDirectory: "file:///cache/",
  documentDirectory: "file:///files/",
  async readDirectoryAsync(folder: string) {
    const start = single(`${folder}/`);
    const within = [...files.keys()].filter((uri) => uri.startsWith(start));
    if (within.length === 0) throw new Error(`${folder} is no folder`);
    return [...new Set(within.map((uri) => uri.slice(start.length).replace(/\/.*/, "")))];
  },
  async deleteAsync(uri: string) {
    for (const file of files.keys()) if (`${file}/`.startsWith(`${single(uri)}/`)) files.delete(file);
  },
});

/** Gives nothing for a module that no installed package has: the app then fails as it would on a phone. */
const existing = (answers: Answers, name: unknown): name is string =>
  typeof name === "string" && (name in answers || nativeNames.has(name));

/** Answers all functions that the packages' sources declare, if only with nothing. */
const declared = (own: object): object =>
  new Proxy(own, {
    get(_, member) {
      if (member in own || typeof member === "symbol") return Reflect.get(own, member);
      if (member.endsWith("PermissionsAsync")) return async () => ({ granted: true });
      if (nativeClasses.has(member)) return SomeObject;
      if (nativeFunctions.has(member))
        return () => (nativeFunctions.get(member) ? Promise.resolve() : undefined);
    },
  });

class SomeObject extends SharedObject {
  constructor() {
    super();
    // biome-ignore lint/correctness/noConstructorReturn: only this way can it answer to any name
    return declared(this) as SomeObject;
  }
}

/** React Native's native side, under the names that the app's code looks up. */
export function natives(phone: Phone) {
  const turbo = turboAnswers(phone);
  const turboModule = (name: unknown) => {
    if (!existing(turbo, name)) return;
    return quietly({ getConstants: () => ({}), ...turbo[name] });
  };
  const expo = expoAnswers(phone);
  for (const [name, answers] of Object.entries(expo))
    for (const [member, answer] of Object.entries(answers))
      if (typeof answer === "function" && !nativeFunctions.has(member) && !nativeClasses.has(member))
        throw new Error(`On a phone, ${name} has no ${member}`);
  const expoModule = (name: unknown) =>
    existing(expo, name) ? declared(Object.assign(new SharedObject(), expo[name])) : undefined;
  return {
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => turboModule(name) }),
    expo: {
      modules: new Proxy({}, { get: (_, name) => expoModule(name) }),
      NativeModule: SharedObject,
      SharedObject,
      SharedRef: SharedObject,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  };
}
