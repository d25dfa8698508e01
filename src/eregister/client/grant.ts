import { encode } from "js-base64";
import { settings } from "@/common";
import { redirectAddress, showLoginPage } from "@/platform/login-page";
import { randomBytes } from "@/platform/random";
import { api } from "@/services/api";
import { formEncoded, type Reply, type RequestFailure } from "@/services/http";
import { from, readReply, record, text } from "@/services/replies";
import { doNotLockNow } from "@/services/stay-unlocked";

/** The tokens for one account of the register. */
export interface Tokens {
  /** The complete `Authorization` header. */
  token: string;
  /** Valid once: it gets the next pair. */
  refreshToken?: string;
}

const SCOPES =
  "mydata justifications grades subjects messages school_files exam_result special_achievement classrooms " +
  "descriptive_grades timetable calendar point_grades text_grades lucky_number behaviour_grade home_works " +
  "parent_teacher_conferences attendances users school_notices note classes home_work_assignments push long_term_token";

/** The user has closed the register's login page: nothing has failed. */
export class LoginClosed extends Error {}

/** Opens the register's login page. Resolves to the code of the login, or `undefined` if there is none. */
export async function askForCode(): Promise<string | undefined> {
  const state = randomBytes(16).join("");
  const query = formEncoded({
    client_id: "66",
    response_type: "code",
    scope: SCOPES,
    redirect_uri: redirectAddress,
    state,
  });
  doNotLockNow();
  const answer = await showLoginPage(`${settings.register}/OAuth/Authorization?${query}`).catch(() => "");
  if (answer === undefined) throw new LoginClosed();
  const given = new URLSearchParams(answer.split("?")[1]?.split("#")[0]);
  // Another app could open this address with a code of its own, so `state` has to match.
  return given.get("state") === state ? given.get("code") || undefined : undefined;
}

/** The server expects the code in Base64. */
export const encodeCode = (code: string) => encode(code);

export async function logIn(): Promise<Tokens | undefined> {
  const code = await askForCode();
  if (!code) return;
  const reply = await api.education
    .exchangeLibrusCode({ code: encodeCode(code), redirectUri: redirectAddress })
    .catch(() => undefined);
  return reply && tokensIn(reply);
}

/** Gets new tokens. `undefined` if the register refuses the refresh token; it throws without an answer. */
export async function refresh(refreshToken: string): Promise<Tokens | undefined> {
  const reply = await api.education
    .refreshLibrusToken(encode(refreshToken))
    // A refusal may come as an HTTP error. Then only a new login helps.
    .catch(({ response }: RequestFailure) => response);
  if (!reply || isFromGateway(reply)) throw new Error("No answer");
  return tokensIn(reply);
}

/** The city passes the request on. If its own server is down or busy, the register hasn't said anything. */
const isFromGateway = ({ status, data }: Reply) =>
  [429, 502, 503, 504].includes(status) || (typeof data === "string" && data.trimStart().startsWith("<"));

/** The grant as OAuth names it. */
const tokens = from(
  record({}, { access_token: text, token_type: text, refresh_token: text }),
  ({ access_token, token_type = "Bearer", refresh_token }): Tokens | undefined =>
    access_token ? { token: `${token_type} ${access_token}`, refreshToken: refresh_token } : undefined,
);

const tokensIn = (reply: Reply<unknown>) => readReply(reply, tokens);
