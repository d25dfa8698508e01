import { createCipheriv, createDecipheriv, createHash, randomBytes } from "node:crypto";
import { readFileSync } from "node:fs";
import { DateTime } from "luxon";
import { centre } from "@/common/districts";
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
  moment?: string;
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
const turboAnswers = ({
  clock,
  display: { renderer, hide },
  plain,
  pick,
  moment,
  isInFront,
}: Phone): Answers => ({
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
  ...photos(pick),
  RNCDatePicker: dateDialog("dateSetAction", ["year", "month", "day"], moment),
  RNCTimePicker: dateDialog("timeSetAction", ["hour", "minute"], moment),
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

/** The camera opens only after the app has asked for the permission. */
function photos(pick: Phone["pick"]) {
  const granted = new Set<string>();
  const CAMERA = "android.permission.CAMERA";
  return {
    PermissionsAndroid: {
      async requestPermission(permission: string) {
        if (!pick) return "never_ask_again";
        granted.add(permission);
        return "granted";
      },
    },
    RNCImageCropPicker: {
      openPicker: pick,
      openCamera: async () => (granted.has(CAMERA) ? pick?.() : Promise.reject(new Error("No permission"))),
    },
  };
}

/** A dialog for a day or a time, in which the user picks that of `moment`. What it doesn't ask for stays. */
const dateDialog = (
  action: string,
  units: ("year" | "month" | "day" | "hour" | "minute")[],
  moment = "",
) => ({
  open: async ({ value, timeZoneName = "system" }: { value: number; timeZoneName?: string }) => {
    const picked = DateTime.fromISO(moment);
    if (!picked.isValid) return { action: "dismissedAction" };
    const changes = Object.fromEntries(units.map((unit) => [unit, picked.get(unit)]));
    const timestamp = DateTime.fromMillis(value, { zone: timeZoneName }).set(changes).toMillis();
    return { action, timestamp, utcOffset: 0 };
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
  clock,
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
  ExpoImageManipulator: { manipulate: (uri: string) => new Picture(files.get(uri)) },
  ExpoInAppUpdates: { checkForUpdate: async () => ({ updateAvailable: false }) },
  ExpoLocation: {
    hasServicesEnabledAsync: async () => true,
    // A phone needs a moment to find itself.
    getCurrentPositionAsync: () =>
      new Promise((found) => clock.start(() => found({ coords: centre, timestamp: 0 }), 500)),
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
      return new TextDecoder().decode(this.body);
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

const inBase64 = (bytes: ArrayBuffer | Uint8Array) => Buffer.from(bytes as Uint8Array).toString("base64");

class EncryptionKey extends SharedObject {
  bytes = Buffer.alloc(0);
  static generate = async () => EncryptionKey.import(inBase64(randomBytes(32)));
  static import = async (text: string) =>
    Object.assign(new EncryptionKey(), { bytes: Buffer.from(text, "base64") });
  encoded = async () => inBase64(this.bytes);
}

class SealedData extends SharedObject {
  bytes = new Uint8Array();
  /** Android accepts no text here, although the library's types allow it. */
  static fromCombined(bytes: Uint8Array) {
    if (typeof bytes === "string") throw new Error("Sealed data is given as bytes");
    return Object.assign(new SealedData(), { bytes });
  }
  combined = async () => this.bytes;
}

/** Changes nothing in a picture. */
class Picture extends SharedObject {
  constructor(private readonly content: Uint8Array = new Uint8Array()) {
    super();
  }
  resize() {}
  crop() {}
  renderAsync = async () => this;
  saveAsync = async () => ({ base64: inBase64(this.content) });
}

const NONCE = 12;
const TAG = 16;
/** Done at once: the phone's time doesn't wait for work on other threads. */
const aes = {
  EncryptionKey,
  SealedData,
  async encryptAsync(text: string, key: EncryptionKey) {
    const nonce = randomBytes(NONCE);
    const cipher = createCipheriv("aes-256-gcm", key.bytes, nonce);
    const sealed = [cipher.update(text, "base64"), cipher.final()];
    return SealedData.fromCombined(Buffer.concat([nonce, ...sealed, cipher.getAuthTag()]));
  },
  async decryptAsync({ bytes }: SealedData, key: EncryptionKey) {
    const cipher = createDecipheriv("aes-256-gcm", key.bytes, bytes.subarray(0, NONCE));
    cipher.setAuthTag(bytes.subarray(-TAG));
    const text = [cipher.update(bytes.subarray(NONCE, -TAG)), cipher.final()];
    // Android's cipher asks for room for the tag too, which then stays empty.
    return inBase64(Buffer.concat([...text, Buffer.alloc(TAG)]));
  },
};

function fileSystem(files: Phone["files"]) {
  class Path extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }
  return {
    ...folders,
    FileSystemDirectory: Path,
    FileSystemFile: class extends Path {
      get exists() {
        return files.has(this.uri);
      }
      bytes = async () => files.get(this.uri);
      write = (content: Uint8Array) => files.set(this.uri, content);
      delete = () => {
        if (!files.delete(this.uri)) throw new Error(`${this.uri} doesn't exist`);
      };
    },
  };
}

const folders = { cacheDirectory: "file:///cache/", documentDirectory: "file:///files/" };

/** Android accepts doubled slashes. */
const single = (uri: string) => uri.replace(/(\w)\/+/g, "$1/");

const olderFileSystem = (files: Phone["files"]) => ({
  ...folders,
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
