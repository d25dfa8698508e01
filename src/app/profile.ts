import { Common } from "@/common";
import type { LibrusDataset } from "@/services/context";
import type { Result } from "@/services/http";
import type { PersonRecord } from "@/services/session";
import type { AppLock } from "./lock";
import type { Shell } from "./shell";

type Done = (person: PersonRecord) => void;

/** The signed-in person, as all screens see them. */
export class Profile {
  constructor(
    private readonly shell: Shell,
    private readonly lock: AppLock,
    private readonly text: (key: string) => string,
  ) {}

  /**
   * Loads the person. Each call loads anew, and the load that ends last decides. Without a session there is nobody, and
   * nothing to lock.
   */
  reloadProfile = (done?: Done, cachedResponse?: Result) => {
    if (!Common.key) {
      this.shell.setState({ profile: false, profileRefreshing: false, waitingForProfile: false });
      this.lock.open();
      return;
    }
    if (!Common.connected) return;
    this.shell.setState({ profile: false, profileRefreshing: true });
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

  /** After a gap in the network: whoever is signed in and unknown is loaded. */
  loadIfMissing = () => {
    const { profile, profileRefreshing } = this.shell.state;
    if (Common.key && !profile && !profileRefreshing) this.reloadProfile();
  };

  setProfile = async (person: PersonRecord, done?: Done) => {
    this.shell.setState({ profile: person, profileRefreshing: false });
    done?.(person);
  };

  private onFailure(done?: Done) {
    // Without a network it isn't the session that fails, and the person is loaded when the network is back.
    if (!Common.connected) return this.shell.setState({ profileRefreshing: false, waitingForProfile: false });
    if (Common.tools.get_profile_no_retries_left) return this.giveUp();
    Common.setAlert({
      question: this.text("NETWORK_RETRY"),
      alertTitle: this.text("NETWORK_RETRY_TITLE"),
      whenFocused: "forced",
      onSettled: (again) => (again ? this.reloadProfile(done) : this.giveUp()),
    });
  }

  /** A session whose person can't be had is signed out. Until that has worked the lock stays. */
  private giveUp() {
    this.shell.setState({ profileRefreshing: false, waitingForProfile: false });
    if (Common.key) Common.tools.logout();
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
