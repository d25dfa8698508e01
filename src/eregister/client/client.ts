import { Common, settings } from "@/common";
import { httpRequest, type Reply, RequestFailure, sleep } from "@/services/http";
import { type Id, isSameId } from "@/services/values";
import { logIn, refresh, type Tokens } from "./grant";

/** Nobody knows what the register would have said. That differs from a refusal, which is an answer. */
export class NoAnswer extends Error {}

/** The account's login has run out, and there is no new one. */
export class LoggedOut extends NoAnswer {}

/** What a read gives when the register refuses it. Then the reply has none of its own fields. */
export interface Refusal {
  errorMessage?: string;
}

interface Words {
  Status?: string;
  MessagePL?: string;
  Message?: string;
  Code?: string;
  code?: string;
}

const BASE = `${settings.register}/2.0`;
/** So long somebody waits for a reply, whatever becomes of the attempts to get it. */
export const PATIENCE = 10_000;
/** For `deliver()`: whoever has sent something waits no longer for word on it, also without a network. */
export const inTime = <Answer>(word: Promise<Answer>): Promise<Answer | undefined> =>
  Promise.race([word, sleep(PATIENCE).then(() => undefined)]);
/** The phone sends no more at once to one server. What waited there for its turn would count as late. */
const AT_A_TIME = 5;

const refusalIn = ({ Status, MessagePL, Message, Code, code }: Words) =>
  Status && Status !== "OK" ? MessagePL || Message || Code || code : undefined;

const isExpired = (failure: unknown): failure is RequestFailure => {
  const { Code, code }: Words = (failure instanceof RequestFailure && failure.response?.data) || {};
  return (Code ?? code) === "TokenIsExpired";
};

/**
 * Speaks to the register for one account, with the tokens of that account and no others: whichever child is on show, no
 * request can end up with another one's.
 */
export class LibrusClient {
  private readonly inTurn = turns(AT_A_TIME);
  /** Whether there are new tokens; undefined when no answer came. */
  private renewal?: Promise<boolean | undefined>;
  /** Only the person's login helps. */
  isLoggedOut = false;

  constructor(
    private tokens: Tokens,
    /** Nobody knows yet whose account it is while it is being linked. */
    readonly accountId?: Id,
    /** Has the new tokens stored. */
    private readonly onRenewed: (tokens: Tokens) => void = () => {},
  ) {}

  /** What the register says at a path, or at an address that it gave. */
  async get<Reply>(address: string): Promise<Partial<Reply> & Refusal> {
    try {
      const { data } = await this.read(address);
      if (data && typeof data === "object") return withoutGaps(data);
    } catch (failure) {
      return refusalOf(failure) as Partial<Reply> & Refusal;
    }
    throw new NoAnswer(address);
  }

  /** For `ask()`: what changes something is sent once, and may have arrived without an answer. */
  post = <Answer>(path: string, body: object) => this.request<Answer>("POST", path, body);
  put = <Answer>(path: string, body: object) => this.request<Answer>("PUT", path, body);
  delete = <Answer>(path: string, body: object) => this.request<Answer>("DELETE", path, body);

  /** Gets new tokens, by the person's login if it must. */
  renew = () => this.renewed(this.tokens.token, true);

  private async read(address: string): Promise<Reply> {
    try {
      return await this.inTurn(() => this.request("GET", address));
    } catch (failure) {
      if (!(failure instanceof RequestFailure) || failure.why !== "offline") throw failure;
    }
    await networkBack();
    return this.read(address);
  }

  private async request<Answer>(method: Method, address: string, body?: object): Promise<Reply<Answer>> {
    const { token } = this.tokens;
    try {
      return await send(token, method, address, body);
    } catch (failure) {
      if (!isExpired(failure)) throw failure;
      // Whoever sends something logs in for it. What loads by itself shows nobody the login page.
      const isRenewed = await this.renewed(token, method !== "GET");
      if (isRenewed === undefined && method === "GET") throw new NoAnswer();
      // Without its words: they are for programs.
      if (!isRenewed) throw new RequestFailure("failed", failure.response);
      return send(this.tokens.token, method, address, body);
    }
  }

  /** Many requests meet the same expired token. Whoever comes late finds a new one already. */
  private renewed(token: string, mayLogIn: boolean): Promise<boolean | undefined> {
    if (this.tokens.token !== token) return Promise.resolve(true);
    this.renewal ??= this.acquire(mayLogIn)
      .catch(() => undefined)
      .finally(() => {
        this.renewal = undefined;
      });
    return this.renewal;
  }

  private async acquire(mayLogIn: boolean): Promise<boolean> {
    const { refreshToken } = this.tokens;
    const tokens =
      (refreshToken && (await refresh(refreshToken))) || (mayLogIn && (await this.logInAgain())) || undefined;
    this.isLoggedOut = !tokens;
    if (!tokens) return false;
    this.tokens = { token: tokens.token, refreshToken: tokens.refreshToken ?? refreshToken };
    this.onRenewed(this.tokens);
    return true;
  }

  /** On the login page one can also sign in as another child. */
  private async logInAgain(): Promise<Tokens | undefined> {
    const tokens = await logIn();
    const me = tokens && (await send<{ Me?: { Account?: { Id: Id } } }>(tokens.token, "GET", "/Me"));
    return isSameId(me?.data.Me?.Account?.Id, this.accountId) ? tokens : undefined;
  }
}

/**
 * Lets so many work at a time. Of those that wait the latest goes first: somebody has just opened something, while the
 * others make up a pupil's data together.
 */
function turns(most: number) {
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

/** A pupil's data is many requests. Those that the network has left behind look for it together. */
function networkBack(): Promise<void> {
  const look = async () => {
    do await sleep(1000);
    while (!(await Common.checkConnectivity()));
    network = undefined;
  };
  network ??= look();
  return network;
}

/** The register's lists may have empty entries among the others. */
const withoutGaps = <Reply extends object>(reply: Reply) =>
  Object.fromEntries(
    Object.entries(reply).map(([name, part]) => [name, Array.isArray(part) ? part.filter(Boolean) : part]),
  ) as Reply;

type Method = "GET" | "POST" | "PUT" | "DELETE";

/** Whatever the address says, the token goes to the register only. */
async function send<Answer>(
  token: string,
  method: Method,
  address: string,
  body?: object,
): Promise<Reply<Answer>> {
  const isRead = method === "GET";
  const waiting = new AbortController();
  const timer = isRead ? setTimeout(() => waiting.abort(), PATIENCE) : undefined;
  try {
    return await httpRequest<Answer>({
      method,
      url: BASE + address.replace(BASE, ""),
      body,
      isJson: true,
      headers: { "Content-Type": "application/json", Authorization: token },
      changes: isRead ? undefined : "once",
      refusalIn,
      signal: waiting.signal,
      isQuiet: true,
    });
  } finally {
    clearTimeout(timer);
  }
}

function refusalOf(failure: unknown): Refusal {
  if (isExpired(failure)) throw new LoggedOut();
  const { why, response } = failure as RequestFailure;
  const { Status, MessagePL }: Words = response?.data ?? {};
  // A server that has broken down hasn't said that there is nothing, and a page for people hasn't either.
  const isPage = why === "failed" && Number(response?.status) < 300;
  if (!response || isPage || (response.status >= 500 && Status !== "Error")) throw new NoAnswer();
  return MessagePL ? { errorMessage: MessagePL } : {};
}
