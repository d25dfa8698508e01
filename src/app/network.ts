import { whenCodeIsFolded } from "@/card/benefits";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { leaveApp } from "@/platform/back";
import { type NetworkState, networkState } from "@/platform/network";
import { confirm } from "@/services/confirm";
import { sleep } from "@/services/http";
import { getCachedJTRTickets, restoreSession } from "@/services/session";
import { coverStack } from "@/ui/screen/in-front";
import type { Alerts } from "./alerts";
import type { Shell } from "./shell";

declare module "@/common" {
  interface CommonRecord {
    /**
     * Asks the phone whether there is a network, and runs one of the two actions. Gives the action's result, or without
     * an action whether there is a network. Also updates the app's offline state.
     */
    checkConnectivity: <Value = boolean>(
      onConnected?: () => Value | Promise<Value>,
      onNotConnected?: () => Value | Promise<Value>,
      force?: boolean,
    ) => Promise<Value>;
    /** Asks the user whether to try again, on any screen. Requests that fail together share one question. */
    errorNetworkRetry: () => Promise<boolean>;
  }
}

const POLL = 3000;

interface Callbacks {
  alerts: Alerts;
  t: () => Translator;
  /** Called when the network is there, at first or again. */
  onConnected: () => void;
}

/**
 * Watches the network for the whole app. Offline, the stored ticket shows, or else a message whose button leaves the
 * app. The screens stay underneath.
 */
export class NetworkStateTools {
  private watching = false;
  private changes: Promise<unknown> = Promise.resolve();
  /** The latest change that was requested. */
  private latest?: () => unknown;

  constructor(
    private readonly shell: Shell,
    private readonly on: Callbacks,
  ) {}

  /**
   * Changes run one after the other, and only the latest counts. While a ticket's code is open, an inspector may be
   * reading it, so a change waits until it is closed.
   */
  private inTurn(change: () => unknown) {
    this.latest = change;
    const act = async () => {
      await whenCodeIsFolded();
      if (this.latest === change) await change();
    };
    this.changes = this.changes.then(act, act);
    return this.changes;
  }

  handleConnectivityChange = async ({ connected, reachable }: NetworkState) => {
    Common.connected = connected && reachable;
    await this.inTurn(() => (connected ? this.leaveOffline() : this.goOffline()));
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

  /** A check has found the network before the phone reported it. */
  private async comeBack() {
    await this.inTurn(this.leaveOffline);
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
    // At the start, the session may not be restored yet. Once the lock has decided, it must not be restored without it.
    if (!Common.key && !allowRenderByLocalAuth) await restoreSession();
    const showJtr = shown || (Common.key && (await getCachedJTRTickets())) || false;
    // The network has come back meanwhile.
    if (Common.connected) return;
    // The message shows once, and again only if it is still open and a ticket has come or gone: with a ticket it can be
    // closed.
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

  private leaveOffline = () => {
    if (!this.shell.state.offline) return;
    this.on.alerts.withdrawNoNetwork();
    this.shell.setState({ offline: false, showJtr: false });
    coverStack("no network", false);
  };

  /** The phone doesn't always report that the network is back. */
  private async watch() {
    if (this.watching) return;
    this.watching = true;
    do await sleep(POLL);
    while (this.shell.state.offline && !(await this.checkConnectivity()));
    this.watching = false;
  }
}
