import { KeptTickets } from "@/card/benefits";
import { Common } from "@/common";
import {
  getCachedJTRTickets,
  getProfile,
  isUnfinished,
  onSession,
  type PersonRecord,
  tryCacheJTRTicketQR,
} from "@/services/session";
import { given } from "@/services/values";
import type { AppLock } from "./lock";
import type { Shell } from "./shell";

type Done = (person: PersonRecord) => void;

/** The signed-in person, as all screens see her. */
export class Profile {
  private loads = 0;
  /** The last load has failed: what screens show may be out of date. */
  private isOwed = false;

  constructor(
    private readonly shell: Shell,
    private readonly lock: AppLock,
  ) {
    onSession("begins", () => this.load());
    onSession("ends", this.forget);
  }

  /**
   * Loads the person. Each call loads anew, and the load that began last decides; until then screens keep the record that
   * they have. Who can't be had now is loaded later: when the network or the app comes back, or a screen needs her.
   */
  reloadProfile = async (done?: Done) => {
    if (!Common.key) return;
    this.loads += 1;
    const load = this.loads;
    this.shell.setState({ profileRefreshing: true });
    // The phone may have found a network without telling.
    const isOnline = Common.connected || (await Common.checkConnectivity());
    const user = Common.user_id;
    const person = isOnline ? await getProfile() : undefined;
    if (Common.user_id !== user) return;
    const isLast = load === this.loads;
    if (isLast) {
      this.isOwed = !person;
      this.shell.setState({ profileRefreshing: false });
    }
    if (!person) return;
    // The answer to an earlier load may be out of date. It is used only if there is no record yet.
    const isNews = isLast || !this.shell.state.profile;
    if (isNews) this.shell.setState({ profile: given(person) });
    done?.(person);
    if (!isNews) return;
    if (isUnfinished(person)) this.tryAddPerson();
    else this.lock.checkPinOnProfileLoad();
  };

  /** At the start and at a sign-in: also renews the ticket that shows without a network. */
  load = () => this.reloadProfile(() => setTimeout(this.prepareTicket, 256));

  private prepareTicket = async () => {
    await tryCacheJTRTicketQR();
    // A browser can't load the code once the network has gone.
    if (await getCachedJTRTickets()) KeptTickets.preload();
  };

  /** Repeats a load that has failed. Called when the network, the app, or a screen that shows the person comes back. */
  loadIfOwed = () => {
    const { profile, profileRefreshing } = this.shell.state;
    if ((!profile || this.isOwed) && !profileRefreshing) this.load();
  };

  /** Changes the record that all screens show, before the city sends it anew. */
  changeProfile = (change: (person: PersonRecord) => Partial<PersonRecord> | undefined) => {
    const { profile } = this.shell.state;
    if (profile) this.shell.setState({ profile: given({ ...profile, ...change(profile) }) });
  };

  private forget = () => {
    this.isOwed = false;
    this.shell.setState({ profile: false, profileRefreshing: false });
  };

  /** The account has no resident yet: the person completes it. */
  private tryAddPerson() {
    this.lock.whenStackStands("RegisterWithPersons", (navigation) => {
      if (Common.key) navigation.navigate("RegisterWithPersons", { needAddPerson: 1 });
    });
  }
}
