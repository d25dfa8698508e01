import { Common } from "@/common";
import type { LibrusDataset } from "@/services/context";
import type { Result } from "@/services/http";
import type { PersonRecord } from "@/services/session";
import { tryCacheJTRTicketQR } from "@/services/session/ticket";
import type { AppLock } from "./lock";
import type { Shell } from "./shell";

type Done = (person: PersonRecord) => void;

/** The signed-in person, as all screens see them. */
export class Profile {
  /** Whose record the screens have. */
  private owner?: string | null;

  constructor(
    private readonly shell: Shell,
    private readonly lock: AppLock,
    private readonly text: (key: string) => string,
  ) {}

  /**
   * Loads the person. Each call loads anew, and the load that ends last decides; until then screens keep the record that
   * they have. Without a session there is nobody, and nothing to lock.
   */
  reloadProfile = async (done?: Done, cachedResponse?: Result) => {
    // The phone may have found a network without telling.
    if (Common.key && !Common.connected && !(await Common.checkConnectivity())) return this.stopLoading();
    if (!Common.key) {
      this.shell.setState({ profile: false });
      this.stopLoading();
      this.lock.open();
      return;
    }
    const isSomebodyElse = this.owner !== Common.user_id;
    this.shell.setState({ profileRefreshing: true, ...(isSomebodyElse && { profile: false }) });
    Common.tools.getProfile(
      (person) => {
        this.shell.setState({ waitingForProfile: false });
        this.setProfile(person, done);
        if (Number(person.card_status) === -1 || person.firstname === "") this.tryAddPerson();
        else this.lock.checkPinOnProfileLoad();
      },
      () => this.onFailure(done),
      "forced",
      cachedResponse,
    );
  };

  /** At the start and after a gap in the network: also renews the ticket that shows without one. */
  load = (cachedResponse?: Result) =>
    this.reloadProfile(() => setTimeout(() => tryCacheJTRTicketQR(), 256), cachedResponse);

  /** Makes up for a load that found no network. */
  loadIfMissing = () => {
    const { profile, profileRefreshing } = this.shell.state;
    const isMissing = Common.key && !profile && !profileRefreshing && !Common.tools.isEnding;
    if (isMissing && Common.connected) this.load();
  };

  setProfile = async (person: PersonRecord, done?: Done) => {
    this.owner = Common.user_id;
    this.shell.setState({ profile: person, profileRefreshing: false });
    done?.(person);
  };

  private onFailure(done?: Done) {
    if (!Common.connected || Common.tools.isEnding || Common.tools.get_profile_no_retries_left)
      return this.giveUp();
    Common.setAlert({
      question: this.text("NETWORK_RETRY"),
      alertTitle: this.text("NETWORK_RETRY_TITLE"),
      whenFocused: "forced",
      onSettled: (again) => (again ? this.reloadProfile(done) : this.giveUp()),
    });
  }

  /**
   * A session whose person can't be had is signed out. Until that has worked the lock stays. Without a network it isn't
   * the session that fails, and the person is loaded when the network is back.
   */
  private giveUp() {
    this.stopLoading();
    if (Common.key && Common.connected && !Common.tools.isEnding) Common.tools.logout();
  }

  private stopLoading() {
    this.shell.setState({ profileRefreshing: false, waitingForProfile: false });
  }

  /** The account has no resident yet: the person completes it. */
  private tryAddPerson() {
    this.lock.whenStackStands("RegisterWithPersons", (navigation) => {
      if (Common.key) navigation.navigate("RegisterWithPersons", { needAddPerson: 1 });
    });
  }

  setProfileLibrus = (profileLibrus: LibrusDataset) => {
    const profile = profileLibrus.common?.profile;
    this.shell.setState({
      profileLibrus,
      profileBriefLibrus: profileLibrus.common
        ? { photo: profile?.photo || null, firstname: profile?.FirstName, lastname: profile?.LastName }
        : {},
    });
  };
}
