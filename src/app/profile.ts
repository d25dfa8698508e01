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
  /** The load that has brought what screens show. */
  private shown = 0;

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
    if (!person) return this.shell.setState({ profileRefreshing: false });
    if (load < this.shown) return done?.(person);
    this.shown = load;
    this.setProfile(person, done);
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

  /** Makes up for a load that has failed. */
  loadIfMissing = () => {
    const { profile, profileRefreshing } = this.shell.state;
    if (!profile && !profileRefreshing) this.load();
  };

  setProfile = async (person: PersonRecord, done?: Done) => {
    this.shell.setState({ profile: given(person), profileRefreshing: false });
    done?.(person);
  };

  private forget = () => this.shell.setState({ profile: false, profileRefreshing: false });

  /** The account has no resident yet: the person completes it. */
  private tryAddPerson() {
    this.lock.whenStackStands("RegisterWithPersons", (navigation) => {
      if (Common.key) navigation.navigate("RegisterWithPersons", { needAddPerson: 1 });
    });
  }
}
