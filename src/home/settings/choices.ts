import { Common, settings as city } from "@/common";
import { secureStorage } from "@/platform/storage";
import { NotificationsTools } from "@/services/notifications";
import { Changes } from "@/ui/changes";
import { type Channel, channels, defaults, loadSettings, type StoredSettings, storeSettings } from "./stored";

/** The user's choices among the settings. Each takes effect at once. */
export class Choices {
  /** Undefined until they are loaded. */
  settings?: StoredSettings;
  private readonly notifications = new NotificationsTools();
  private readonly changes = new Changes();
  private hasChanged = false;

  subscribe = this.changes.subscribe;

  load = () => {
    this.read();
    // The city's copy of this phone's choices counts, unless the user has changed something before it comes.
    this.notifications.tryReload(
      (applied) => applied && this.read(),
      () => !this.hasChanged,
    );
  };

  private read = async () => this.show(await loadSettings(city.airStations));

  private show(settings: StoredSettings) {
    this.settings = settings;
    this.changes.announce();
  }

  /** `whenStored` follows after storing, since the record for the city is read from the storage. */
  private async choose(changes: Partial<StoredSettings>, whenStored?: () => void) {
    this.hasChanged = true;
    if (this.settings) this.show({ ...this.settings, ...changes });
    try {
      await storeSettings(changes);
    } catch {
      return;
    }
    whenStored?.();
  }

  changeNotifications = (changes: Partial<StoredSettings>) =>
    this.choose(changes, () => this.notifications.trySubscriptionUpdate());

  switchChannel = (channel: Channel) =>
    this.choose({ [channel]: !this.settings?.[channel] }, () => {
      if (this.wantsNotifications) this.notifications.trySubscribe();
      else this.notifications.trySubscriptionUpdate(this.unsubscribe);
    });

  private get wantsNotifications() {
    return channels.some((channel) => this.settings?.[channel]);
  }

  /** The user may have switched on a channel again while the city removed the last one. */
  private unsubscribe = () => {
    if (!this.wantsNotifications) this.notifications.tryUnsubscribe();
  };

  followSun = (daylightAuto: boolean, whenStored: () => void) => this.choose({ daylightAuto }, whenStored);

  setBioMode = (bioMode: number) => {
    Common.bioMode = bioMode;
    this.choose({ bioMode });
  };

  setImageQuality = (quality: number) => {
    Common.imageQuality = quality;
    secureStorage.set("SETTINGS.imageQuality", String(quality));
  };

  setFontSize = (size: number) => {
    Common.fontSize = size;
    secureStorage.set("SETTINGS.fontSize", String(size));
  };

  restoreDefaults = () => {
    this.setImageQuality(3);
    this.setFontSize(18);
    Common.bioMode = 0;
    this.choose(defaults, () => this.notifications.trySubscribe());
  };
}
