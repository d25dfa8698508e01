/*
 * Handles the register's login and joins its parts into one server. The login page leads to
 * `/OAuth/Login`, which stores a code for the chosen account; the city's routes trade that code
 * for an access token and a refresh token. `accountOf` then turns the access token of a request
 * into an account for the mounted routes. Once it has expired, the refresh token buys a new pair.
 * Codes and tokens are held in memory.
 */
import { randomBytes } from "node:crypto";
import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono } from "hono";
import { html } from "hono/html";
import { HTTPException } from "hono/http-exception";
import { type RegisterAccount, registerAccounts } from "../data/schools";
import { attendance } from "./attendance";
import { calendar } from "./calendar";
import { Mail } from "./mail";
import { records } from "./records";
import { schedule } from "./schedule";
import { type AccountOf, school } from "./school";

const kinds: Record<number, string> = { 4: "nauczyciel", 5: "rodzic", 8: "uczeń" };
const secret = () => randomBytes(12).toString("hex");
const named = ([firstname, lastname]: [string, string]) => `${firstname} ${lastname}`;

/** The grant for an account, as OAuth names it. */
interface Grant {
  access_token: string;
  token_type: string;
  refresh_token: string;
}

/** The schools' register: a server of its own, with accounts of its own. */
export class Register {
  readonly accounts = registerAccounts;
  readonly mail = new Mail();
  private readonly codes = new Map<string, RegisterAccount>();
  /** By access token. Expired tokens are kept. */
  private readonly granted = new Map<string, { account: RegisterAccount; isExpired: boolean }>();
  private readonly refreshTokens = new Map<string, RegisterAccount>();

  /** A parent's account for a pupil. */
  find(firstname: string): RegisterAccount {
    const account = this.accounts.find(({ pupil }) => pupil?.[0] === firstname);
    if (!account) throw new Error(`No parent has an account for ${firstname}`);
    return account;
  }

  grant(account: RegisterAccount): Grant {
    // Each call makes a new pair and leaves earlier ones valid, so an account can be logged in
    // several times at once.
    const grant = { access_token: secret(), token_type: "Bearer", refresh_token: secret() };
    this.granted.set(grant.access_token, { account, isExpired: false });
    this.refreshTokens.set(grant.refresh_token, account);
    return grant;
  }

  /** Expires all access tokens. With `refreshTokensToo`, users have to log in again. */
  expireTokens({ refreshTokensToo = false } = {}) {
    // Tokens are marked, not deleted, because `accountOf` must tell an expired one, which can be
    // refreshed, from an unknown one.
    for (const grant of this.granted.values()) grant.isExpired = true;
    if (refreshTokensToo) this.refreshTokens.clear();
  }

  /**
   * An arrow function, so `this` still holds when it is handed to the other parts. It throws
   * instead of returning nothing, so handlers need no check: the exception carries the finished
   * 401 response. An expired token gets `TokenIsExpired`, a missing or unknown one just the
   * message.
   */
  private readonly accountOf: AccountOf = (c) => {
    const grant = this.granted.get(c.req.header("Authorization")?.replace("Bearer ", "") ?? "");
    if (grant && !grant.isExpired) return grant.account;
    const body = { Status: "Error", ...(grant ? { Code: "TokenIsExpired" } : { MessagePL: "Brak dostępu" }) };
    throw new HTTPException(401, { res: Response.json(body, { status: 401 }) });
  };

  /** These requests come from the city's server, which has the app's secret. */
  cityRoutes() {
    const api = new Hono();
    // A bare `+` in a query is read as a space, but it belongs to the base64 alphabet, so it is
    // put back before decoding: `ab /` becomes `ab+/`.
    const decoded = (c: Context, name: string) =>
      Buffer.from(c.req.query(name)?.replaceAll(" ", "+") ?? "", "base64").toString();
    const answer = (c: Context, account: RegisterAccount | undefined) =>
      c.json(account ? this.grant(account) : { error: "invalid_grant" });
    // Codes and refresh tokens work once. The entry is removed as it is read, so a second try
    // finds nothing and gets `invalid_grant`.
    const takeFrom = (grants: Map<string, RegisterAccount>, word: string) => {
      const account = grants.get(word);
      grants.delete(word);
      return account;
    };
    api.get("/education/librus_oauth_step_2", (c) => answer(c, takeFrom(this.codes, decoded(c, "code"))));
    api.get("/education/librus_oauth_refresh", (c) =>
      answer(c, takeFrom(this.refreshTokens, decoded(c, "refresh_token"))),
    );
    return api;
  }

  routes() {
    const server = new Hono();
    server.get("/OAuth/Authorization", (c) => c.html(this.loginPage(c.req.query())));
    server.get("/OAuth/Login", (c) => {
      const { account, redirect_uri = "", state = "" } = c.req.query();
      const code = secret();
      // For an unknown id undefined is stored under the code, and the exchange later answers
      // `invalid_grant`.
      this.codes.set(code, this.accounts.find(({ Id }) => String(Id) === account) as RegisterAccount);
      return c.redirect(`${redirect_uri}?${new URLSearchParams({ code, state })}`);
    });
    // The parts share the path `/2.0` and the same `accountOf`, so one access token serves for
    // them all.
    server.route("/2.0", school(this.accountOf));
    server.route("/2.0", records(this.accountOf));
    server.route("/2.0", attendance(this.accountOf));
    server.route("/2.0", schedule(this.accountOf));
    server.route("/2.0", calendar(this.accountOf));
    server.route("/2.0", this.mail.routes(this.accountOf));
    server.get("/icons/:type", serveStatic({ path: "public/pictures/drawable-mdpi/common_attachment.png" }));
    server.get("/files/:name", (c) => c.text(`To jest plik „${c.req.param("name")}”.`));
    return server;
  }

  /**
   * Both values go through hidden fields so that they come back in the query of `/OAuth/Login`;
   * the pressed button adds the account's id.
   */
  private loginPage({ redirect_uri = "", state = "" }: Record<string, string>) {
    return html`<!doctype html>
      <html lang="pl">
        <meta name="viewport" content="width=device-width" />
        <title>Dziennik szkolny</title>
        <style>
          body { font: 18px/1.5 system-ui; margin: 2rem; color: #141e2e; }
          button { font: inherit; display: block; width: 100%; margin: 0.75rem 0; padding: 0.75rem; }
        </style>
        <h1>Dziennik szkolny</h1>
        <form action="/register/OAuth/Login">
          <input type="hidden" name="redirect_uri" value="${redirect_uri}" />
          <input type="hidden" name="state" value="${state}" />
          ${this.accounts.map(
            ({ Id, GroupId, holder, pupil }) =>
              html`<button name="account" value="${Id}">
                ${named(holder)}, ${kinds[GroupId]}${pupil && ` (${named(pupil)})`}
              </button>`,
          )}
        </form>
      </html>`;
  }
}
