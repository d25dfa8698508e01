import { expect, test } from "vitest";
import { Common } from "@/common";
import { entries, forgetEntries } from "./entries";

test("a user's entries end with the session, and those of a guest are back", async () => {
  const home = () => entries.get("TransportCarsSearchHomeAddress");
  await entries.set("TransportCarsSearchHomeAddress", "guest's");
  Common.key = "anna";
  expect(await home()).toBe("guest's");
  await entries.set("TransportCarsSearchHomeAddress", "Anna's");
  expect(await home()).toBe("Anna's");
  forgetEntries();
  Common.key = undefined;
  expect(await home()).toBe("guest's");
  Common.key = "piotr";
  expect(await home()).toBe("guest's");
  Common.key = undefined;
});
