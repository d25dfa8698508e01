import { KeptTickets } from "@/card/benefits";
import { Common } from "@/common";
import type { AlertKey } from "@/i18n";
import type { Reloaded } from "@/services/context";
import {
  getCachedJTRTickets,
  getProfile,
  isUnfinished,
  type PersonRecord,
  tryCacheJTRTicketQR,
} from "@/services/session";
import { givenIn } from "@/services/values";
import { today } from "@/ui/calendar/weeks";
import type { AppLock } from "./lock";
import type { Opening } from "./opening";
import type { Shell } from "./shell";

type Done = (person: PersonRecord) => void;

const FAILED: AlertKey = "PROFILE_NETWORK_FAILED_ERROR";

/** The signed-in user's record, shared by all screens. */
export class Profile {
  private loads = 0;
  /** The last load has failed, so the record may be out of date. */
  private hasFailed = false;
  /** The day of the last `load` that has brought a record. */
  private loadedOn?: string;

  constructor(
    private readonly shell: Shell,
    private readonly lock: AppLock,
    private readonly opening: Opening,
  ) {}

  /**
   * Loads the record. If several loads run, the one that began last counts; until then the old record stays. After a
   * failure, `loadIfNeeded` loads it later.
   */
  reloadProfile = async (done?: Done): Promise<Reloaded> => {
    if (!Common.key) return {};
    this.loads += 1;
    const load = this.loads;
    this.shell.setState({ profileRefreshing: true });
    // The phone doesn't always report a new network.
    const isOnline = Common.connected || (await Common.checkConnectivity());
    const user = Common.user_id;
    const person = isOnline ? await getProfile() : undefined;
    if (Common.user_id !== user) return {};
    const isLast = load === this.loads;
    if (isLast) {
      this.hasFailed = !person;
      this.shell.setState({ profileRefreshing: false });
    }
    if (!person) return isLast ? { error: new Error(FAILED) } : {};
    // The answer to an earlier load may be out of date. It is used only if there is no record yet.
    const isNews = isLast || !this.shell.state.profile;
    if (isNews) this.shell.setState({ profile: person });
    done?.(person);
    if (!isNews) return {};
    if (isUnfinished(person)) this.tryAddPerson();
    else this.lock.checkPinOnProfileLoad();
    return {};
  };

  /** Also renews the ticket that shows offline. */
  load = () =>
    this.reloadProfile(() => {
      this.loadedOn = today();
      setTimeout(this.prepareTicket, 256);
    });

  private prepareTicket = async () => {
    await tryCacheJTRTicketQR();
    // A browser can't load the code once the network has gone.
    if (await getCachedJTRTickets()) KeptTickets.preload();
  };

  /**
   * Loads the record if it is missing, the last load has failed, or another day has begun. Called when the network, the
   * app, or a screen that shows the record comes back.
   */
  loadIfNeeded = () => {
    // Android may keep the app for days. Meanwhile a card may have been issued, and the next month's ticket bought.
    const isOld = this.loadedOn !== today();
    if ((this.hasFailed || isOld) && !this.shell.state.profileRefreshing) this.load();
  };

  /** Changes the record that all screens show, before the city sends it anew. */
  changeProfile = (change: (person: PersonRecord) => Partial<PersonRecord> | undefined) => {
    const { profile } = this.shell.state;
    if (profile) this.shell.setState({ profile: { ...profile, ...givenIn(change(profile)) } });
  };

  forget = () => {
    this.hasFailed = false;
    this.loadedOn = undefined;
    this.shell.setState({ profile: false, profileRefreshing: false });
  };

  /** The account has no resident record yet: opens the form for it. */
  private tryAddPerson() {
    this.opening.open("account", () => Boolean(Common.key) && ["RegisterWithPersons", { needAddPerson: 1 }]);
  }
}
