import { whenCodeIsFolded } from "@/card/benefits";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { leaveApp } from "@/platform/back";
import { type NetworkState, networkState } from "@/platform/network";
import { confirm } from "@/services/confirm";
import { sleep } from "@/services/http";
import { getCachedJTRTickets, restoreSession } from "@/services/session";
import { coverStack } from "@/ui/screen/stack-cover";
import type { Alerts } from "./alerts";
import type { Shell } from "./shell";

declare module "@/common" {
  interface CommonRecord {
    /**
     * Asks the phone for its network, and does one or the other: the outcome is the action's, or whether there is a
     * network. Offline, the app also goes into its offline state.
     */
    checkConnectivity: <Value = boolean>(
      onConnected?: () => Value | Promise<Value>,
      onNotConnected?: () => Value | Promise<Value>,
      force?: boolean,
    ) => Promise<Value>;
    /** Asks whether to try again. The question is the same for all screens, and shows on any. */
    errorNetworkRetry: () => Promise<boolean>;
  }
}

const POLL = 3000;

interface Callbacks {
  alerts: Alerts;
  t: () => Translator;
  /** The network is there, for the first time or again. */
  onConnected: () => void;
}

/**
 * Watches the network for the whole app. Offline, the person sees the cached ticket, or else a message whose button
 * leaves the app; whatever was on the screen waits underneath.
 */
export class NetworkStateTools {
  private watching = false;
  private changes: Promise<unknown> = Promise.resolve();
  /** The last change that was told. */
  private told?: () => unknown;

  constructor(
    private readonly shell: Shell,
    private readonly on: Callbacks,
  ) {}

  /**
   * Going offline reads storage: changes wait for each other, so that the last one told is the one that stays. While a
   * ticket's code is up, an inspector may be reading it: until it is folded, nothing on the screen changes.
   */
  private inTurn(change: () => unknown) {
    this.told = change;
    const act = async () => {
      await whenCodeIsFolded();
      if (this.told === change) await change();
    };
    this.changes = this.changes.then(act, act);
    return this.changes;
  }

  handleConnectivityChange = async ({ connected, reachable }: NetworkState) => {
    Common.connected = connected && reachable;
    await this.inTurn(() => (connected ? this.goOnline() : this.goOffline()));
    if (connected) this.on.onConnected();
  };

  checkConnectivity = async <Value>(
    onConnected?: () => Value | Promise<Value>,
    onNotConnected?: () => Value | Promise<Value>,
  ): Promise<Value> => {
    const { connected } = await networkState();
    Common.connected = connected;
    if (!connected) {
      this.inTurn(this.goOffline);
      return onNotConnected ? onNotConnected() : (false as Value);
    }
    if (this.shell.state.offline) this.comeBack();
    return onConnected ? onConnected() : (true as Value);
  };

  /** Found by a check, not told by the phone: then the rest of the app must hear of it too. */
  private async comeBack() {
    await this.inTurn(this.goOnline);
    this.on.onConnected();
  }

  errorNetworkRetry = () =>
    confirm(
      this.on.t().text("NETWORK_RETRY_TITLE", "alerts"),
      this.on.t().text("NETWORK_RETRY", "alerts"),
      "forced",
    );

  private goOffline = async () => {
    const { offline, showJtr: shown, allowRenderByLocalAuth } = this.shell.state;
    // The start-up may not have come to it yet. Later, a session would begin without its lock.
    if (!Common.key && !allowRenderByLocalAuth) await restoreSession();
    const showJtr = shown || (Common.key && (await getCachedJTRTickets())) || false;
    // A network that is back by now has taken nothing from anybody.
    if (Common.connected) return;
    // The message comes once, and again only if it is still up and has changed: with a ticket it can be closed.
    const isNews = !offline || (Common.isNoNetworkAlert() && Boolean(shown) !== Boolean(showJtr));
    this.shell.setState({ offline: true, showJtr });
    coverStack("no network", true);
    if (isNews)
      this.on.alerts.showNoNetwork({
        alert: this.on.t().text("NO_NETWORK_ERROR", "alerts"),
        alertDoNotClose: !showJtr,
        onAlertClose: !showJtr && leaveApp,
      });
    this.watch();
  };

  private goOnline = () => {
    if (!this.shell.state.offline) return;
    this.on.alerts.withdrawNoNetwork();
    this.shell.setState({ offline: false, showJtr: false });
    coverStack("no network", false);
  };

  /** The phone may miss telling that the network is back. */
  private async watch() {
    if (this.watching) return;
    this.watching = true;
    do await sleep(POLL);
    while (this.shell.state.offline && !(await this.checkConnectivity()));
    this.watching = false;
  }
}
