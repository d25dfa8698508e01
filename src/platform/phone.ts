/**
 * In a browser nobody has a fingerprint sensor, an app store or a push service. There, this record says what the
 * phone would have: a test sets `window.phone` before the page loads, a developer changes it in the console.
 */
interface Phone {
  /** All routes of the app, and a way to open one. */
  routes?: readonly string[];
  open?: (route: string, parameters?: object) => void;
  /** Bytes of memory; the transport map is offered above 2 GiB. */
  totalMemory: number;
  /** Whether the person lets the app use the camera. */
  camera: boolean;
  biometrics: { hardware: boolean; enrolled: boolean; kinds: number[]; finger: () => Promise<boolean> };
  /** Off: the person leaves the location service off, whoever asks. */
  locationService: "on" | "off";
  notifications: {
    allowed: boolean;
    /** Without one the push service knows no way to the phone. */
    token: string;
    /** The record of a notification whose touch has started the app. */
    touchedAtStart?: Record<string, unknown>;
  };
  /** Touches a notification with this record: `phone.touch({ type: "article", id: 5 })`. */
  touch?: (data: Record<string, unknown>) => void;
  /** Other apps on the phone, by the names of their packages, and what starting them does. */
  apps: Record<string, () => void>;
  /** What the app store answers; `undefined` stands for a store that can't be asked. */
  store?: { updateNeeded: boolean; url: string; update?: () => Promise<void> };
}

const defaults: Phone = {
  totalMemory: 4 * 1024 ** 3,
  camera: true,
  biometrics: { hardware: false, enrolled: false, kinds: [1], finger: async () => true },
  locationService: "on",
  notifications: { allowed: true, token: "PagePushToken" },
  apps: {},
  store: { updateNeeded: false, url: "" },
};

declare global {
  var phone: Partial<Phone> | undefined;
}

const pretended: Phone = Object.assign({ ...defaults }, globalThis.phone);
globalThis.phone = pretended;

export { pretended as phone };
