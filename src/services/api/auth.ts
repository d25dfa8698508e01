import type { HttpRequest, RequestOptions } from "../http";
import { flag, ifSet } from "./address";
import { type Fields, post, refusalInError } from "./client";

const YEAR = 31_536_000;

export const auth = {
  check: (
    person: {
      pesel?: string;
      isChild?: boolean;
      phone?: string;
      email?: string;
      password?: string;
      repeatPassword?: string;
    },
    options?: RequestOptions,
  ) =>
    post("/users/checkmulti", {
      body: {
        ...(person.pesel && { pesel: person.pesel, is_child: flag(person.isChild) }),
        phone: ifSet(person.phone),
        email: ifSet(person.email),
        password: ifSet(person.password),
        repeat_password: ifSet(person.repeatPassword),
      },
      changes: false,
      ...options,
    }),
  checkPassword: (password: string, options?: RequestOptions) =>
    post("/check_password", { session: true, body: { password }, changes: false, ...options }),
  resetPassword: (email: string, options?: RequestOptions) =>
    post("/users/reset", { body: { email }, changes: "once", refusalIn: refusalInError, ...options }),
  login: ({ email, password }: { email: string; password: string }, options?: RequestOptions) =>
    post("/login", {
      body: { email, password, ttl: YEAR },
      changes: false,
      refusalIn: refusalInError,
      newToken: ({ token }) => token,
      ...options,
    }),
  /** The PIN is the code from the city's letter. */
  completeResetPassword: (
    {
      email,
      password,
      repeatPassword,
      pin,
    }: { email: string; password: string; repeatPassword: string; pin: string },
    options?: RequestOptions,
  ) =>
    post("/users/resetcomplete", {
      body: { email, password, repeat_password: repeatPassword, pin },
      changes: "once",
      refusalIn: refusalInError,
      ...options,
    }),
  registerFamily: (household: object, options?: RequestOptions) =>
    post("/users/register/family", {
      body: { packed: JSON.stringify(household) },
      changes: "once",
      refusalIn: ({ message }) => errorsByForm(message?.content),
      ...options,
    }),
  /** If a user is signed in already and only the resident record is missing, the session is sent along. */
  register: (person: Fields, options?: RequestOptions & Pick<HttpRequest, "session">) =>
    post("/users/register", { body: person, changes: "once", ...options }),
  registerFamilyMembers: (members: object, options?: RequestOptions) =>
    post("/users/register/family/members", {
      session: true,
      body: { packed: JSON.stringify(members) },
      changes: "once",
      refusalIn: ({ message }) => errorsByForm(message?.content),
      ...options,
    }),
};

const isRecord = (value: unknown): value is object => Boolean(value) && typeof value === "object";
const valuesIn = (value: unknown) => (isRecord(value) ? Object.values(value) : [value]);

/**
 * The errors come by form and field, each as a text or a list that begins with it. Joins form and field into one
 * key, such as `AdultForm_1.pesel`.
 */
export const errorsByForm = (content: unknown): unknown =>
  isRecord(content)
    ? Object.fromEntries(
        Object.entries(content).flatMap(([form, fields]) =>
          isRecord(fields)
            ? Object.entries(fields).map(([field, found]) => [
                `${form}.${field}`,
                valuesIn(found).map((error) => valuesIn(error)[0]),
              ])
            : [[form, fields]],
        ),
      )
    : content;
