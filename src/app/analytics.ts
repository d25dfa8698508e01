import { Common, isHooksEnabled, settings } from "@/common";
import { type PrivateView, recording } from "@/platform/recording";
import { stackItems } from "./routes";

declare module "@/common" {
  interface CommonRecord {
    /** The screens with an open side menu, by component name. */
    isSideMenuOpenedPerCompo: Record<string, boolean>;
    currentScreenName?: string;
    /** The name under which a route is reported, or false when its screen reports its own. */
    getScreenName: (routeName: string) => string | false;
    setScreenName: (name: string) => void;
    logEvent: (name: string, properties?: object | false) => Promise<void>;
    /** Hides a view that shows private data from the recording. */
    occludeView: (view: PrivateView | null) => void;
  }
}

// Without a key nothing is recorded. Only a build for a real city has one.
const isDevelopment = isHooksEnabled() || Common.debugSrv > 0;
recording.start(isDevelopment ? settings.analyticsKeyForDevelopment : settings.analyticsKey);

type AddToLog = (name: string) => void;

export class ScreenAnalytics {
  constructor({ getAddToScreensLog }: { getAddToScreensLog: () => AddToLog | undefined }) {
    Common.isSideMenuOpenedPerCompo = {};
    Common.getScreenName = (routeName) => {
      const row = stackItems.find(([name]) => name === routeName);
      if (!row || row[2] === -1) return false;
      return row[2] || routeName;
    };
    Common.setScreenName = (name) => {
      if (name === Common.currentScreenName) return;
      Common.currentScreenName = name;
      recording.tagScreenName(name);
      if (Common.hooks.visualScreensLog) getAddToScreensLog()?.(name.replace("\n", " "));
    };
    Common.logEvent = async (name, properties = false) => {
      recording.logEvent(name, properties || undefined);
      if (Common.hooks.visualScreensLog) console.log("event", name, properties);
    };
    Common.occludeView = (view) => {
      if (view) recording.occlude(view);
    };
  }
}
