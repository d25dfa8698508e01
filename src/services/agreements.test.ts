import { expect, test } from "vitest";
import { Common } from "@/common";
import { agreementAt, agreementsOf, staticText } from "./agreements";

Common.startup_data = {
  agreements: { application: [{ title: "Regulamin" }, { title: "Wizyty" }] },
  agreements_ua: { application: [{ title: "Правила" }] },
  statics: { personal_data_app: { title: "Dane" } },
};

test.each([
  [agreementAt("application", 0), "pl", "Regulamin"],
  [agreementAt("application", 0), "ua", "Правила"],
  [agreementAt("application", 1), "ua", "Wizyty"],
  [agreementAt("plant_tree", 0), "pl", undefined],
  [staticText("personal_data_app"), "pl", "Dane"],
  [staticText("personal_data_app"), "ua", "Dane"],
])(
  "a text is found in the language asked for, or else in Polish",
  ({ agreements, getAgreement }, language, title) => {
    expect(getAgreement?.(agreements, language)?.title).toBe(title);
  },
);

test("agreements that come as a record keep their positions, and a text of any form can be read", () => {
  const visits = { title: "Wizyty", textFormatted: { 0: ["Cel", { lines: ["Umówienie wizyty"] }], 2: [] } };
  Common.startup_data = { agreements: { application: { 0: null, 1: visits } } };
  const { 0: rules, 1: consent } = agreementsOf("application", "ua");
  expect([rules, consent?.textFormatted]).toEqual([undefined, [["Cel", [["Umówienie wizyty"]]]]]);
});
