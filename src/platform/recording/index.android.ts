import type { Recording } from "./types";

export type { PrivateView } from "./types";

type Recorder = typeof import("react-native-ux-cam").default;

let recorder: Recorder | undefined;

export const recording: Recording = {
  start(userAppKey) {
    if (!userAppKey) return;
    recorder = (require("react-native-ux-cam") as { default: Recorder }).default;
    recorder.optIntoSchematicRecordings();
    // The library's types leave out the last one.
    const configuration = {
      userAppKey,
      enableAutomaticScreenNameTagging: false,
      enableAdvancedGestureRecognition: true,
      enableImprovedScreenCapture: true,
    };
    recorder.startWithConfiguration(configuration);
    recorder.startNewSession();
  },
  tagScreenName: (name) => recorder?.tagScreenName(name),
  logEvent: (name, properties) => recorder?.logEvent(name, properties ?? null),
  occlude: (view) => recorder?.occludeSensitiveViewWithoutGesture(view),
};
