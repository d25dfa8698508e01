import type { Page } from "@playwright/test";
import type { City } from "../city/city";
import { dashboard, expect } from "./city";

const PIN = "1357";

/** What Anna's phone has stored after she has linked her children's accounts. It also sets her PIN. */
export function linked(city: City, ...children: string[]): Record<string, string> {
  const anna = city.people.find("anna@morvik.example");
  if (!anna) throw new Error("Anna has moved away");
  anna.person.pin = PIN;
  const accounts = children.map((child) => city.register.find(child));
  const entries = accounts.map(({ Id: id2, UserId: id, GroupId, pupil = ["", ""] }) => {
    const [firstname, lastname] = pupil;
    return { id2, id, firstname, lastname, GroupId, added: 1_700_000_000 };
  });
  const of = `EDUCATION.${anna.person.person_id}`;
  const tokens = accounts.flatMap((account) => {
    const { token_type, access_token, refresh_token } = city.register.grant(account);
    return [
      [`${of}.librusToken.${account.Id}`, `${token_type} ${access_token}`],
      [`${of}.librusRefreshToken.${account.Id}`, refresh_token],
    ];
  });
  return { [`${of}.librusList`]: JSON.stringify(entries), ...Object.fromEntries(tokens) };
}

/** Opens the accounts of a child, from any screen. */
export async function goTo(page: Page, child: string) {
  await page.evaluate(() => window.phone?.open?.("StudentLibrusListFamily"));
  await page.getByRole("button", { name: child }).last().click();
  await expect(page.getByText(`${child} Wilk - konta powiązane`)).toBeVisible();
}

/** Opens a child's account, which then loads. */
export const openAccount = (page: Page, child: string) =>
  page.getByRole("button", { name: `${child} Wilk, Rodzic` }).click();

/** The link with the name of the child whose data the school screens show. */
export const pupilOnShow = (page: Page, child: string) =>
  page.getByRole("link", { name: `${child} Wilk, Lista uczniów` });

/** Waits until the app has started. It doesn't ask for a PIN then. */
export async function ready(page: Page) {
  await expect.poll(() => page.evaluate(() => localStorage.getItem("secure:PIN"))).toBe(PIN);
  await expect(dashboard(page)).toBeVisible();
}

/** Opens a child's data. */
export async function openChild(page: Page, child: string) {
  await ready(page);
  await goTo(page, child);
  await openAccount(page, child);
  await expect(pupilOnShow(page, child)).toBeVisible();
}

export const openSection = (page: Page, route: string) =>
  page.evaluate((name) => window.phone?.open?.(name), route);
