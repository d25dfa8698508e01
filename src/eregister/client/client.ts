import { Common, settings } from "@/common";
import { httpRequest, type Reply, RequestFailure, sleep } from "@/services/http";
import { from, id, type Read, type Reader, readReply, record, text } from "@/services/replies";
import { type Id, isSameId } from "@/services/values";
import { logIn, refresh, type Tokens } from "./grant";

/** The register didn't answer. A refusal is an answer, and throws no `NoAnswer`. */
export class NoAnswer extends Error {}

/** The account's login has expired, and couldn't be renewed. */
export class LoggedOut extends NoAnswer {}

/** What the register says about a request. */
const words = record({}, { Status: text, MessagePL: text, Message: text, Code: text, code: text });
const wordsIn = (reply: unknown): Partial<Read<typeof words>> => words(reply, []) ?? {};

const BASE = `${settings.register}/2.0`;
/** A request ends after so many milliseconds, with all its attempts. */
export const TIMEOUT = 10_000;
/** For `find` of `deliver()`: gives `undefined` if the answer takes too long, also without a network. */
export const withTimeout = <Answer>(word: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([word, sleep(TIMEOUT).then(() => undefined)]);
/** Android runs no more requests to one server at once. Others would wait in its queue while their time runs out. */
const MAX_AT_ONCE = 5;
const TOO_MANY_REQUESTS = 429;

const refusalIn = (reply: unknown) => {
  const { Status, MessagePL, Message, Code, code } = wordsIn(reply);
  return Status && Status !== "OK" ? MessagePL || Message || Code || code : undefined;
};

const isExpired = (failure: unknown): failure is RequestFailure => {
  const { Code, code } = wordsIn(failure instanceof RequestFailure && failure.response?.data);
  return (Code || code) === "TokenIsExpired";
};

/**
 * Sends the requests of one account of the register. Each account has a client with its own tokens, so data of one
 * child can't end up with another one.
 */
export class LibrusClient {
  private readonly limit = limited(MAX_AT_ONCE);
  /** The running renewal of the tokens: true if there are new ones. */
  private renewal?: Promise<boolean>;
  /** Only a login on the register's page helps. */
  isLoggedOut = false;

  constructor(
    private tokens: Tokens,
    /** Unknown while the account is being linked. */
    readonly accountId?: Id,
    /** Stores the new tokens. */
    private readonly onRenewed: (tokens: Tokens) => void = () => {},
  ) {}

  /**
   * Reads a path, or an address that the register has sent. If the register refuses, there is no more to read than its
   * reason, in `errorMessage`.
   */
  async get<Answer>(address: string, read: Reader<Answer | undefined>): Promise<Answer> {
    const answer = readReply(await this.read(address).catch(refusalOf), read);
    if (answer === undefined) throw new NoAnswer(address);
    return answer;
  }

  /** For `ask()`. Requests that change something are sent once; without an answer they may still have arrived. */
  post = (path: string, body: object) => this.request("POST", path, body);
  put = (path: string, body: object) => this.request("PUT", path, body);
  delete = (path: string, body: object) => this.request("DELETE", path, body);

  /** Gets new tokens. If need be, the register's login page opens. It throws without an answer, or if that page is closed. */
  renew = () => this.renewOnce(this.tokens.token, true);

  /** Opens the register's login page if the login has expired. Call it before the user tries again to load something. */
  logInIfNeeded = async () => {
    if (this.isLoggedOut) await this.renew().catch(() => {});
  };

  private async read(address: string): Promise<Reply<unknown>> {
    try {
      return await this.limit(() => this.request("GET", address));
    } catch (failure) {
      if (!(failure instanceof RequestFailure) || failure.why !== "offline") throw failure;
    }
    await untilOnline();
    return this.read(address);
  }

  private async request(method: Method, address: string, body?: object): Promise<Reply<unknown>> {
    const { token } = this.tokens;
    try {
      return await send(token, method, address, body);
    } catch (failure) {
      if (!isExpired(failure)) throw failure;
      // Only a request that sends something may open the login page. Data that loads by itself never does.
      const isRenewed = await this.renewOnce(token, method !== "GET").catch(() => undefined);
      if (isRenewed === undefined && method === "GET") throw new NoAnswer();
      // Without the register's text, which is meant for programs.
      if (!isRenewed) throw new RequestFailure("failed", failure.response);
      return send(this.tokens.token, method, address, body);
    }
  }

  /** Several requests may fail with the same expired token. They share one renewal. */
  private renewOnce(token: string, mayLogIn: boolean): Promise<boolean> {
    if (this.tokens.token !== token) return Promise.resolve(true);
    this.renewal ??= this.acquire(mayLogIn).finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  private async acquire(mayLogIn: boolean): Promise<boolean> {
    const { refreshToken } = this.tokens;
    let tokens = refreshToken ? await refresh(refreshToken) : undefined;
    this.isLoggedOut = !tokens;
    if (!tokens && mayLogIn) tokens = await this.logInAgain();
    if (!tokens) return false;
    this.isLoggedOut = false;
    this.tokens = { token: tokens.token, refreshToken: tokens.refreshToken ?? refreshToken };
    this.onRenewed(this.tokens);
    return true;
  }

  /** The user may log in with another account there, so the new tokens are checked. */
  private async logInAgain(): Promise<Tokens | undefined> {
    const tokens = await logIn();
    const me =
      tokens &&
      readReply(
        await send(tokens.token, "GET", "/Me"),
        from({ Me: { Account: { Id: id } } }, ({ Me }) => Me.Account.Id),
      );
    return isSameId(me, this.accountId) ? tokens : undefined;
  }
}

/**
 * Runs at most `most` tasks at once. The newest waiting task goes first: it belongs to the page that was just
 * opened, while older ones fill the pages below.
 */
function limited(most: number) {
  const waiting: (() => void)[] = [];
  let working = 0;
  return async <Value>(work: () => Promise<Value>): Promise<Value> => {
    if (working === most) await new Promise<void>((go) => waiting.push(go));
    else working += 1;
    try {
      return await work();
    } finally {
      const next = waiting.pop();
      if (next) next();
      else working -= 1;
    }
  };
}

let network: Promise<void> | undefined;

/** Resolves when the network is back. All waiting requests share one check. */
function untilOnline(): Promise<void> {
  const look = async () => {
    do await sleep(1000);
    while (!(await Common.checkConnectivity()));
    network = undefined;
  };
  network ??= look();
  return network;
}

type Method = "GET" | "POST" | "PUT" | "DELETE";

/** The token goes to the register only, whatever `address` is. */
async function send(token: string, method: Method, address: string, body?: object): Promise<Reply<unknown>> {
  const isRead = method === "GET";
  if (Common.hooks.logAPICalls) console.log(`Librus ${method}`, address, body ?? "");
  const waiting = new AbortController();
  const timer = isRead ? setTimeout(() => waiting.abort(), TIMEOUT) : undefined;
  try {
    return await httpRequest<unknown>({
      method,
      url: BASE + address.replace(BASE, ""),
      body,
      isJson: true,
      headers: { "Content-Type": "application/json", Authorization: token },
      changes: isRead ? false : "once",
      refusalIn,
      signal: waiting.signal,
      isQuiet: true,
    });
  } finally {
    clearTimeout(timer);
  }
}

/** A refusal as a reply. */
function refusalOf(failure: unknown) {
  if (isExpired(failure)) throw new LoggedOut();
  const { why, response } = failure as RequestFailure;
  const { Status, MessagePL: errorMessage } = wordsIn(response?.data);
  // A server error or an HTML page isn't an answer of the register. Neither is that it was asked too often.
  const isPage = why === "failed" && Number(response?.status) < 300;
  if (!response || isPage || (response.status >= 500 && Status !== "Error")) throw new NoAnswer();
  if (response.status === TOO_MANY_REQUESTS) throw new NoAnswer();
  return { data: { errorMessage } };
}
