import { addDebugText, Common, settings } from "@/common";
import { secureStorage } from "@/platform/storage";
import { answers } from "../answers";
import { formEncoded, httpGet, type Result, type RetryQuestion, replyData } from "../http";
import { say } from "../say";
import type { PersonRecord } from "./person";
import { ClearJTRQRCache } from "./ticket";

declare module "@/common" {
  interface CommonRecord {
    /** What the side menu shows of the person at once; false after a sign-out. */
    card_avatar?: string | false;
    card_name?: string | false;
    /** The session for which the two were taken. */
    card_last_key?: string | false;
  }
}

const MOST_PIN_ATTEMPTS = 5;

const askToRetry: RetryQuestion = () => Common.errorNetworkRetry();

/** Parameters of a request that needs the session: the HTTP layer turns the key into the bearer token. */
const forSession = (parameters: Record<string, string | number>) =>
  formEncoded({ force_key: Common.key, ...parameters, debug: Common.debugSrv });

export const personRequest = () =>
  `${settings.api}/cards/person?${forSession({ parent_person_full_name: 1, need_pin: 1 })}`;

/** What happens to the session on this phone. */
export class Session {
  /** The last request for the person gave up after all its attempts and questions. */
  get_profile_no_retries_left = false;
  /** The city is being told that the session ends. */
  isEnding = false;

  constructor(readonly reloadProfile: (done?: (person: PersonRecord) => void) => void) {}

  /**
   * Loads the signed-in person. When the session changes meanwhile, nobody hears of the outcome: it belongs to someone
   * who has signed out.
   */
  getProfile = async (
    onPerson: (person: PersonRecord) => void,
    onFail: () => void,
    whenFocused?: string | false,
    cachedResponse: Result | undefined = undefined,
  ) => {
    const key = Common.key;
    if (!key) return onFail();
    this.get_profile_no_retries_left = false;
    let result = cachedResponse;
    if (!result) {
      const onNoRetriesLeft = () => {
        this.get_profile_no_retries_left = true;
      };
      try {
        result = await httpGet(personRequest(), false, Common.networkRetries, askToRetry, false, {
          onNoRetriesLeft,
        });
      } catch {
        if (Common.key === key) onFail();
        return;
      }
      if (Common.key !== key) return;
    }
    const person = replyData(result)?.person;
    if (person) {
      this.setPinLocal(person.pin);
      this.restoreBio();
      onPerson({ ...person, is_student: person.is_student > 0 });
      return;
    }
    onFail();
    // Whoever asked may have raised a question of its own, which says the same and offers a way on.
    if (!Common.isAlert() && !this.isEnding) say("PROFILE_NETWORK_UKNNOWN_ERROR", { whenFocused });
  };

  /** Ends the session here and in the city. If the city can't be reached, the session stays. */
  logout = async (options: { noOkMessage?: boolean; onOkCb?: () => void } = {}) => {
    const key = Common.key;
    let result: Result;
    this.isEnding = true;
    try {
      result = await httpGet(`${settings.api}/logout`, false, Common.networkRetries, askToRetry);
    } catch {
      return say("LOGOUT_NETWORK_FAILED_ERROR");
    } finally {
      this.isEnding = false;
    }
    if (result === false) return say("LOGOUT_NETWORK_UKNNOWN_ERROR");
    // Of two sign-outs under way the first one ends the session, and the next person may be signed in by now.
    if (Common.key === key) {
      this.forget();
      if (!options.noOkMessage) say("LOGOUT_SUCCESS");
    }
    options.onOkCb?.();
  };

  private forget() {
    Common.key = undefined;
    Common.user_id = undefined;
    Common.token = undefined;
    for (const stored of ["KEY", "USER_ID", "TOKEN", "PIN.Attempts"]) secureStorage.remove(stored);
    ClearJTRQRCache();
    answers.resetQueries();
    Common.card_avatar = false;
    Common.card_name = false;
    Common.card_last_key = false;
    this.setPinLocal(false);
    this.restoreBio();
    this.reloadProfile();
  }

  /** Sets the PIN, or removes it when none is given: first in the city, and only if it took it, here. */
  setPin = async (pin: string | false | undefined, onOk: () => void, onFail: () => void) => {
    const key = Common.key;
    const current = Common.pin || "";
    const request = pin
      ? `/users/setpin?${forSession({ pin_new: pin, pin_old: current })}`
      : `/users/removepin?${forSession({ pin: current })}`;
    const result = await httpGet(settings.api + request, false, 1, false, false, { once: true }).catch(
      () => "timeout" as const,
    );
    const isTaken = replyData(result) !== undefined || (result !== false && (await this.hasCityPin(pin)));
    if (!isTaken || Common.key !== key) return onFail();
    this.setPinLocal(pin);
    onOk();
  };

  /** The answer was lost or a refusal. Whichever PIN the city holds now, the next change has to name it. */
  private async hasCityPin(pin: string | false | undefined): Promise<boolean> {
    const key = Common.key;
    const result = await httpGet(personRequest(), false, Common.networkRetries).catch(() => false as const);
    const person: PersonRecord | undefined = replyData(result)?.person;
    if (!person || Common.key !== key) return false;
    await this.setPinLocal(person.pin);
    return (person.pin || "") === (pin || "");
  }

  setPinLocal = async (pin: string | false | undefined) => {
    Common.pin = pin;
    await (pin ? secureStorage.set("PIN", pin) : secureStorage.remove("PIN"));
  };

  restorePin = async () => {
    Common.pin = await secureStorage.get("PIN");
  };

  getPinAttempts = async () => {
    const left = await secureStorage.get("PIN.Attempts");
    return left ? Number(left) : MOST_PIN_ATTEMPTS;
  };

  /** The empty text stands for the full number of attempts. */
  setPinAttempts = (left: number | "") => secureStorage.set("PIN.Attempts", String(left));

  restoreBio = async () => {
    const [bio, mode] = await Promise.all(["BIO", "SETTINGS.bioMode"].map(secureStorage.get));
    Common.bio = Boolean(Common.key) && bio === "1";
    Common.bioMode = Common.key ? Number(mode) : 0;
    addDebugText(`Restored Bio Mode:${Common.bioMode}`);
  };
}
