/**
 * A browser has no fingerprint sensor, app store or push service. This record stands in for them: a test sets
 * `window.phone` before the page loads, a developer changes it in the console.
 */
export interface Phone {
  /** All routes of the app, and a function that opens one. */
  routes?: readonly string[];
  open?: (route: string, parameters?: object) => void;
  /** What was typed into forms, and isn't with the city yet. */
  drafts?: () => { owner?: string | null; purpose: string; typed: object }[];
  /** In bytes. The transport map is offered above 2 GiB. */
  totalMemory: number;
  /** Whether the app may use the camera. */
  camera: boolean;
  biometrics: { hardware: boolean; enrolled: boolean; kinds: number[]; finger: () => Promise<boolean> };
  /** "off": the location service is off, and the user refuses to turn it on. */
  locationService: "on" | "off";
  notifications: {
    allowed: boolean;
    /** The push token; empty if the push service gives none. */
    token: string;
    /** The data of a notification that has started the app. */
    touchedAtStart?: Record<string, unknown>;
  };
  /** Touches a notification with these data: `phone.touch({ type: "article", id: 5 })`. */
  touch?: (data: Record<string, unknown>) => void;
  /** The other apps on the phone, by package name, with a function that opens them. */
  apps: Record<string, () => void>;
  /** The app store's answer; `undefined` if it can't be reached. */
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

const simulated: Phone = Object.assign({ ...defaults }, globalThis.phone);
globalThis.phone = simulated;

export { simulated as phone };
